import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { onRecovery } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { t as connectionText } from '@/screenHelpers/connectionErrors/wording.fr';
import { GenericErrorScreen } from '@/screens/GenericErrorScreen';
import type { ErrorRecord } from '@/screens/GenericErrorScreen';

import { refreshInvoices } from '../loadInvoices';
import { INVOICE_ERROR } from '../routeNames';
import { t } from '../wording.fr';

const goHome = () => navigate(BottomTapScreens.HOME_SCREEN, {});

const downloadError = (): ErrorRecord => ({
  title: t('modules.invoices.download.downloadError.title'),
  description: t('modules.invoices.download.downloadError.subtitle'),
  firstFnText: t('common.genericError.retry'),
  firstFnButton: goBack,
  secondFnText: t('common.backToHome'),
  secondFnButton: goHome,
});

function useNoInvoiceError(isShown: boolean): ErrorRecord {
  const root = useStores();
  const navigation = useNavigation();
  const [isBusy, setBusy] = useState(false);

  async function retry() {
    setBusy(true);
    await refreshInvoices(root);
    setBusy(false);
    // Whoever did not wait is not led away from where they are by now.
    if (navigation.isFocused()) goBack();
  }

  const heal = useEffectEvent(() => void (isBusy || retry()));
  useEffect(() => (isShown ? onRecovery(heal) : undefined), [isShown]);

  return {
    title: connectionText('modules.connection.error.default.title'),
    description: connectionText('modules.connection.error.default.subtitle'),
    firstFnText: t('common.genericError.retry'),
    firstFnButton: () => void retry(),
    isBusy,
    secondFnText: t('common.genericError.backToHome'),
    secondFnButton: goHome,
  };
}

/** Says that a document did not open, or that the invoices did not come. */
export function InvoiceErrorScreen() {
  const isDownload = useRouteParams<'InvoiceError'>()?.idError === INVOICE_ERROR.DOWNLOAD_ERROR;
  const noInvoiceError = useNoInvoiceError(!isDownload);
  return <GenericErrorScreen customError={isDownload ? downloadError() : noInvoiceError} />;
}
