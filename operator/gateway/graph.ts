import { catalogueFields } from './catalogueFields';
import { chargeFields } from './chargeFields';
import { consumptionFields } from './consumptionFields';
import { lineFields } from './lineFields';
import { noticeFields } from './noticeFields';
import { offerFields } from './offerFields';
import { personFields } from './personFields';
import type { RootFields } from './RootField';

/** Everything that the gateway answers. A feature adds its fields here. */
export const graph: RootFields = {
  ...personFields,
  ...lineFields,
  ...offerFields,
  ...catalogueFields,
  ...consumptionFields,
  ...chargeFields,
  ...noticeFields,
};
