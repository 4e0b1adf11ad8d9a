using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Tests.Zorvel;

public class NumbersTests : StageTest
{
    [Theory]
    [InlineData(2.7, 2, 3, 3)]
    [InlineData(-2.7, -2, -3, -2)]
    [InlineData(2.5, 2, 2, 3)]
    [InlineData(-3.5, -3, -4, -3)]
    public void A_number_becomes_whole_by_the_named_method(double number, int floor, int round, int ceiling) =>
        Assert.Equal((floor, round, ceiling), (
            ZVNumber4GC.ToInt(number, ToIntMethod.Floor),
            ZVNumber4GC.ToInt(number, ToIntMethod.Round),
            ZVNumber4GC.ToInt(number, ToIntMethod.Ceiling)));

    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(0, 1, "1")]
    [InlineData(1, 0, "0")]
    [InlineData(2, 5, "05")]
    [InlineData(3, 42, "042")]
    [InlineData(4, 7, "  7")]
    [InlineData(1, 1000, "999")]
    public void A_table_pads_its_numbers_and_ends_with_its_last(int table, int number, string text) =>
        Assert.Equal(text, ZVNumber4GC.paddedStr[table][number]);

    [Theory]
    [InlineData(12345.5, "12k345.500m")]
    [InlineData(0.25, "0k000.250m")]
    [InlineData(-1234.5, "1k234.500m")]
    [InlineData(999999.5, "999k999.500m")]
    public void A_distance_reads_like_a_post_beside_the_track(double meter, string text)
    {
        LDistanceUsingYardFormat format = new();
        format.SetMeter(meter);
        Assert.Equal(text, format.Text);
    }

    [Theory]
    [InlineData(0, "  0.00km/h")]
    [InlineData(72.5, " 72.50km/h")]
    [InlineData(-3.5, "  3.50km/h")]
    [InlineData(1234.5, "234.50km/h")]
    public void A_speed_keeps_its_width(float kph, string text)
    {
        LKPHUsingYardFormat format = new();
        format.SetKPH(kph);
        Assert.Equal(text, format.Text);
    }

    [Fact]
    public void Displays_follow_the_unit_system()
    {
        string told = "";
        LDistanceUsingYardFormat distance = new(format => told = format.unitK + format.unitM);
        LKPHUsingYardFormat speed = new();
        Assert.Equal("km", told);
        try
        {
            ZVDistanceManager.unitMethod = ZVDistanceManager.UnitMethod.Imperial;
            distance.SetMeter(2000);
            speed.SetKPH(80.4672f);
            Assert.Equal(("my", "1m0427.226y"), (told, distance.Text));
            Assert.Equal(" 50.00mph", speed.Text);
        }
        finally
        {
            ZVDistanceManager.unitMethod = ZVDistanceManager.UnitMethod.Metric;
        }
    }

    [Fact]
    public void What_is_left_of_a_distance_is_rounded_like_what_has_been_run()
    {
        LRestDistanceData rest = new(1000, 1094, new(250.6, ToIntMethod.Floor));
        rest.FrameUpdate();
        Assert.Equal((749.4, 750), (rest.meter, rest.MeterOrYardInt(ZVDistanceManager.UnitMethod.Metric)));
    }

    [Theory]
    [InlineData(17130, " 4:45:30")]
    [InlineData(86399, "23:59:59")]
    [InlineData(86400, " 0:00:00")]
    [InlineData(-90, " 0:01:30")]
    [InlineData(float.MaxValue, "-")]
    public void A_time_of_day_keeps_its_width(float seconds, string text) =>
        Assert.Equal(text, new ZVTimeFormat().Text(seconds));

    [Fact]
    public void A_duration_counts_its_minutes_on()
    {
        Assert.Equal("1′15″50", new ZVMinutesFormat().Text(75.5f));
        Assert.Equal("90′00″00", new ZVMinutesFormat().Text(5400));
    }

    [Theory]
    [InlineData(0, 1, 0, false, "", "0")]
    [InlineData(1234, 1, 0, false, "", "1234")]
    [InlineData(1004.96, 1, 1, false, "", "1005.0")]
    [InlineData(-7.25, 2, 2, false, "-", "07.25")]
    [InlineData(150, 2, 3, true, "+", "150.000")]
    [InlineData(0, 1, 0, true, "±", "0")]
    public void A_number_shows_its_digits(double value, int padding, int decimals, bool difference, string sign, string text)
    {
        ZVFixedFormat format = new(padding, decimals, difference);
        format.NumberStr(value);
        Assert.Equal((sign, text), (format.sign, format.Text));
    }

    [Fact]
    public void A_display_shows_its_value_in_the_texts_that_it_has()
    {
        SceneObject display = new("Percentage", transform: UiRect.New);
        ZNumFixedText number = display.Add<ZNumFixedText>();
        number.integralPart = display.Add<Text>();
        number.Value = 12;
        Frames(1);
        Assert.Equal("12", number.integralPart.Value);
        number.Value = 13;
        Assert.Equal("13", number.integralPart.Value);
    }

    [Fact]
    public void A_row_is_as_wide_as_all_that_lies_in_it_and_stays_so()
    {
        SceneObject row = new("Row", transform: UiRect.New);
        foreach (float width in (float[])[10, 20, 5])
            new SceneObject("Text or picture", row).Rect.SizeDelta = new(width, 8);
        ZVNumText numbers = row.Add<ZVNumText>();
        Frames(1);
        numbers.Layout(false);
        Assert.Equal([0, 10, 30], row.Children.Select(text => text.Rect.AnchoredPosition.X));
        Assert.Equal(35, row.Rect.SizeDelta.X);
    }
}
