/** The system's sheet, by which a person hands something to another application. */
export interface Share {
  /** Settles when the sheet is closed, whatever became of the text. */
  text(text: string): Promise<void>;
}
