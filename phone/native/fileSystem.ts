import { once } from 'node:events';
import { get, type IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';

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
  async start(url: string, to: FileSystemFile) {
    const [answer]: IncomingMessage[] = await once(get(url, { agent: false }), 'response');
    const bytes = await buffer(answer!);
    if (Number(answer?.statusCode) >= 300) throw new Error(`HTTP ${answer?.statusCode}`);
    to.write(new Uint8Array(bytes));
    this.emit('progress', { bytesWritten: bytes.length, totalBytes: bytes.length });
    return to.uri;
  }
}

export const fileSystem = { ...inMemory, FileSystemFile, FileSystemDownloadTask };
