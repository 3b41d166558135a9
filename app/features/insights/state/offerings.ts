import dayjs from 'dayjs';

export interface Offering {
  id: number;
  logo: string;
  name: string;
  offerPriceMin: number;
  offerPriceMax: number;
  issueSizeMin: number;
  issueSizeMax: number;
  lotSize: number;
  startDate: string;
  endDate: string;
  predicationPrice: number | null;
  closedPrice: number | null;
}

type Row = [
  name: string,
  startDate: string,
  endDate: string,
  price: number,
  predicted?: number,
  closed?: number,
];

const rows: readonly Row[] = [
  ['Aarav Textiles', '2025-01-25', '2025-02-12', 55, 64],
  ['Bharat Solar Works', '2025-01-28', '2025-02-14', 120, 138],
  ['Coastal Foods', '2025-02-01', '2025-02-15', 210, 230],
  ['Deccan Logistics', '2025-02-03', '2025-02-18', 95, 101],
  ['Everest Pharma', '2025-02-05', '2025-02-20', 340, 372],
  ['Falcon Motors', '2025-03-01', '2025-03-05', 180],
  ['Ganga Paper Mills', '2025-03-04', '2025-03-08', 72],
  ['Himalaya Waters', '2025-03-08', '2025-03-12', 150],
  ['Indus Software', '2025-03-12', '2025-03-16', 410],
  ['Jaipur Jewels', '2025-03-15', '2025-03-19', 265],
  ['Kaveri Agro', '2025-03-19', '2025-03-23', 88],
  ['Lotus Diagnostics', '2025-03-24', '2025-03-28', 320],
  ['Malabar Spices', '2025-03-28', '2025-04-01', 60],
  ['Narmada Cement', '2025-04-02', '2025-04-06', 135],
  ['Orchid Hotels', '2025-04-07', '2025-04-11', 225],
  ['Punjab Tractors', '2024-06-05', '2024-06-10', 190, 205, 231],
  ['Quantum Circuits', '2024-07-02', '2024-07-06', 450, 480, 540],
  ['Rajdhani Retail', '2024-08-12', '2024-08-16', 110, 118, 126],
  ['Sagar Shipping', '2024-09-03', '2024-09-07', 75, 80, 92],
  ['Tamil Steel', '2024-10-14', '2024-10-18', 160, 172, 188],
  ['Udaipur Marble', '2024-11-05', '2024-11-09', 98, 104, 115],
  ['Vindhya Energy', '2024-12-06', '2024-12-10', 280, 300, 345],
];

/** Examples, as no service offers the listings yet. */
export const ipoList: readonly Offering[] = rows.map(
  ([name, startDate, endDate, price, predicted = null, closed = null], index) => ({
    id: index + 1,
    logo: `https://logos.example.com/${index + 1}.png`,
    name,
    offerPriceMin: price,
    offerPriceMax: price + 5,
    issueSizeMin: price * 10_000,
    issueSizeMax: price * 12_000,
    lotSize: 100,
    startDate,
    endDate,
    predicationPrice: predicted,
    closedPrice: closed,
  }),
);

type Window = Pick<Offering, 'startDate' | 'endDate'>;

/** Both days begin at midnight here: on its last day an offering is listed already. */
export const isOngoing = ({ startDate, endDate }: Window, now: number) =>
  dayjs(startDate).valueOf() < now && now < dayjs(endDate).valueOf();
export const isUpcoming = ({ startDate }: Window, now: number) => now < dayjs(startDate).valueOf();
export const isListed = ({ endDate }: Window, now: number) => now > dayjs(endDate).valueOf();
