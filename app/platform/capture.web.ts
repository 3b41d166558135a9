import type { View } from 'react-native';

/** Draws a view with one text in it into a picture that the page holds, and gives its address. */
export async function captureText(view: View): Promise<string> {
  const { clientWidth: width, clientHeight: height, textContent } = view as unknown as HTMLElement;
  const text = textContent ?? '';
  const { font } = getComputedStyle((view as unknown as HTMLElement).firstElementChild as Element);
  await document.fonts.load(font, text);

  const canvas = Object.assign(document.createElement('canvas'), {
    width: width * devicePixelRatio,
    height: height * devicePixelRatio,
  });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.scale(devicePixelRatio, devicePixelRatio);
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  Object.assign(context, { font, fillStyle: 'black', textAlign: 'center', textBaseline: 'middle' });
  context.fillText(text, width / 2, height / 2, width);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  if (!picture) throw new Error('The text could not be drawn');
  return URL.createObjectURL(picture);
}
