import type { PropsWithChildren } from 'react';

/** Only an Android phone has to be kept from covering the screens' feet. */
export const SystemRoom = ({ children }: PropsWithChildren) => children;
