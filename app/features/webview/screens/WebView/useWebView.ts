import { useState } from 'react';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** The page that the screen was opened with stays; its title follows the parameters. */
export function useWebView() {
  const params = useRouteParams(AppRoute.WEBVIEW);
  const [url, setUrl] = useState(params.url ?? '');
  const [html, setHtml] = useState(params.html ?? '');
  const [loading, setLoading] = useState(true);
  return {
    url,
    html,
    title: params.title ?? '',
    loading,
    setUrl,
    setHtml,
    /** The first load is over, well or badly. */
    hideSpinner: () => setLoading(false),
  };
}
