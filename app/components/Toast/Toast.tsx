import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopLayer } from '#/components/TopLayer/TopLayer';
import { ToastBox } from './ToastBox';
import { useSwipeUp } from './useSwipeUp';
import { useToast } from './useToast';

/**
 * The app's one toast, above its children: every screen, sheet and dialog. `ToastHolder` shows messages in it. Presses on
 * a message go to what it covers; a swipe upwards sends it away.
 */
export function Toast({ numberOfLines, children }: PropsWithChildren<{ numberOfLines?: number }>) {
  const { shown, clear, end } = useToast();
  const swipe = useSwipeUp(clear);
  return (
    <>
      <View {...swipe.handlers} style={styles.below}>
        {children}
      </View>
      {shown && (
        <TopLayer>
          <ToastBox
            key={shown.id}
            request={shown.request}
            numberOfLines={numberOfLines}
            setSwipeArea={swipe.setArea}
            onGone={() => end(shown)}
          />
        </TopLayer>
      )}
    </>
  );
}

const styles = StyleSheet.create({ below: { flex: 1 } });
