import type { Loader } from '@/core/gateway/Loader';
import { getPersonData } from '@/modules/homeScreen/getPersonData';
import { getUserInvoices } from '@/modules/invoices';
import { loadLines } from '@/screenHelpers/lineSelector/loadLines';

/** Nothing of these is needed before somebody has signed in. */
const loadNotifications: Loader = async (request) =>
  (await import('@/modules/notifications/loadNotifications')).loadNotifications(request);
const loadConsumption: Loader = async (request) =>
  (await import('@/modules/consumption/loadConsumption')).loadConsumption(request);
const loadMyLines: Loader = async (request) =>
  (await import('@/modules/myLines/questions/questions')).loadMyLines(request);

/** What fills the stores after a sign-in, in this order, two at a time. A feature adds its loader in its place. */
export const loaders: Loader[] = [
  loadNotifications,
  loadLines,
  getPersonData,
  loadConsumption,
  getUserInvoices,
  loadMyLines,
];
