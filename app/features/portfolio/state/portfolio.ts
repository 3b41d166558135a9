type Row = [
  title: string,
  avg: string,
  invested: string,
  message: string,
  lastPrice: number,
  change: number,
  changePercent: number,
  holding: number,
];

const rows: readonly Row[] = [
  ['Apple Inc', '182.40', '3648', 'It makes phones and computers.', 187.2, 1.3, 0.7, 20],
  ['Microsoft Corp', '401.10', '4011', 'It sells software and computing power.', 415.6, -2.1, -0.5, 10],
  ['Amazon.com Inc', '176.00', '880', 'It runs shops and data centres.', 181.3, 0.9, 0.5, 5],
  ['Tesla Inc', '248.75', '1990', 'It builds electric cars.', 231.5, -6.4, -2.7, 8],
  ['Nvidia Corp', '118.20', '3546', 'It designs chips.', 131.9, 3.2, 2.5, 30],
  ['Visa Inc', '274.90', '1649', 'It carries payments.', 281.4, 0.4, 0.1, 6],
  ['Nike Inc', '81.35', '976', 'It sells shoes.', 76.8, -1.1, -1.4, 12],
  ['Walt Disney Co', '102.50', '1538', 'It makes films and runs parks.', 98.1, -0.6, -0.6, 15],
  ['Netflix Inc', '640.00', '1280', 'It streams films and series.', 688.7, 7.5, 1.1, 2],
];

/** Examples of holdings; no screen shows them yet. */
export const portfolio = rows.map(
  ([title, avg, invested, message, lastPrice, change, changePercent, holding]) => ({
    title,
    avg,
    invested,
    message,
    lastPrice,
    change,
    increase: Math.abs(changePercent),
    changePercent,
    shortenedTitle: title.slice(0, 2).toUpperCase(),
    holding,
  }),
);
