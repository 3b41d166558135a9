import { inIndia } from '#/localization/india';
import { StringConst } from '#/localization/texts';
import { getServiceTime } from '#/services/tokens';
import { type SvgIcon, Svgs } from '#/shell/icons';
import type { ScreenerFilter, ScreenerPreset } from './screenerFilter';

const texts = StringConst.DefaultStockScreenerPreset;
const more = (value: number) => ({ more_than: value });
const less = (value: number) => ({ less_than: value });

const DAYS_TO_DIVIDEND = 14;

interface NamedPreset extends ScreenerPreset {
  icon: SvgIcon;
}

const preset = (id: number, preset_name: string, icon: SvgIcon, filter: ScreenerFilter): NamedPreset => ({
  preset: filter,
  preset_name,
  icon,
  default_preset: true,
  id,
});

/** The screens that everybody is offered, as of now. A market capitalisation counts in millions. */
export function getDefaultPresets(now = getServiceTime()): readonly NamedPreset[] {
  const today = inIndia(now);
  const dividendIsNear = {
    after: today.format('YYYY-MM-DD'),
    before: today.add(DAYS_TO_DIVIDEND, 'day').format('YYYY-MM-DD'),
  };
  return [
    preset(1, texts.largeCapCompanies, Svgs.LargeCap, { market_cap: more(5000), dividend_percent: more(5) }),
    preset(2, texts.valueScreener, Svgs.Undervalued, {
      pe_ratio: less(15),
      market_cap: more(10_000),
      dividend_percent: more(5),
    }),
    preset(3, texts.growthScreener, Svgs.Growth, {
      pe_ratio: less(30),
      market_cap: more(5000),
      average_volume_30d: more(1_000_000),
    }),
    preset(4, texts.dividendScreener, Svgs.IncomeStocks, {
      dividend_percent: more(5),
      market_cap: more(5000),
      pe_ratio: less(50),
    }),
    preset(5, texts.balancedScreener, Svgs.GrowthValue, {
      pe_ratio: less(30),
      market_cap: more(1000),
      average_volume_30d: more(1_000_000),
      price: more(5),
    }),
    preset(6, texts.comprehensiveIncomeAndSizeScreener, Svgs.IncomeSize, {
      pe_ratio: less(30),
      average_volume_30d: more(1_000_000),
      dividend_ex_date: dividendIsNear,
      dividend_percent: more(5),
      market_cap: more(5000),
    }),
  ];
}
