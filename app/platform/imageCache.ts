import { Image } from 'expo-image';

/** Empties the picture cache in memory and on disk. */
export function clearImageCache() {
  Image.clearMemoryCache().catch(() => undefined);
  Image.clearDiskCache().catch(() => undefined);
}
