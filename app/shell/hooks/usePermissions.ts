import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Alert } from 'react-native';
import { openAppSettings } from '#/platform/links';
import {
  checkPermission,
  type Permission,
  type PermissionAnswer,
  requestPermission,
} from '#/platform/permissions';
import { ToastHolder, ToastType } from '#/shell/toast';

interface PermissionDialog {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
  /** Shows a dialog of its own. */
  customDialogView?: (onPositive: () => void, onNegative: () => void) => void;
}

type Answers = Partial<Record<Permission, PermissionAnswer>>;
type Status = Exclude<PermissionAnswer, 'limited'>;

/** What the answers come to together. An ignored permission counts as granted whatever its answer. */
export function getPermissionResult(
  permissions: readonly Permission[],
  ignored: readonly Permission[],
  answers: Answers,
) {
  const needed = permissions.filter((permission) => !ignored.includes(permission));
  const listOf = (answer: Status) => needed.filter((permission) => answers[permission] === answer);
  const deniedList = listOf('denied');
  const blockedList = listOf('blocked');
  const isGranted = needed.every((permission) => /granted|limited/.test(answers[permission] ?? ''));
  let status: Status = isGranted ? 'granted' : 'unavailable';
  if (blockedList.length > 0) status = 'blocked';
  if (deniedList.length > 0) status = 'denied';
  return { status, deniedList, blockedList };
}

const nothing = () => undefined;

/**
 * Asks for permissions, and explains itself only to someone who has said no before. Gives the function that asks;
 * `onFinished` hears of the end of an explained request.
 */
export function useMultiplePermissions(
  permissions: readonly Permission[],
  rationaleDialog: PermissionDialog = {},
  settingsDialog: PermissionDialog = {},
  requestOnMount = false,
  onGranted: () => void = nothing,
  onFinished: () => void = nothing,
  ignored: readonly Permission[] = [],
) {
  const [status, setStatus] = useState<Status>();
  const mayExplain = useRef(false);

  const ask = async (service: typeof checkPermission) => {
    const answers: Answers = {};
    for (const permission of permissions) answers[permission] = await service(permission);
    return getPermissionResult(permissions, ignored, answers).status;
  };

  const settle = async (answer: Promise<Status>) => {
    try {
      const next = await answer;
      setStatus(next);
      if (next === 'granted') onGranted();
    } catch (failure) {
      setStatus(undefined);
      ToastHolder.toastMessage({ type: ToastType.fail, message: (failure as Error).message });
    }
  };

  const explain = (dialog: PermissionDialog, answer: () => Promise<Status>) => {
    const { title, message, buttonPositive, buttonNegative, buttonNeutral, customDialogView } = dialog;
    const onPositive = () => void settle(answer()).then(onFinished);
    const isFirst = !mayExplain.current;
    mayExplain.current = true;
    if (isFirst) onPositive();
    else if (customDialogView) customDialogView(onPositive, onFinished);
    else if (!title || !message || !buttonPositive || !buttonNegative) onPositive();
    else
      Alert.alert(
        title,
        message,
        [
          ...(buttonNeutral ? [{ text: buttonNeutral, onPress: onFinished }] : []),
          { text: buttonNegative, onPress: onFinished },
          { text: buttonPositive, onPress: onPositive },
        ],
        { cancelable: false },
      );
  };

  const request = () => {
    if (permissions.length === 0 || status === 'granted') onGranted();
    else if (status === 'denied') explain(rationaleDialog, () => ask(requestPermission));
    else if (status === 'blocked')
      explain(settingsDialog, () => openAppSettings().then(() => ask(checkPermission)));
    else settle(ask(requestPermission));
  };

  const start = useEffectEvent(async () => {
    await ask(checkPermission).then(setStatus, nothing);
    if (requestOnMount) await settle(ask(requestPermission));
  });
  useEffect(() => void start(), []);

  return request;
}

/** As `useMultiplePermissions`, for one; none counts as granted. */
export const useSinglePermissions = (
  permission?: Permission,
  ...options: [
    rationaleDialog?: PermissionDialog,
    settingsDialog?: PermissionDialog,
    requestOnMount?: boolean,
    onGranted?: () => void,
    onFinished?: () => void,
  ]
) => useMultiplePermissions(permission ? [permission] : [], ...options);
