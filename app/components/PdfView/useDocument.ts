import { useEffect, useState } from 'react';
import { loadPdf } from '#/shell/downloads';

/** Loads a PDF document to be shown. There is none when it can't be had. */
export function useDocument(url: string) {
  const [loaded, setLoaded] = useState<{ url: string; document?: string }>();
  useEffect(() => {
    let isWanted = true;
    const finish = (document?: string) => isWanted && setLoaded({ url, document });
    loadPdf(url).then(finish, () => finish());
    return () => {
      isWanted = false;
    };
  }, [url]);
  const isLoading = loaded?.url !== url;
  return { isLoading, document: isLoading ? undefined : loaded.document };
}
