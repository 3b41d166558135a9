export interface IndicatorView {
  show(): void;
  hide(): void;
}

/** The overlays on the screen, the one in front last. */
const overlays: IndicatorView[] = [];

/** Covers the screen with a spinner, from anywhere in the app. */
export const FullScreenIndicatorHolder = Object.freeze({
  /** Registers an overlay and gives the way to take it back; then the one before it serves again. */
  setFullScreenIndicator(overlay: IndicatorView) {
    overlays.push(overlay);
    return () => {
      const place = overlays.indexOf(overlay);
      if (place >= 0) overlays.splice(place, 1);
    };
  },
  clearFullScreenIndicator() {
    overlays.length = 0;
  },
  show: () => overlays.at(-1)?.show(),
  hide: () => {
    for (const overlay of overlays) overlay.hide();
  },
});
