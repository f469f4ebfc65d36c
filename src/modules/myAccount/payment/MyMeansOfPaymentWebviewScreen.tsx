/*
 * Loads a web page from the address, method, headers and body in the route parameters. It compares
 * each address the page reports with the one of `personalInfo` and goes back on a match. A load
 * error or a refused status is traced and replaces the page with an alert, whose link goes back
 * too.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { Alert, Link } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { WebPage } from '@/platform/webView';

import { t } from '../wording.fr';

/** The payment partner's page. It ends on the operator's site, which is the sign to go back. */
export function MyMeansOfPaymentWebviewScreen() {
  const { kaleon } = useStores();
  const { uri = '', method, header, body } = useRouteParams<'MyMeansOfPaymentWebviewScreen'>() ?? {};
  // Stays the same object while its four parts do. A new `source` on a mere redraw could make the
  // web view load again, and so post the form a second time.
  const source = useMemo(() => ({ uri, method, headers: header, body }), [uri, method, header, body]);
  const [hasFailed, setFailed] = useState(false);
  // A ref, since it must count at once: the same address can be reported twice before a redraw,
  // and a second `goBack` would leave one screen too many.
  const hasReturned = useRef(false);

  function followAddress(url: string) {
    // The whole address has to be equal; one with an added query, for example, isn't taken for the
    // return.
    if (hasReturned.current || url !== getUrl({ key: 'personalInfo' }).url) return;
    hasReturned.current = true;
    goBack();
  }

  // Both kinds of failure end here. Setting the state also takes `WebPage` off the screen, so the
  // failed page can't go on behind the alert.
  function fail(message: string) {
    kaleon.traceError({ message }, 'MyMeansOfPaymentWebviewScreen');
    setFailed(true);
  }

  return (
    <Screen
      title={t('modules.myAccount.meansOfPayment.myBankCards')}
      backTestID="myMeansOfPaymentWebview"
      scroll={false}
      padded={hasFailed}
    >
      {hasFailed ? (
        // A form is posted once: the screen below asks for a new one.
        <Alert
          status="ERROR"
          title={t('modules.myAccount.errors.walletPage')}
          description={<Link onClick={goBack}>{t('modules.myAccount.errors.walletRetry')}</Link>}
        />
      ) : (
        <WebPage
          source={source}
          style={styles.page}
          onAddress={followAddress}
          onError={({ description }) => fail(description)}
          onHttpError={({ statusCode }) => fail(`The page was refused with status ${statusCode}`)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
