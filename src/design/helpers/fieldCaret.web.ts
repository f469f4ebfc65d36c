import { useLayoutEffect, useState, type SyntheticEvent } from 'react';

/** Android does both by itself. A browser moves the caret to the end of a new text, and to the nearest line of a press. */

interface Edit {
  field: HTMLInputElement;
  typed: string;
  afterCaret: number;
}

const setCaret = (field: HTMLInputElement, place: number) => field.setSelectionRange(place, place);

export function useKeptCaret(text: string) {
  const [edit, setEdit] = useState<Edit>();

  useLayoutEffect(() => {
    if (edit && text !== edit.typed) setCaret(edit.field, Math.max(0, text.length - edit.afterCaret));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a text that the screen sets later has another caret
  }, [edit]);

  return {
    onChange({ target }: SyntheticEvent) {
      const field = target as HTMLInputElement;
      const { value: typed, selectionEnd } = field;
      // Fields for mail addresses tell nothing of their caret.
      if (selectionEnd !== null) setEdit({ field, typed, afterCaret: typed.length - selectionEnd });
    },
  };
}

export const caretAtEnd = {
  onSelectionChange({ target }: SyntheticEvent) {
    const field = target as HTMLInputElement;
    const end = field.value.length;
    const isCaret = field.selectionStart === field.selectionEnd;
    if (isCaret && field.selectionEnd !== end) setCaret(field, end);
  },
};
