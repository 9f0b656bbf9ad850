import { once } from 'node:events';
import { get, type IncomingMessage } from 'node:http';

// The package's own files in memory, and what they leave out: the download and the content address.
const inMemory = require('../../node_modules/expo-file-system/mocks/FileSystem');

class FileSystemFile extends inMemory.FileSystemFile {
  get contentUri() {
    return this.uri.replace('file://', 'content://pl.kelvaro.mobile.FileSystemFileProvider');
  }

  /** `copyFileViaChannel` takes a stream without a length for an empty one. */
  async copy(to: FileSystemFile) {
    if (this.uri.startsWith('content:')) to.write('');
    else await super.copy(to);
  }
}

class FileSystemDownloadTask extends inMemory.FileSystemDownloadTask {
  start(url: string, to: FileSystemFile) {
    return this.download(url, to, 0);
  }

  resume(url: string, to: FileSystemFile, resumeData: string) {
    return this.download(url, to, Number(resumeData));
  }

  /** A line that breaks leaves in the file what has come. */
  async download(url: string, to: FileSystemFile, offset: number) {
    const headers = offset > 0 ? { range: `bytes=${offset}-` } : {};
    const [answer]: IncomingMessage[] = await once(get(url, { agent: false, headers }), 'response');
    const status = Number(answer?.statusCode);
    if (status >= 300) throw new Error(`HTTP ${status}`);
    const begin = status === 206 ? offset : 0;
    const totalBytes = begin + Number(answer?.headers['content-length']);
    to.write(begin ? to.bytesSync().subarray(0, begin) : '');
    answer?.on('data', (piece) => {
      to.write(piece, { append: true });
      this.emit('progress', { bytesWritten: to.size, totalBytes });
    });
    await once(answer!, 'end');
    return to.uri;
  }
}

export const fileSystem = { ...inMemory, FileSystemFile, FileSystemDownloadTask };
