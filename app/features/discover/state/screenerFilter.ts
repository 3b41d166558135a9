/** What a screen asks of one figure: "more_than", "after" and the like with their values, or the value itself. */
export type ScreenerCondition = string | Readonly<Record<string, unknown>>;

/** What the stock screener is asked for, by the figure that it looks at. */
export type ScreenerFilter = Readonly<Record<string, ScreenerCondition>>;

/** A screen that can be chosen by its name; a filter of the person's own has none, and the id -1. */
export interface ScreenerPreset {
  preset: ScreenerFilter;
  preset_name: string;
  id?: number;
  default_preset?: boolean;
}
