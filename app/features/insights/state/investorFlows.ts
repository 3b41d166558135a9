import dayjs from 'dayjs';

/** Examples, as no service offers the flows yet: of the day on which the app was started, and of the day before. */
const today = dayjs();
const days = [today.format(), today.subtract(1, 'day').format()];

export const dayWiseFii = days.map((date) => ({
  date,
  fiiCm: 1000,
  DiiCm: 500,
  fiiIdxFut: 100,
  fiiIdxOpt: 200,
  FiiStkFut: 300,
  FiiStkOpt: 400,
}));

export const fpiSectoral = days.map((date) => ({
  date,
  sectors: [
    { name: 'Financial Services', value: 1000 },
    { name: 'Information Technology', value: 500 },
    { name: 'Healthcare', value: 200 },
    { name: 'Automobile', value: 300 },
    { name: 'Consumer Goods', value: 400 },
    { name: 'Energy', value: 500 },
  ],
}));
