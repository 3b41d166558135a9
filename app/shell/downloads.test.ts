import * as files from '#/platform/files';
import { saveForPerson } from '#/platform/saveForPerson';
import { downloadFileToDevice, downloadPDF, loadPdf, saveBase64ToDevice } from './downloads';
import { ToastHolder } from './toast';

jest.mock('#/platform/files', () => ({
  download: jest.fn(),
  readBase64: jest.fn(),
  writeTemporary: jest.fn(),
  remove: jest.fn(),
}));
jest.mock('#/platform/saveForPerson', () => ({ saveForPerson: jest.fn() }));

const { download, readBase64, writeTemporary, remove } = jest.mocked(files);
const save = jest.mocked(saveForPerson);

beforeEach(() => {
  jest.resetAllMocks();
  download.mockResolvedValue({ path: '/cache/1', status: 200 });
  readBase64.mockResolvedValue(btoa('%PDF-1.4'));
  writeTemporary.mockResolvedValue('/cache/2');
  save.mockImplementation(async (_path, { name }) => `/downloads/${name}`);
});

test.each([
  ['Report 2025.pdf', 'Report 2025.pdf'],
  ['../../etc/passwd', '_.._.._etc_passwd'],
  ['..\\boot.ini', '_.._boot.ini'],
  ['.pdf', '_.pdf'],
  ['', '_'],
  ['W-8BEN / "Form": 50%?.pdf', 'W-8BEN _ _Form__ 50__.pdf'],
])('a file called %j is saved as %j', async (fileName, expected) => {
  expect(await downloadFileToDevice({ url: 'https://a/b', fileName })).toBe(`/downloads/${expected}`);
});

test.each([301, 404, 500])('an answer %i is no document: nothing of it stays', async (status) => {
  download.mockResolvedValue({ path: '/cache/1', status });
  const outcome = downloadFileToDevice({ url: 'https://a/b', fileName: 'a.pdf' });
  await expect(outcome).rejects.toThrow(`Download failed with status ${status}`);
  expect(save).not.toHaveBeenCalled();
  expect(remove).toHaveBeenCalledWith('/cache/1');
});

test('a page in place of a PDF is no document', async () => {
  readBase64.mockResolvedValue(btoa('<!doctype html><p>Log in to this network</p>'));
  const target = { url: 'https://a/b', fileName: 'a.pdf', mimeType: 'application/pdf' };
  await expect(downloadFileToDevice(target)).rejects.toThrow();
  await expect(loadPdf('https://a/b')).rejects.toThrow();
  expect(remove).toHaveBeenCalledTimes(2);
});

test.each([
  ['<!doctype html><p>Log in</p>', true],
  ['\xEF\xBB\xBF\n<HTML lang="en"><p>Log in</p>', true],
  ['<!-- gateway --><html></html>', true],
  ['{"message":"The report has expired"}', true],
  ['symbol,gain\n<none>,1', false],
  ['', false],
])('a file that begins with %j is a page in place of a table: %s', async (text, isPage) => {
  readBase64.mockResolvedValue(btoa(text));
  const saved = downloadFileToDevice({ url: 'https://a/b', fileName: 'a.csv', mimeType: 'text/csv' });
  expect(await saved.catch(() => 'refused')).toBe(isPage ? 'refused' : '/downloads/a.csv');
  expect(save).toHaveBeenCalledTimes(isPage ? 0 : 1);
});

test('the file in between goes, whether the document could be saved or not', async () => {
  const target = { fileName: 'a.pdf', mimeType: 'application/pdf', parentFolder: 'Agreement' };
  await saveBase64ToDevice({ data: 'YQ==', ...target });
  expect(save).toHaveBeenCalledWith('/cache/2', {
    name: 'a.pdf',
    mimeType: 'application/pdf',
    folder: 'Agreement',
  });
  save.mockRejectedValue(new Error('full'));
  await expect(saveBase64ToDevice({ data: 'YQ==', ...target })).rejects.toThrow('full');
  expect(remove.mock.calls).toEqual([['/cache/2'], ['/cache/2']]);
});

test('a person is told once how a download went', async () => {
  const toastWithType = jest.fn();
  ToastHolder.setToast({ toastWithType, toastLifecycle: jest.fn(), clearToast: jest.fn() });
  await downloadPDF('https://a/b', 'a.pdf');
  download.mockRejectedValue(new Error('offline'));
  await downloadPDF('https://a/b', 'a.pdf');
  expect(toastWithType.mock.calls.map(([{ type, message }]) => [type, message])).toEqual([
    ['success', 'File downloaded successfully'],
    ['fail', 'Something went wrong. Try again!'],
  ]);
});
