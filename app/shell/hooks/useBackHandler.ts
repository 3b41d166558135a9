import { useEffect, useState } from 'react';
import { onBackButton } from '#/platform/backButton';

/** Tells the handler of the first drawing of presses on the back button; later handlers are not taken. */
export function useBackHandler(handler: () => boolean) {
  const [first] = useState(() => handler);
  useEffect(() => onBackButton(first), [first]);
}
