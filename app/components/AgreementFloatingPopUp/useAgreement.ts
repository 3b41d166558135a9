import { useEffect, useState } from 'react';
import { useTimeout } from '#/shell/hooks/useTimeout';
import { __agreementCache, fetchAgreement } from './agreementPages';

const RETRY_EVERY = 5000;
const SHOWN_AFTER = 100;

/** A page counts as read only when it stands on the screen. */
type Agreement =
  | { status: 'none' | 'loading' | 'failed'; page?: undefined }
  | { status: 'arrived' | 'laidOut' | 'shown'; page: string };

/** The page at an address, while `visible`. One that can't be had is asked for again until it comes. */
export function useAgreement(visible: boolean, address: string) {
  const [agreement, setAgreement] = useState<Agreement>({ status: 'none' });

  useEffect(() => {
    if (!visible || !address) return;
    const kept = __agreementCache.get(address);
    if (kept) {
      setAgreement({ status: 'shown', page: kept });
      return;
    }
    const showing = new AbortController();
    const { signal } = showing;
    let retry: ReturnType<typeof setTimeout>;
    const load = async () => {
      try {
        const page = await fetchAgreement(address, { signal, headers: { 'Cache-Control': 'no-cache' } });
        if (!signal.aborted) setAgreement({ status: 'arrived', page });
      } catch {
        if (signal.aborted) return;
        setAgreement({ status: 'failed' });
        retry = setTimeout(load, RETRY_EVERY);
      }
    };
    setAgreement({ status: 'loading' });
    load();
    return () => {
      showing.abort();
      clearTimeout(retry);
    };
  }, [visible, address]);

  const follow = (from: Agreement['status'], status: 'laidOut' | 'shown') =>
    setAgreement((now) => (now.page !== undefined && now.status === from ? { page: now.page, status } : now));
  useTimeout(() => follow('laidOut', 'shown'), agreement.status === 'laidOut' ? SHOWN_AFTER : undefined);

  return { ...agreement, onPageLayout: () => follow('arrived', 'laidOut') };
}
