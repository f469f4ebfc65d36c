import { codedError } from '../android/Android';
import type { Android } from '../android/Android';
import { SharedObject } from '../android/expoClasses';

const cacheDirectory = 'file:///cache/';
const documentDirectory = 'file:///files/';

const parentOf = (uri: string) => uri.replace(/[^/]+\/?$/, '');

/** expo-file-system: the application's own files, by their address. */
export function files(android: Android) {
  const contents = new Map<string, Buffer>();
  const folders = new Set([cacheDirectory, documentDirectory]);

  function write(uri: string, content: Buffer) {
    if (!folders.has(parentOf(uri)))
      throw codedError('ERR_UNABLE_TO_CREATE', `${parentOf(uri)} does not exist`);
    contents.set(uri, content);
  }

  function remove(uri: string) {
    if (!contents.delete(uri) && !folders.delete(uri))
      throw codedError('ERR_UNABLE_TO_DELETE', `${uri} does not exist`);
    for (const entry of entriesOf(uri)) remove(entry);
  }

  const entriesOf = (folder: string) =>
    [...folders, ...contents.keys()].filter((uri) => parentOf(uri) === folder);

  function refuseExisting(uri: string, mayReplace = false) {
    if ((contents.has(uri) || folders.has(uri)) && !mayReplace)
      throw codedError('ERR_DESTINATION_ALREADY_EXISTS', `${uri} exists`);
  }

  android.expoModule('FileSystem', () => {
    class Path extends SharedObject {
      constructor(readonly uri: string) {
        super();
      }
      validatePath() {}
      delete() {
        remove(this.uri);
      }
    }

    class Directory extends Path {
      constructor(uri: string) {
        super(uri.replace(/\/?$/, '/'));
      }
      get exists() {
        return folders.has(this.uri);
      }
      create(options?: { idempotent?: boolean }) {
        refuseExisting(this.uri, options?.idempotent);
        folders.add(this.uri);
      }
      listAsRecords() {
        return entriesOf(this.uri).map((uri) => ({ uri, isDirectory: folders.has(uri) }));
      }
    }

    class File extends Path {
      get exists() {
        return contents.has(this.uri);
      }
      get contentUri() {
        return this.uri.replace('file://', 'content://files');
      }
      create(options?: { overwrite?: boolean }) {
        refuseExisting(this.uri, options?.overwrite);
        write(this.uri, Buffer.alloc(0));
      }
      write(content: Uint8Array | string, options?: { encoding?: 'base64' | 'utf8' }) {
        write(
          this.uri,
          typeof content === 'string' ? Buffer.from(content, options?.encoding) : Buffer.from(content),
        );
      }
    }

    return {
      FileSystemFile: File,
      FileSystemDirectory: Directory,
      FileSystemDownloadTask: SharedObject,
      FileSystemUploadTask: SharedObject,
      FileSystemWatcher: SharedObject,
      cacheDirectory,
      documentDirectory,
    };
  });

  return { contents };
}
