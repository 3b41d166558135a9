import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { PageViewProps } from './PageView';

/** Gives an HTML text the two ways that it has on a phone: to say something, and to have a function called. */
const bridge = `<script>
window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(String(text), '*'); } };
addEventListener('message', function (event) {
  var called = event.source === parent && window[event.data.name];
  if (called) called.apply(null, event.data.values);
});
</script>`;

/** Shut off from the app: the page runs its own scripts and reaches nothing else. */
export function PageView({ ref, url, html = '', title, onLoadEnd, onMessage, returns }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    call: (name, ...values) => frame.current?.contentWindow?.postMessage({ name, values }, '*'),
  }));
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    if (returns && data.startsWith(returns.prefix)) returns.onReturn(data);
    else onMessage?.(data);
  });
  useEffect(() => {
    addEventListener('message', hear);
    return () => removeEventListener('message', hear);
  }, []);
  return (
    <iframe
      ref={frame}
      title={title}
      src={url || undefined}
      srcDoc={url ? undefined : html.replace('<head>', `<head>${bridge}`)}
      sandbox="allow-scripts allow-forms allow-popups"
      onLoad={onLoadEnd}
      onError={onLoadEnd}
      style={{ flex: 1, border: 0, width: '100%' }}
    />
  );
}
