/**
 * Builds a fixed list of example news when the module loads. Each headline is crossed with each
 * company, and the rest of an item, such as its id, site, date and symbols, follows from its
 * position. The result is therefore the same on each start, and reordering companies or headlines
 * changes which item has which id.
 */
const companies = {
  aapl: 'Apple',
  msft: 'Microsoft',
  tsla: 'Tesla',
  amzn: 'Amazon',
  goog: 'Alphabet',
  fb: 'Meta',
};

/**
 * `{name}` may stand once in a headline, as only the first is filled.
 */
const headlines = [
  '{name} opens higher after a quiet night in Asia',
  'Analysts disagree on what {name} will report this week',
  '{name} signs a supplier for the next ten years, and its shares hardly move',
  'What the new tariffs mean for {name} and for those who hold its shares',
  '{name} hires from a rival to lead its research',
  'Funds have bought more of {name} than of any other company last month',
];

const sites = ['marketdaily.example.com', 'tradepost.example.com', 'thetape.example.com'];
/** Sites without an icon. */
const BARE = [7, 19];

/**
 * Months count from 0 here, so 1 is February.
 */
const NEWEST = Date.UTC(2025, 1, 4, 5, 9, 49);
/** Two items appear at a time. */
const APART = 4 * 60_000;

export interface NewsItem {
  id: string;
  title: string;
  url: string;
  site: string;
  /** Milliseconds since 1970. */
  date: number;
  /**
   * Undefined for the positions in `BARE`.
   */
  icon?: string;
  /** The company's symbol in small letters. */
  category: string;
  message: string;
  /** Symbols in small letters, that of the company first. */
  tickers: readonly string[];
}

/**
 * Six headlines times six companies make 36 stories, one headline for all companies before the
 * next; the list keeps 35, so the last is dropped.
 */
const stories = headlines.flatMap((headline) =>
  Object.entries(companies).map(([category, name]) => ({
    category,
    name,
    title: headline.replace('{name}', name),
  })),
);

/** Examples, the newest first. */
export const newsList: readonly NewsItem[] = stories.slice(0, 35).map(({ category, name, title }, index) => {
  // Even positions get a minus: 0 gives "-1000", 1 gives "1001".
  const id = `${index % 2 ? '' : '-'}${1000 + index}`;
  const site = sites[index % sites.length] ?? '';
  // Position 5 is dated 2 × 4 = 8 minutes before the newest. Each third item names a second
  // symbol: position 0 has aapl and msft, position 3 amzn and aapl, position 1 just msft.
  return {
    id,
    title,
    url: `https://${site}/${id}`,
    site,
    date: NEWEST - Math.floor(index / 2) * APART,
    icon: BARE.includes(index) ? undefined : `https://icons.example.com/${site}.ico`,
    category,
    message: `${title}. What investors in ${name} should know today.`,
    tickers: index % 3 ? [category] : [category, category === 'aapl' ? 'msft' : 'aapl'],
  };
});
