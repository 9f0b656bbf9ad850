import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { downloadPackage, openInstaller } from './appPackage';
import { whenInFront } from './whenInFront';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('./whenInFront', () => ({ whenInFront: jest.fn((act: () => void) => act()) }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: class {
    static createDownloadTask = jest.fn();
    contentUri: string;
    constructor(folder: string, name: string) {
      this.contentUri = `content://${folder}/${name}`;
    }
  },
}));

function download(file: { size: number } | null) {
  jest
    .mocked(File.createDownloadTask)
    .mockReturnValue({ downloadAsync: async () => file } as never);
  return downloadPackage('https://a.example/a.apk', {
    signal: new AbortController().signal,
    onProgress() {},
  });
}

test('the phone takes neither an empty answer nor a paused download for a package', async () => {
  await expect(download({ size: 0 })).rejects.toThrow();
  await expect(download(null)).rejects.toThrow();
});

test('the installer may read the very file that was downloaded', async () => {
  await download({ size: 10 });
  await openInstaller();
  const [, file] = jest.mocked(File.createDownloadTask).mock.lastCall!;
  expect(startActivityAsync).toHaveBeenCalledWith(
    'android.intent.action.VIEW',
    expect.objectContaining({ data: (file as File).contentUri, flags: 1 }),
  );
});

test('a customer who has left during the download gets the installer on the return', async () => {
  jest.mocked(startActivityAsync).mockClear();
  let comeBack = () => {};
  jest.mocked(whenInFront).mockImplementationOnce((act) => (comeBack = act));
  const opened = openInstaller();
  await Promise.resolve();
  expect(startActivityAsync).not.toHaveBeenCalled();
  comeBack();
  await opened;
  expect(startActivityAsync).toHaveBeenCalled();
});
