import type { ScrollView, View } from 'react-native';
import { scale } from '#/shell/theme';

const MARGIN = scale(24);

/** Scrolls as far as it takes to show a view whole, or the beginning of one that has no room. */
export function scrollIntoView(container: ScrollView, view: View) {
  const frame = container.getNativeScrollRef() as View | null;
  // Its own types leave this one out.
  const content = (container as unknown as { getInnerViewRef(): View | null }).getInnerViewRef();
  frame?.measureInWindow((_left, frameTop, _width, room) =>
    content?.measureInWindow((_x, contentTop) =>
      view.measureInWindow((_at, top, _across, height) => {
        const isAbove = top < frameTop + MARGIN;
        const isBelow = top + height > frameTop + room - MARGIN;
        if (!isAbove && !isBelow) return;
        const start = top - contentTop - MARGIN;
        const end = top + height - contentTop + MARGIN - room;
        container.scrollTo({ y: Math.max(0, isAbove ? start : Math.min(start, end)), animated: true });
      }),
    ),
  );
}
