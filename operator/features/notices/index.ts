import type { Feature } from '../Feature';
import { notices as backend } from './backend';
import { noticeFields } from './fields';

export const notices: Feature = {
  fields: noticeFields,
  backends: { 'api.valmorin.example': [backend] },
};
