import { requireNativeModule } from 'expo';

/** Takes from web pages what they know of the person: on Android they all share one memory, which outlives them. */
export function forgetPages() {
  requireNativeModule('PageMemory')
    .clear()
    .catch(() => undefined);
}
