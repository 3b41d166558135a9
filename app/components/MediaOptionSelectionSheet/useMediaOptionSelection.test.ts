import { act, renderHook } from '@testing-library/react-native';
import { pickDocuments, pickPhotos, takePhoto } from '#/platform/pickers';
import { ToastHolder } from '#/shell/toast';
import { MediaOption, useMediaOptionSelection } from './useMediaOptionSelection';

jest.mock('#/platform/pickers', () => ({
  takePhoto: jest.fn(),
  pickPhotos: jest.fn(),
  pickDocuments: jest.fn(),
}));

const file = (name: string) => ({ uri: `file:///${name}`, name, type: 'application/pdf', size: 5 });

test('closes at once and hands over what was picked, nothing after a cancel, and says what failed', async () => {
  const onClose = jest.fn();
  const onSelected = jest.fn();
  const toast = jest.fn();
  ToastHolder.setToast({ toastWithType: toast, toastLifecycle: jest.fn(), clearToast: jest.fn() });
  const { result } = renderHook(() =>
    useMediaOptionSelection({ onClose, onSelected, disableOptions: [MediaOption.GALLERY] }),
  );
  expect(result.current.options.map(({ label }) => label)).toEqual(['Camera', 'Files']);

  jest.mocked(pickDocuments).mockResolvedValue([file('pan.pdf'), file('other.pdf')]);
  const chosen = act(async () => result.current.onPress(MediaOption.FILES));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(onSelected).not.toHaveBeenCalled();
  await chosen;
  expect(onSelected.mock.calls).toEqual([[[{ ...file('pan.pdf'), id: expect.stringMatching(/^\d{17}$/) }]]]);

  jest.mocked(pickPhotos).mockResolvedValue([]);
  await act(async () => result.current.onPress(MediaOption.GALLERY));
  expect(pickPhotos).toHaveBeenCalledWith(1);

  jest.mocked(takePhoto).mockRejectedValue(new Error('permission The camera may not be used'));
  await act(async () => result.current.onPress(MediaOption.CAMERA));
  expect(onSelected).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls).toMatchObject([
    [{ type: 'fail', message: 'permission The camera may not be used' }],
  ]);
});
