import { ofPerson } from '../../gateway/RootField';
import type { RootFields } from '../../gateway/RootField';

export const noticeFields: RootFields = {
  consulterListeNotification_consulterNotifications: ofPerson(({ notices }) => ({ items: notices })),
};
