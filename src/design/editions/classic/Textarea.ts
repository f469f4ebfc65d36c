/*
 * Presets the shared text area with this edition's colours and a growing height, and gives its two
 * icons other property names.
 */
import { Textarea as Shared } from '../../components/Textarea';
import { preset } from '../../preset';
import { renamed } from '../../renamed';
import { fieldLook } from './fieldLook';

export const Textarea = preset(
  renamed(Shared, { iconName: 'iconNameLeft', statusIconName: 'iconNameRight' }),
  {
    look: fieldLook,
    customHeight: 100,
    grows: true,
  },
);
