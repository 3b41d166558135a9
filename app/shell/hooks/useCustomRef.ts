import { useRef } from 'react';

/** One handle for the whole life of a screen. */
export const useCustomRef = <Handle>() => useRef<Handle>(null);
