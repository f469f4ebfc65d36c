import { ofPerson } from '../../gateway/RootField';
import type { RootFields } from '../../gateway/RootField';
import { noticesOf } from '../../people/notices';

export const noticeFields: RootFields = {
  consulterListeNotification_consulterNotifications: ofPerson((customer) => ({ items: noticesOf(customer) })),
};
