import { box, brand, circle, type Drawing, fill, gold, type Layer, line, place, red, white } from './drawing';

const fingerprint =
  'M12 10a2 2 0 0 0-2 2c0 1.02-.1 2.51-.26 4M14 13.12c0 2.38 0 6.38-1 8.88M17.29 21.02c.12-.6.43-2.3.5-3.02M2 12a10 10 0 0 1 18-6M2 16h.01M21.8 16c.2-2 .131-5.354 0-6M5 19.5C5.5 18 6 15 6 12a6 6 0 0 1 .34-2M8.65 22c.21-.66.45-1.32.57-2M9 6.8a6 6 0 0 1 9 5.2v2';
const wifiOff =
  'M12 20h.01M8.5 16.429a5 5 0 0 1 7 0M5 12.859a10 10 0 0 1 5.17-2.69M19 12.859a10 10 0 0 0-2.007-1.523M2 8.82a15 15 0 0 1 4.177-2.643M22 8.82a15 15 0 0 0-11.288-3.764M2 2l20 20';
const cloud = 'M17.5 19H9a7 7 0 1 1 6.71-9h1.79a4.5 4.5 0 1 1 0 9z';
const shield =
  'M20 13c0 5-3.5 7.5-7.66 8.95a1 1 0 0 1-.67-.01C7.5 20.5 4 18 4 13V6a1 1 0 0 1 1-1c2 0 4.5-1.2 6.24-2.72a1.17 1.17 0 0 1 1.52 0C14.51 3.81 17 5 19 5a1 1 0 0 1 1 1z';
const picture = `${box(3, 3, 18, 18, 2)}${circle(9, 9, 2)}M21 15l-3.086-3.086a2 2 0 0 0-2.828 0L6 21`;

const halo = (x: number, y: number, radius: number) => fill(circle(x, y, radius), 'tint', 0.08);

/** A white sheet with a fine edge. */
const sheet = (path: string): Layer[] => [fill(path, white), line(path, 'tint', 2, 0.25)];

/** A line of writing. */
const writing = (x: number, y: number, length: number, opacity = 0.2) =>
  line(`M${x} ${y}h${length}`, 'tint', 7, opacity);

/** A person's portrait, as identity cards show it. */
const portrait = (x: number, y: number, scale: number): Layer[] => [
  place(fill(box(0, 0, 20, 24, 3), 'tint', 0.12), x, y, scale),
  place(fill(`${circle(10, 9, 3.6)}M3.5 21a6.5 6 0 0 1 13 0z`, 'tint', 0.55), x, y, scale),
];

const identityCard = (x: number, y: number): Layer[] => [
  ...sheet(box(x, y, 148, 88, 12)),
  ...portrait(x + 14, y + 18, 2),
  writing(x + 72, y + 26, 58, 0.45),
  writing(x + 72, y + 44, 44),
  writing(x + 72, y + 62, 52),
];

const quoteRow = (x: number, y: number): Layer[] => [
  ...sheet(box(x, y, 144, 42, 10)),
  fill(circle(x + 22, y + 21, 10), 'tint', 0.18),
  writing(x + 42, y + 15, 38, 0.35),
  writing(x + 42, y + 28, 24, 0.15),
  line(`M${x + 112} ${y + 21}h18`, gold, 7, 0.7),
];

