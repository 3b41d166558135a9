const companies = {
  aapl: 'Apple',
  msft: 'Microsoft',
  tsla: 'Tesla',
  amzn: 'Amazon',
  goog: 'Alphabet',
  fb: 'Meta',
};

const headlines = [
  '{name} opens higher after a quiet night in Asia',
  'Analysts disagree on what {name} will report this week',
  '{name} signs a supplier for the next ten years, and its shares hardly move',
  'What the new tariffs mean for {name} and for those who hold its shares',
  '{name} hires from a rival to lead its research',
  'Funds have bought more of {name} than of any other company last month',
];

const NEWEST = Date.UTC(2025, 1, 4, 5, 9, 49);
const APART = 2 * 60_000;

export interface NewsItem {
  id: string;
  title: string;
  /** The company's symbol in small letters. */
  category: string;
  /** Milliseconds since 1970. */
  date: number;
}

/** Examples, the newest first. */
export const newsList: readonly NewsItem[] = headlines
  .flatMap((headline) =>
    Object.entries(companies).map(([category, name]) => ({
      category,
      title: headline.replace('{name}', name),
    })),
  )
  .slice(0, 35)
  .map((item, index) => ({ ...item, id: String(1000 + index), date: NEWEST - index * APART }));
