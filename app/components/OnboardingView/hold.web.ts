import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Moves the list with a pressed mouse, which browsers do for fingers only, and leaves it on a page. */
function drag(list: ScrollView, startX: number, onEnd: () => void) {
  const node: HTMLElement = list.getScrollableNode();
  const page = node.clientWidth;
  const start = node.scrollLeft;

  const move = ({ clientX }: MouseEvent) => {
    node.scrollLeft = start + startX - clientX;
  };
  const end = ({ clientX }: MouseEvent) => {
    window.removeEventListener('mousemove', move);
    const turn = Math.round((startX - clientX) / page + Math.sign(startX - clientX) / 3);
    const x = Math.min(Math.max((Math.round(start / page) + turn) * page, 0), node.scrollWidth - page);
    const settle = () => {
      if (Math.abs(node.scrollLeft - x) > 1) return;
      node.removeEventListener('scrollend', settle);
      node.style.removeProperty('scroll-snap-type');
    };
    node.addEventListener('scrollend', settle);
    list.scrollTo({ x, animated: true });
    settle();
    onEnd();
  };

  // Otherwise the browser would pull the list back to a page at every move.
  node.style.scrollSnapType = 'none';
  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', end, { once: true });
}

export const holdHandlers = (list: RefObject<ScrollView | null>, hold: () => void, release: () => void) => ({
  onTouchStart: hold,
  onTouchEnd: release,
  onTouchCancel: release,
  onMouseDown: (event: MouseEvent) => {
    event.preventDefault();
    if (!list.current) return;
    hold();
    drag(list.current, event.clientX, release);
  },
});
