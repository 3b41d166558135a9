import type { PropsWithChildren } from 'react';

/** An iPhone's scrolling views make room for the keyboard themselves, and a browser makes its window smaller. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => children;
