import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { ScreenHeader } from '@/components/screen/ScreenHeader';
import { TopTabBarNavigation } from '@/components/TopTabBarNavigation';
import type { NavigatorTabs } from '@/components/tabBar/navigatorTabs';
import { getColorStyle } from '@/design/app';
import { createTabs } from '@/navigation/createTabs';
import { screenLayout } from '@/navigation/routes';
import { useRouteParams } from '@/navigation/useRouteParams';
import type { InvoiceRow } from '@/packages/invoices';
import { GenericErrorScreen } from '@/screens/GenericErrorScreen';

import { backTestID } from '../constants';
import { InvoiceTabs } from '../routeNames';
import { t } from '../wording.fr';
import { MyInvoiceDetail } from './MyInvoiceDetail';
import { MyInvoicePayment } from './MyInvoicePayment';
import { useLoadInvoiceDetail } from './useInvoiceDetail';

const Tab = createTabs();

const renderTabBar = (props: NavigatorTabs) => <TopTabBarNavigation {...props} />;

const Tabs = observer(function Tabs({ invoice }: { invoice: InvoiceRow }) {
  useLoadInvoiceDetail(invoice.id);
  return (
    <Tab.Navigator
      backBehavior="none"
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      tabBar={renderTabBar}
    >
      <Tab.Screen name={InvoiceTabs.DETAIL} options={{ title: t('modules.invoices.myInvoice.detail.label') }}>
        {() => <MyInvoiceDetail tableInvoice={invoice} />}
      </Tab.Screen>
      <Tab.Screen
        name={InvoiceTabs.PAYMENT}
        options={{ title: t('modules.invoices.myInvoice.payment.label') }}
      >
        {() => <MyInvoicePayment tableInvoice={invoice} />}
      </Tab.Screen>
    </Tab.Navigator>
  );
});

/** One invoice: what it is made of, and what was paid of it. Each tab is a `Screen` below this header. */
export function MyInvoiceTopTabNavigator() {
  const invoice = useRouteParams<'MyInvoice'>()?.invoice;
  if (!invoice?.id) return <GenericErrorScreen />;
  return (
    <View style={styles.whole}>
      <ScreenHeader title={t('modules.invoices.myInvoice.title')} backTestID={backTestID} />
      <Tabs key={invoice.id} invoice={invoice} />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1, backgroundColor: getColorStyle('NEUTRAL_FADE') } });
