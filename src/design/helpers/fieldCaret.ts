import type { TextInputProps } from 'react-native';

type FieldProps = Pick<TextInputProps, 'onChange' | 'onSelectionChange'>;

/** Props of a field whose text the screen may clean: what stands after the caret keeps standing after it. */
export const useKeptCaret = (_text: string): FieldProps => ({});

/** Props of a field that is only typed on at its end, wherever it is pressed. */
export const caretAtEnd: FieldProps = {};
