import { Alert } from '@/design/app';

import type { SectionAlert } from './sectionAlerts';

export const SectionAlertBox = ({ backgroundColor, ...alert }: SectionAlert) => (
  <Alert status={backgroundColor} {...alert} />
);
