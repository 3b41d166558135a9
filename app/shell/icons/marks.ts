import { box, brand, circle, type Drawing, fill, gold, line, place, white } from './drawing';

/** The app's own mark: a light that rises between two axes, on a grid of 64 by 64. */
const lumeno = [line('M14 10v26a16 16 0 0 0 16 16h20', 'tint', 10), fill(circle(42, 23, 9.5), gold)];

const disc = circle(12, 12, 12);

/** Signs of the firm, the app and the networks it is found on. */
export const marks = {
  Digilocker: {
    grid: [58, 50],
    tint: brand,
    layers: [
      place(fill('M17.5 19H9a7 7 0 1 1 6.71-9h1.79a4.5 4.5 0 1 1 0 9z'), -0.5, -5, 2.5),
      fill(box(20, 24, 17, 13, 2.5), white),
      line('M24 24v-3.5a4.5 4.5 0 0 1 9 0V24', white, 2.8),
      fill(circle(28.5, 30.5, 2.2), gold),
    ],
  },
  FbIcon: {
    tint: brand,
    layers: [
      fill(
        `${disc}M13.4 19v-6.2h2.1l.35-2.5H13.4V8.8c0-.75.25-1.25 1.3-1.25h1.3V5.3c-.25 0-1-.1-1.9-.1-1.95 0-3.25 1.2-3.25 3.35v1.75H8.6v2.5h2.25V19z`,
      ),
    ],
  },
  LinkedInIcon: {
    tint: brand,
    layers: [
      fill(
        `${disc}${circle(7.8, 7.8, 1.3)}${box(6.8, 10.2, 2, 7.3, 1)}M11 11.2a1 1 0 0 1 2 0v.1a3.3 3.3 0 0 1 4.6 3v2.2a1 1 0 0 1-2 0v-2.1a1.3 1.3 0 0 0-2.6 0v2.1a1 1 0 0 1-2 0z`,
      ),
    ],
  },
  LogoWhiteRound: {
    grid: [100, 100],
    tint: brand,
    layers: [fill(circle(50, 50, 50), white), ...lumeno.map((layer) => place(layer, 18, 19))],
  },
  LogoWithoutBg: { grid: [80, 80], tint: brand, layers: lumeno.map((layer) => place(layer, 8, 9)) },
  PellucorLogo: {
    grid: [64, 64],
    tint: brand,
    layers: [
      fill('M32 5l23.5 13.5L32 32 8.5 18.5z', 'tint', 0.45),
      fill('M8.5 18.5L32 32v27L8.5 45.5z'),
      fill('M55.5 18.5L32 32v27l23.5-13.5z', 'tint', 0.75),
    ],
  },
  TwitterIcon: {
    tint: brand,
    layers: [
      place(
        fill(
          `${circle(12, 12.2, 21.8)}M22 4s-.7 2.1-2 3.4c1.6 10-9.4 17.3-18 11.6 2.2.1 4.4-.6 6-2C3 15.5.5 9.6 3 5c2.2 2.6 5.6 4.1 9 4-.9-4.2 4-6.6 7-3.8 1.1 0 3-1.2 3-1.2z`,
        ),
        5.4,
        5.3,
        0.55,
      ),
    ],
  },
} satisfies Record<string, Drawing>;
