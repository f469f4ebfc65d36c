/** Where a copied text waits to be pasted, in this application or in another. */
export interface Clipboard {
  write(text: string): Promise<void>;
}
