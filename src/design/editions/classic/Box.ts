/*
 * Lets callers of the shared box and its content write `background` for `backgroundColor`.
 */
import { Box as SharedBox, BoxContent as SharedContent } from '../../components/Box';
import { renamed } from '../../renamed';

export const Box = renamed(SharedBox, { background: 'backgroundColor' });
export const BoxContent = renamed(SharedContent, { background: 'backgroundColor' });
