/** Examples, as no service offers patterns yet. */

const pictureOf = (pattern: string) =>
  `https://patterns.example.com/${pattern.toLowerCase().replaceAll(' ', '-')}.png`;

const kinds: readonly [name: string, desc: string, stockCount: string][] = [
  ['Head and Shoulders', 'Three peaks, the middle one the highest, often end a rise.', '230'],
  ['Double Top', 'Two peaks at about the same price often end a rise.', '410'],
  ['Double Bottom', 'Two lows at about the same price often end a fall.', '385'],
  ['Cup and Handle', 'A rounded low and a short pause often lead to a rise.', '270'],
  ['Ascending Triangle', 'Higher lows under a steady ceiling often break upward.', '520'],
  ['Descending Triangle', 'Lower highs over a steady floor often break downward.', '345'],
  ['Symmetrical Triangle', 'Highs and lows that draw together announce a larger move.', '600'],
  ['Bull Flag', 'A short pause after a steep rise often leads further up.', '455'],
  ['Bear Flag', 'A short pause after a steep fall often leads further down.', '300'],
  ['Falling Wedge', 'A fall that narrows often turns upward.', '290'],
];

export const categoryPatterns = kinds.map(([name, desc, stockCount], index) => ({
  id: String(index + 1),
  name,
  desc,
  patternImage: pictureOf(name),
  stockCount,
}));

const stocks: readonly [name: string, ltp: string][] = [
  ['Apple Inc', '150.25'],
  ['Microsoft Corp', '167.80'],
  ['Amazon.com Inc', '155.40'],
  ['Alphabet Inc', '148.75'],
  ['Tesla Inc', '160.10'],
  ['Nvidia Corp', '162.55'],
  ['Netflix Inc', '151.90'],
  ['Walt Disney Co', '149.60'],
  ['Nike Inc', '158.35'],
  ['Visa Inc', '165.00'],
];

/** A stock for each kind of pattern, found on ten days in a row. */
export const stockPatterns = stocks.map(([name, ltp], index) => {
  const patternName = kinds[index]?.[0] ?? '';
  return {
    id: String(index + 1),
    name,
    ltp,
    publishDate: `2025-02-${String(index + 1).padStart(2, '0')}`,
    patternName,
    patternImage: pictureOf(patternName),
  };
});
