/*
 * Describes the cards of the contact and about-us screens as data: id, icon, texts and the kind of
 * action. The screens turn `actionType` into behaviour, so nothing here runs on a press.
 */
import { getConfigParameter } from '@/core/config/appConfig';
import { getUrl } from '@/core/config/urls';
import { IconName } from '@/design/app';

import { t } from '../wording.fr';

/**
 * The key is the part between the module prefix and the field: `contactUs.inStore` gives the label
 * from `modules.myAccount.contactUs.inStore.title`.
 */
const textsOf = (key: string) => ({
  label: t(`modules.myAccount.${key}.title`),
  description: t(`modules.myAccount.${key}.description`),
});

// Both tables are read at each use: the operator may change their texts and addresses remotely.

export const findUsAlsoCardsData = () =>
  [
    {
      id: 'findUsAlsoStore',
      actionType: 'webview',
      icon: IconName.STORE,
      flag: 'isStoreContactUsEnabled',
      link: getUrl({ key: 'store' }).url,
      ...textsOf('contactUs.inStore'),
    },
    {
      id: 'findUsAlsoPhone',
      actionType: 'external',
      icon: IconName.USER_HEADSET,
      flag: 'isPhoneContactUsEnabled',
      link: getConfigParameter('customer_service_number'),
      ...textsOf('contactUs.byTelephon'),
    },
  ] as const;

/**
 * `as const` keeps each `actionType` a literal type, which lets the screen index its actions with
 * it. Ids serve as React keys and test ids, so they must differ.
 */
export const aboutUsCardsData = () =>
  [
    {
      id: 'reportAnIncident',
      actionType: 'report',
      icon: IconName.ALERT,
      ...textsOf('aboutUsBox.reportAnIncident'),
    },
    {
      id: 'ourOtherApplications',
      actionType: 'devStore',
      icon: IconName.LOGO,
      ...textsOf('aboutUsBox.ourOtherApplications'),
    },
    {
      id: 'rateTheApplication',
      actionType: 'rateApp',
      icon: IconName.STAR,
      ...textsOf('aboutUsBox.rateTheApplication'),
    },
  ] as const;
