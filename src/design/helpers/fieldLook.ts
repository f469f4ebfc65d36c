import type { ColorToken } from '../theme';
import type { TypographyClass } from '../typography';

/** The colours in which editions differ for their text fields. */
export interface FieldLook {
  /** The frame, without and with the focus. */
  idle: ColorToken;
  focus: ColorToken;
  disabledFill: ColorToken;
  /** What stands above the field. */
  caption: TypographyClass;
}

export const appFieldLook: FieldLook = {
  idle: 'NEUTRAL',
  focus: 'MAIN',
  disabledFill: 'DISABLED_FADE',
  caption: 'has-text-disabled',
};
