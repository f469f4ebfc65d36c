/*
 * Offers what a customer can still do for an ended line, as rows that open a web page or the mail
 * redirection. `useServices` builds the rows from the selected contract and drops those that don't
 * apply, and `Services` draws the rest with dividers in between. It observes the store, so
 * selecting another line rebuilds the rows.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UriKey } from '@/core/config/tables/uri';
import { useStores } from '@/core/stores';
import { isKubo } from '@/core/utils/lineTypes';
import {
  Box,
  BoxContent,
  Divider,
  Icon,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  Text,
  Title,
} from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { useMailsRedirection } from '@/screenHelpers/webPages/useMailsRedirection';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

const texts = 'modules.myLinesNew.cancelledLineScreen';
const label = (name: string) => t(`${texts}.servicesWidget.${name}`);

interface Service {
  icon: IconName;
  label: string;
  onClick: () => void;
  /** False leaves it out. */
  condition?: boolean;
}

function useServices(): { filteredServiceItems: Service[] } {
  const { currentContract } = useStores().lineSelectoreStore;
  const openPage = useWebView();
  const { handleMailsRedirection } = useMailsRedirection();
  const isHomeBox = isKubo(currentContract);
  // Without a selected contract the pages still open, with an empty id.
  const id = currentContract?.id ?? '';

  // A row's label also serves as the page's title unless another is given, as for the customer's
  // requests.
  const toPage = (name: string, uriKey: UriKey, title = label(name)) => ({
    label: label(name),
    // Addresses name the line in either way.
    onClick: () => void openPage({ params: { uriKey, title, uriParams: { id, contractId: id } } }),
  });

  // Labels must differ from one another, since they serve as keys and test ids in the list.
  const services: Service[] = [
    { icon: IconName.PHONE_WAITING_CALL, ...toPage('firstItem', 'getRIO') },
    { icon: IconName.ETHERNET, ...toPage('ptoFiberPlug', 'noNeedLineFix'), condition: isHomeBox },
    { icon: IconName.EXCLAMATION_REDO, ...toPage('secondItem', 'myApplications', t(`${texts}.myRequests`)) },
    {
      icon: IconName.ENVELOPE,
      label: label('thirdItem'),
      // The promise is dropped on purpose: a press has nothing to wait for.
      onClick: () => void handleMailsRedirection(),
      condition: isHomeBox,
    },
  ];
  // Only an explicit false removes a row, so those without a condition stay. A Kubo line gets all
  // four, any other line the first and the third.
  return { filteredServiceItems: services.filter(({ condition }) => condition !== false) };
}

const ServicesItem = (service: Service) => (
  <Pressable testID={service.label} onClick={service.onClick} style={styles.row}>
    <Icon name={service.icon} size={IconSize.SMALL} />
    <View style={styles.label}>
      <Text level="TWO">{service.label}</Text>
    </View>
    <Icon name={IconName.ARROW_RIGHT} size={IconSize.SMALLER} />
  </Pressable>
);

/** What is still of use once a line has ended. */
export const Services = observer(function Services() {
  const { filteredServiceItems } = useServices();
  return (
    <Box testId="servicesWidget">
      <BoxContent endsInRow>
        <Title level="FOUR">{label('title')}</Title>
        <Spacer size={SpacerSize.TWO} />
        {filteredServiceItems.map((service, place) => (
          <Fragment key={service.label}>
            {place > 0 && <Divider marginless />}
            <ServicesItem {...service} />
          </Fragment>
        ))}
      </BoxContent>
    </Box>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE, minHeight: 52 },
  label: { flex: 1 },
});
