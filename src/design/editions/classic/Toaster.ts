import { renamed } from '../../renamed';
import { ToasterProvider } from './ToasterProvider';

/** The provider under the name by which the earlier editions show it to tools. */
export const Toaster = renamed(ToasterProvider, {}, 'Toaster');
