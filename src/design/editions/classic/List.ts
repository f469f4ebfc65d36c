/*
 * Derives the list item from the shared one through a renaming between `customIcon` and
 * `iconName`, and makes its description a free-content component.
 */
import { ListItem as Shared } from '../../components/List';
import { members } from '../../members';
import { renamed } from '../../renamed';
import { freeContent } from './freeContent';

/** Colours for the icon of an item. */
export const ListIconStatus = members('SUCCESS', 'INFO', 'WARNING', 'ERROR');
export type ListIconStatus = keyof typeof ListIconStatus;

export const ListItem = renamed(Shared, { customIcon: 'iconName' });
export const ListItemDescription = freeContent('ListItemDescription');
