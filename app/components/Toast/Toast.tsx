import { TopLayer } from '#/components/TopLayer/TopLayer';
import { ToastBox } from './ToastBox';
import { useToast } from './useToast';

/** The app's one toast. It stands above every screen; `ToastHolder` shows messages in it. */
export function Toast({ numberOfLines }: { numberOfLines?: number }) {
  const { shown, clear } = useToast();
  if (!shown) return null;
  return (
    <TopLayer>
      <ToastBox key={shown.id} request={shown.request} numberOfLines={numberOfLines} onGone={clear} />
    </TopLayer>
  );
}
