import type { PageViewProps } from './PageView';

/** Shut off from the app: the page runs its own scripts and reaches nothing else. */
export const PageView = ({ url, html, title, onLoadEnd }: PageViewProps) => (
  <iframe
    title={title}
    src={url || undefined}
    srcDoc={url ? undefined : html}
    sandbox="allow-scripts allow-forms allow-popups"
    onLoad={onLoadEnd}
    onError={onLoadEnd}
    style={{ flex: 1, border: 0, width: '100%' }}
  />
);
