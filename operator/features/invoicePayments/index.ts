import type { Feature } from '../Feature';
import { duplicates } from './duplicates';
import { payments } from './payments';

export const invoicePayments: Feature = { backends: { 'api.valmorin.example': [payments, duplicates] } };