/** Pictures that fill a part of a screen, and placeholders, each on a grid of its own. */
export const illustrations = {
  DigiFetchErrIcon: {
    grid: [260, 230],
    tint: brand,
    layers: [
      halo(130, 115, 112),
      halo(130, 115, 82),
      ...sheet(box(74, 40, 112, 146, 14)),
      ...portrait(90, 58, 1.7),
      writing(136, 66, 32, 0.45),
      writing(136, 84, 24),
      writing(94, 120, 72),
      writing(94, 138, 72),
      writing(94, 156, 40),
      fill(circle(186, 170, 30), white),
      fill(circle(186, 170, 25), red),
      line('M177 161l18 18M195 161l-18 18', white, 5),
      fill(circle(42, 66, 6), gold),
      fill(circle(222, 62, 4), 'tint', 0.4),
    ],
  },
  DigilockerStart: {
    grid: [340, 270],
    tint: brand,
    layers: [
      halo(170, 135, 132),
      halo(170, 135, 98),
      ...identityCard(128, 40),
      ...identityCard(66, 74),
      place(line(cloud, white, 14), 98, 104, 6.7),
      place(fill(cloud), 98, 104, 6.7),
      fill(box(154, 184, 46, 34, 7), white),
      line('M164 183v-10a13 13 0 0 1 26 0v10', white, 6),
      fill(circle(177, 201, 5.5), gold),
      fill(circle(46, 60, 7), gold),
      fill(circle(302, 164, 5), 'tint', 0.4),
    ],
  },
  EmptyList: {
    grid: [220, 180],
    tint: brand,
    layers: [
      halo(110, 90, 86),
      ...quoteRow(38, 22),
      ...quoteRow(38, 70),
      ...quoteRow(38, 118),
      line('M182 158l-14-14', 'tint', 9),
      fill(circle(152, 128, 24), white),
      line(circle(152, 128, 24), 'tint', 6),
      line('M144 128h16', 'tint', 5, 0.4),
    ],
  },
  EnableBiometric: {
    grid: [260, 250],
    tint: brand,
    layers: [
      halo(130, 125, 122),
      halo(130, 125, 90),
      fill(box(82, 20, 96, 206, 18), white),
      line(box(82, 20, 96, 206, 18), 'tint', 4),
      line('M120 34h20', 'tint', 4, 0.35),
      place(line(fingerprint, 'tint', 4), 97, 76, 2.75),
      line('M104 190h52', 'tint', 7, 0.2),
      place(line(shield, white, 10), 143.5, 149.5, 3.7),
      place(fill(shield), 143.5, 149.5, 3.7),
      line('M178 194l7 7 14-15', white, 6),
      fill(circle(46, 84, 7), gold),
      fill(circle(214, 74, 5), 'tint', 0.4),
    ],
  },
  FaqSkeleton: {
    grid: [382, 64],
    tint: '#9e9e9e',
    layers: [
      fill(box(0, 0, 382, 64, 16), 'tint', 0.12),
      line('M24 32h220', 'tint', 12, 0.35),
      line('M346 28l8 8 8-8', 'tint', 4, 0.5),
    ],
  },
  FundingSourceSkeleton: {
    grid: [382, 88],
    tint: '#9e9e9e',
    layers: [
      fill(box(0, 0, 382, 88, 16), 'tint', 0.12),
      fill(circle(46, 44, 24), 'tint', 0.35),
      line('M94 34h150', 'tint', 12, 0.35),
      line('M94 56h90', 'tint', 10, 0.2),
      line('M316 44h40', 'tint', 12, 0.35),
    ],
  },
  NoInternetIcon: {
    grid: [72, 68],
    tint: brand,
    layers: [halo(36, 34, 34), place(line(wifiOff, 'tint', 4), 10.8, 7.6, 2.1)],
  },
  PlaceholderIcon: {
    grid: [128, 132],
    tint: '#bdbdbd',
    layers: [place(line(picture, 'tint', 4), 31, 33, 2.75)],
  },
  ReopenAccountIcon: {
    grid: [350, 300],
    tint: brand,
    layers: [
      halo(175, 150, 142),
      line(
        'M79.1 129.6A98 98 0 0 1 265.9 113.3M245.1 101.3L265.9 113.3L265.9 89.3M270.9 170.4A98 98 0 0 1 84.1 186.7M104.9 198.7L84.1 186.7L84.1 210.7',
        'tint',
        9,
        0.35,
      ),
      fill(circle(175, 150, 70), white),
      fill(circle(175, 150, 62), 'tint', 0.12),
      fill(`${circle(175, 136, 21)}M128 190a50 36 0 0 1 94 0A62 62 0 0 1 128 190z`, 'tint', 0.85),
      fill(circle(228, 206, 34), white),
      fill(circle(228, 206, 28)),
      fill(box(215, 203, 26, 19, 4), white),
      line('M220 202v-6a8 8 0 0 1 15.5-2.5', white, 4.5),
      fill(circle(228, 212.5, 3), gold),
      fill(circle(58, 92, 8), gold),
      fill(circle(300, 118, 6), 'tint', 0.4),
    ],
  },
} satisfies Record<string, Drawing>;
