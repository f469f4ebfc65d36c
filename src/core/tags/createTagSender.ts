import type { Stores } from '@/core/stores';

import { TagCoType } from './enums';
import { pageVariablesOf } from './pageVariables';
import type { PageVariables, TagFields } from './pageVariables';

/** Settles when the record is handed over; there is no need to wait for it. */
export type SendTags = (kind: TagCoType, fields: TagFields, pageParams?: TagFields) => Promise<void>;

const pathOf = ({ univers = '', parcours = '', page = '' }: PageVariables) =>
  `/Espace_client/${univers}/${parcours}/${page}/`;

/** A click belongs to the page that it was made on, as far as the screen says nothing else. */
const placeClick = (pageParams: TagFields, current: PageVariables): TagFields => ({
  ...pageParams,
  page: pageParams.page ?? current.page,
  pageCategorie: pageParams.pageCategorie ?? current.pageCategorie,
  parcours: pageParams.parcours ?? current.parcours,
  univers: pageParams.univers ?? current.univers,
});

/** Completes a screen's tags and sends them. The context is what every record says of the customer. */
export const createTagSender =
  (
    { deepLinkStore, tagCoStore }: Pick<Stores, 'deepLinkStore' | 'tagCoStore'>,
    context: TagFields,
  ): SendTags =>
  async (kind, fields, pageParams = {}) => {
    if (deepLinkStore.isHomeTrackingDisabled) return;
    const isPage = kind === TagCoType.PAGE;
    if (isPage) tagCoStore.setLatestPageParams(pageVariablesOf(pageParams, fields, context));

    const current = tagCoStore.latestPageParams;
    const place = current && kind === TagCoType.CLIC ? placeClick(pageParams, current) : pageParams;
    // A campaign is credited with the first page that it led to.
    const campaign = isPage ? deepLinkStore.utmParams : {};
    if (isPage) deepLinkStore.setUtmParams({});

    const completed = {
      ...fields,
      ...(current && { pagePrecedente: pathOf(current) }),
      ...place,
      ...campaign,
      page_name: place.page || fields.page,
    };
    tagCoStore.sendTag(kind, completed, context);
  };
