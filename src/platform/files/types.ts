/** Caches may be emptied by the system; documents stay as long as the application. */
export type Folder = 'caches' | 'documents';

export interface Files {
  /** Writes a file, in place of one with the same name, and gives its address. */
  writeBase64(folder: Folder, name: string, content: string): Promise<string>;
  /** Rejects when the answer is no success. */
  download(url: string, folder: Folder, name: string, headers?: Record<string, string>): Promise<string>;
  /** Settles once a viewer that the person chose shows the file; rejects when the phone has none. */
  openPdf(address: string): Promise<void>;
}
