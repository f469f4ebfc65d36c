/*
 * Wraps the design system's input so that a form gives one error value and receives plain text
 * instead of a change event.
 */
import type { ComponentProps } from 'react';

import { Input } from '@/design/editions/orderTracking';

interface FieldProps extends Pick<
  ComponentProps<typeof Input>,
  'disabled' | 'keyboardType' | 'maxLength' | 'sample'
> {
  label: string;
  value: string;
  /** What is wrong with the text. */
  error?: string | false;
  onChange: (text: string) => void;
}

/**
 * A false or empty error sets neither status nor help.
 */
export const Field = ({ error, onChange, ...input }: FieldProps) => (
  <Input
    {...input}
    status={error ? 'error' : undefined}
    help={error || undefined}
    onChange={({ inputValue }) => onChange(inputValue)}
  />
);
