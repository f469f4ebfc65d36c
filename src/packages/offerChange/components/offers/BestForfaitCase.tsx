/*
 * Shows an icon, a title and a centred sentence that ends in an inline link to the contact URL. It
 * takes no props and reads no store, so whoever renders it decides when the message applies. The
 * wording comes from one key prefix.
 */
import { StyleSheet } from 'react-native';

import { Icon, IconName, Link, SpacerSize, Title } from '@/design/editions/offerChange';
import { externalUrls, openExternalUrls } from '@/packages/shared-helpers';

import { t } from '../../wording.fr';
import { Centered, Stack } from '../layout';

const texts = 'screens.ChangeMyOfferScreen.components.best-forfait';

/** Stands in place of the slider when the held plan's family has no other plan. */
export const BestForfaitCase = () => (
  <Stack style={styles.message}>
    <Icon name={IconName.SIM_CARD} size="large" align="ALIGNED_CENTER" />
    <Title level="THREE" typo="has-text-centered">
      {t(`${texts}.title`)}
    </Title>
    <Centered>
      {t(`${texts}.description`)}{' '}
      <Link inline onClick={() => void openExternalUrls(externalUrls.Contact)}>
        {t(`${texts}.phone`)}
      </Link>
    </Centered>
  </Stack>
);

const styles = StyleSheet.create({ message: { paddingVertical: SpacerSize.MEDIUM } });
