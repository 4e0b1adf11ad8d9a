using Morningline.Trains;

namespace Morningline.Data;

/// <summary>What the brakes of several series have in common.</summary>
static class Brakes
{
    /// <summary>How well the shoes grip, by speed.</summary>
    public static readonly float[] ShoeRatio = [1.1565218f, 1.2f, 1.2769231f, 1.2f, 1.1565218f, 1.1285714f, 1.1090909f, 1.0947368f, 1.0837209f, 1.075f, 1.0679245f, 1.0620689f, 1.0571429f, 1.0529412f, 1.0493151f, 1.0461539f, 1.0433735f, 1.040909f, 1.0387096f, 1.0367347f, 1.0387096f, 1.040909f, 1.0433735f, 1.0461539f, 1.0493151f, 1.0529412f, 1.0571429f, 1.0620689f, 1.0679245f, 1.075f, 1.0837209f];

    /// <summary>How a train slows down in each notch.</summary>
    public static readonly BrakePattern[] Patterns =
    [
        new(new(2.148f, 0.584f), new(4.949f, 0.566f), new(60.793f, 0.624f), new(62.708f, 1.741f), new(63.184f, 2.38f)), // B1
        new(new(1.998f, 1.104f), new(4.045f, 1.076f), new(6.04f, 1.181f), new(17.23f, 1.264f), new(62.444f, 1.263f), new(65.688f, 1.327f), new(67.75f, 2.715f), new(68.661f, 3.652f)), // B2
        new(new(2.105f, 1.651f), new(4.115f, 1.606f), new(6.16f, 1.647f), new(8.186f, 1.841f), new(74.532f, 1.833f), new(84.47f, 1.894f), new(86.488f, 1.917f), new(90.91f, 1.925f), new(92.935f, 1.924f), new(110.22f, 1.943f), new(112.268f, 2.34f), new(114.415f, 4.016f), new(115.293f, 4.395f)), // B3
        new(new(2.041f, 2.169f), new(4.143f, 2.097f), new(6.172f, 1.948f), new(9.37f, 2.369f), new(15.519f, 2.412f), new(35.693f, 2.373f), new(74.841f, 2.409f), new(76.931f, 2.453f), new(79.247f, 2.443f), new(91.411f, 2.482f), new(95.612f, 2.473f), new(99.939f, 2.545f), new(111.019f, 2.518f), new(119.248f, 2.572f), new(122.737f, 2.69f), new(124.528f, 3.312f)), // B4
        new(new(1.932f, 2.713f), new(4.036f, 2.613f), new(6.065f, 2.421f), new(10.224f, 2.97f), new(12.797f, 3.031f), new(37.841f, 2.946f), new(40.403f, 3.018f), new(65.662f, 2.971f), new(75.854f, 3.044f), new(77.948f, 2.987f), new(80.031f, 2.978f), new(82.15f, 3.025f), new(84.846f, 3), new(86.985f, 3.052f), new(89.551f, 3.023f), new(117.73f, 3.097f), new(121.785f, 3.246f), new(123.818f, 2.863f), new(126.736f, 2.532f), new(127.592f, 0.508f)), // B5
        new(new(2.005f, 3.179f), new(4.158f, 3.042f), new(6.241f, 3.046f), new(19.575f, 3.653f), new(25.63f, 3.558f), new(28.611f, 3.506f), new(37.725f, 3.575f), new(43.739f, 3.538f), new(55.963f, 3.596f), new(61.964f, 3.529f), new(74.195f, 3.597f), new(76.54f, 3.619f), new(80.646f, 3.567f), new(82.654f, 3.652f), new(86.462f, 3.625f), new(88.493f, 3.699f), new(90.51f, 3.657f), new(94.488f, 3.621f), new(96.514f, 3.681f), new(105.157f, 3.679f), new(119.917f, 3.737f), new(124.351f, 3.855f), new(126.443f, 3.439f), new(128.584f, 1.911f), new(128.768f, 0.315f)), // B6
        new(new(1.908f, 3.699f), new(4.035f, 3.5f), new(6.16f, 3.639f), new(8.775f, 4.363f), new(10.919f, 4.275f), new(13.44f, 4.2f), new(18.95f, 4.239f), new(21.057f, 4.221f), new(24.26f, 4.269f), new(79.431f, 4.148f), new(95.419f, 4.208f), new(98.624f, 4.274f), new(102.19f, 4.192f), new(116.202f, 4.314f), new(123.024f, 4.398f), new(125.12f, 4.161f), new(127.201f, 3.354f), new(128.643f, 1.021f)), // B7
    ];
}
