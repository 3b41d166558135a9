import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws a view with one text in it into a file, and gives its address. */
export const captureText = (view: View): Promise<string> =>
  captureRef(view, { fileName: 'signImage', format: 'png', quality: 1 });
