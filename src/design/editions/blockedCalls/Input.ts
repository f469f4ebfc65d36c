/*
 * Presets the shared field with the application's look, its caption overridden.
 */
import { Input as Shared } from '../../components/Input';
import { appFieldLook } from '../../helpers/fieldLook';
import { preset } from '../../preset';

export const Input = preset(Shared, { look: { ...appFieldLook, caption: 'has-text-main' } });
