/*
 * Names the colours of this edition's fields and their captions.
 */
import type { FieldLook } from '../../helpers/fieldLook';

export const fieldLook: FieldLook = {
  idle: 'GREY',
  focus: 'SECONDARY',
  disabledFill: 'GREY30',
  caption: 'has-text-tertiary',
};
