/*
 * Connects push messages to the app for as long as the hook's component is mounted. Starting
 * clears the badge, asks for permission, fetches the device token and follows the notification
 * that opened the app, if there was one. After that it listens for messages, presses and new
 * tokens until unmounting.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { AuthActions } from '#/features/signin/state/authSlice';
import { onPress } from '#/platform/notifications';
import { requestPermission } from '#/platform/permissions';
import { getDeviceToken, onDeviceToken, onForegroundMessage } from '#/platform/push';
import { useAppDispatch } from '#/services/store';
import { LocalNotificationUtils } from '#/shell/localNotifications';
import { logger } from '#/shell/logger';
import type { ThemeMode } from '#/shell/theme';

/**
 * Called below without their object, so none of them may rely on `this`.
 */
const { clearBadgeCount, getInitialNotification, handleRedirection, incrementBadgeCount, showNotification } =
  LocalNotificationUtils;
/**
 * A refused permission or missing token is logged and goes no further; the app runs on without
 * push.
 */
const report = (error: unknown) => logger.e('Push messages are not available', error);

/** Receives push messages while the app runs, as long as the screen that uses it is there. */
export function useNotifications(theme: ThemeMode = 'light') {
  const dispatch = useAppDispatch();

  // As an effect event it is no dependency, so a new theme doesn't subscribe everything again.
  const start = useEffectEvent(() => {
    const keepToken = (token: string) => {
      // An empty token doesn't overwrite the one already kept.
      if (token) dispatch(AuthActions.updateDeviceToken(token));
    };
    clearBadgeCount();
    requestPermission('notifications').catch(report);
    getDeviceToken().then(keepToken).catch(report);
    handleRedirection(getInitialNotification()?.data);

    const ends = [
      onForegroundMessage((message) => {
        logger.d('A new message arrived! (FOREGROUND)', message);
        incrementBadgeCount();
        // Each message raises the badge, but it is shown only while the app is active.
        if (AppState.currentState === 'active') showNotification(message, true, theme);
      }),
      onPress(({ data, isPushed }) => {
        if (!isPushed) return;
        incrementBadgeCount();
        logger.d('App opened from BACKGROUND by tapping notification:', data);
        handleRedirection(data);
      }),
      onDeviceToken(keepToken),
    ];
    // Each subscription returned its own way to end it.
    return () => {
      for (const end of ends) end();
    };
  });
  // The arrow returns what `start` returns, which React calls on unmounting. In braces without a
  // return, the listeners would stay.
  useEffect(() => start(), []);
}
