import type { Loader } from '@/core/gateway/Loader';
import { loadAssistance } from '@/modules/assistance/loaders';
import { loadPfsIds } from '@/modules/boxHandler/loaders';
import { loadCancelledCustomers } from '@/modules/cancelledCustomers/loaders';
import { loadConsumption } from '@/modules/consumption/loaders';
import { getPersonData } from '@/modules/homeScreen/loaders';
import { getUserInvoices } from '@/modules/invoices';
import { loadAccount } from '@/modules/myAccount/loaders';
import { loadMyLines } from '@/modules/myLines/loaders';
import { loadNotifications } from '@/modules/notifications/loaders';
import { loadShopping } from '@/modules/shopping/loaders';
import { loadUberization } from '@/modules/uberization/loaders';
import { loadContactNumbers } from '@/modules/uniqueID/loaders';
import { loadLines } from '@/screenHelpers/lineSelector/loadLines';

/** What fills the stores after a sign-in, in this order, two at a time. A feature adds its loader in its place. */
export const loaders: Loader[] = [
  loadNotifications,
  loadLines,
  getPersonData,
  loadContactNumbers,
  loadConsumption,
  getUserInvoices,
  loadShopping,
  loadAssistance,
  loadPfsIds,
  loadAccount,
  loadMyLines,
  loadCancelledCustomers,
  loadUberization,
];
