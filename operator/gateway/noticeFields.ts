import { ofPerson } from './RootField';
import type { RootFields } from './RootField';

export const noticeFields: RootFields = {
  consulterListeNotification_consulterNotifications: ofPerson(({ notices }) => ({ items: notices })),
};
