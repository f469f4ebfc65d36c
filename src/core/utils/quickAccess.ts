import { DraggableList } from '@/core/enums';

/** Home shortcuts stand in one list with a separator: those before it are shown, those after it are hidden. */

export const isNotDragListSeparator = (type: DraggableList): boolean => type !== DraggableList.SEPARATOR;

/** Of the catalogue's entries, only the separator has a type from the start. */
export const isSeparatorQuickAccess = (entry: { type?: DraggableList }): boolean =>
  entry.type === DraggableList.SEPARATOR;

export const isIconTypeQuickAccessActivate = (entry: { type?: DraggableList }): boolean =>
  entry.type === DraggableList.ACTIVATE;

export const filterWithType = <Entry>(entries: Entry[], test: (entry: Entry) => boolean): Entry[] =>
  entries.filter(test);

/** Opens a product tour once. */
export const productTourHelper = (
  wasSeen: boolean,
  setOpen: (isOpen: boolean) => void,
  markSeen: () => void,
): void => {
  if (wasSeen) return;
  setOpen(true);
  markSeen();
};
