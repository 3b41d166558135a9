import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

interface Params {
  url?: string;
  html?: string;
  title?: string;
}

/** The page that the screen was opened with stays; its title follows the parameters. */
export function useWebView() {
  const params = (useRoute().params ?? {}) as Params;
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
