/*
 * Builds the toaster presets for a failure and for an option added to the basket. Their texts are
 * read through t once, when the module loads, and both start from the same place and duration.
 */
import { IconName } from '@/design/icons/iconNames';

import { t } from './wording.fr';

/** What a package's toaster is told to show. */
export interface ToasterConfig {
  title: string;
  description: string;
  position: 'TOP' | 'BOTTOM';
  /** In milliseconds. */
  duration: number;
  offset: number;
  alert: 'ERROR' | 'SUCCESS';
  iconName: string;
}

/**
 * Without "as const" the position would widen to string and no longer fit ToasterConfig.
 */
const place = { position: 'TOP', duration: 3000, offset: 10 } as const;

export const errorConfig: ToasterConfig = {
  ...place,
  title: t('helpers.toaster.error.title'),
  description: t('helpers.toaster.error.description'),
  alert: 'ERROR',
  iconName: IconName.TIMES_CIRCLE,
};

export const optionConfig: ToasterConfig = {
  ...place,
  title: t('helpers.toaster.success.title'),
  description: t('helpers.toaster.option.description'),
  alert: 'SUCCESS',
  iconName: IconName.CHECK_CIRCLE,
};

/**
 * The later duration replaces the 3000 that errorConfig has from place; errorConfig itself,
 * exported too, keeps 3000.
 */
export const toasterConfig = {
  ERROR: { ...errorConfig, duration: 5000 },
  OPTION: optionConfig,
};
