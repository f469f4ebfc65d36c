import type { ReactNode } from 'react';

import { formatAmount } from '@/core/utils/money';
import { StatusState } from '@/design/app';

import { t } from './wording.fr';

/** An alert above the lines. */
export interface SectionAlert {
  backgroundColor: StatusState;
  title: string;
  description: ReactNode;
  onClick?: () => void;
  /** Loads what the alert says is missing. */
  onRetry?: (() => unknown) | undefined;
}

export function getIncidentOccuringAlert(
  isAlertError: boolean,
  onRetry?: () => unknown,
): SectionAlert | undefined {
  if (!isAlertError) return undefined;
  return {
    backgroundColor: StatusState.WARNING,
    title: t('common.solvantaHomeScreen.alertError.title'),
    description: t('common.solvantaHomeScreen.alertError.description'),
    onRetry,
  };
}

export function getUnpayedErrorAlert(
  show: boolean,
  description: ReactNode,
  onClick: () => void,
  /** What is to be paid, when that is known. */
  amountDue?: number,
): SectionAlert | undefined {
  if (!show) return undefined;
  const texts = 'common.solvantaHomeScreen.alertError.unpayed';
  const title = amountDue
    ? t(`${texts}.titleWithAmount`, { amount: formatAmount(amountDue) })
    : t(`${texts}.title`);
  return { backgroundColor: StatusState.ERROR, title, description, onClick };
}

export function getEsimAlert(
  show: boolean,
  description: ReactNode,
  handleEsimNavigation: (parentScreen: string) => void,
): SectionAlert | undefined {
  if (!show) return undefined;
  return {
    backgroundColor: StatusState.WARNING,
    title: t('modules.myLinesNew.eSIM.title'),
    description,
    onClick: () => handleEsimNavigation('MylinesBottomNavigator'),
  };
}
