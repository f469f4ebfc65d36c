/** Caches may be emptied by the system; documents stay until they are removed. */
export type Folder = 'caches' | 'documents';

/** Whatever is written here is the signed-in customer's: the sign-out removes it, and no feature has to. */
export interface Files {
  /** Writes a file, in place of one with the same name, and returns its address. */
  writeBase64(folder: Folder, name: string, content: string): Promise<string>;
  /** Asks with the cookies of the web pages. Rejects when the response is no success, is cut short, or doesn't come. */
  download(url: string, folder: Folder, name: string): Promise<string>;
  /** Settles once a viewer that the person chose shows the file; rejects when the phone has none. */
  openPdf(address: string): Promise<void>;
  /** Deletes every file of both folders. A download that is under way leaves none, and rejects. */
  removeAll(): Promise<void>;
}
