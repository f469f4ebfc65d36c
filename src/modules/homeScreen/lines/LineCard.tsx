import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { nationalize } from '@/core/utils/phoneNumbers';
import { removeSpaces } from '@/core/utils/texts';
import {
  Box,
  BoxContent,
  Column,
  Columns,
  GapSize,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  Title,
  TitleLevels,
  View,
} from '@/design/app';
import { useTextScale } from '@/design/helpers/useTextScale';
import { ConsumptionProgressView } from '@/modules/consumption';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { iconOf } from '@/screenHelpers/lineSelector/looks';

import { AlertLineCard } from '../alerts/AlertLineCard';
import { LastInvoiceText } from './LastInvoiceText';

interface LineCardProps {
  contract: KnownContract;
  title: string;
  showsInvoice: boolean;
  showsGauge: boolean;
  /** Under the texts, beside the gauge. */
  aside?: ReactNode;
  /** Under both. */
  below?: ReactNode;
}

/** From this width on, a whole number fits beside the gauge. */
const roomyScreen = 360;

/** A line at a glance. A press opens its cockpit. */
export const LineCard = observer(function LineCard(props: LineCardProps) {
  const { contract, title, showsInvoice, showsGauge, aside, below } = props;
  const { lineSelectoreStore } = useStores();
  const isNarrow = useWindowDimensions().width < roomyScreen * useTextScale();
  const name = removeSpaces(title);
  const icon = iconOf(nationalize(contract.numeroTel) ?? '', contract);
  const kind = isMobile(contract) ? IconName.MOBILE : IconName.BOX_ZOLV;

  function openCockpit() {
    lineSelectoreStore.currentContractId = contract.id;
    navigate(BottomTapScreens.MY_NEW_LINES_NAVIGATOR, { screen: 'MylinesBottomNavigator' });
  }

  const heading = (
    <Columns>
      <View id={`homeCardIcon-${name}-${kind}`} fullwidth={false} style={styles.icon}>
        <Icon name={icon} size={IconSize.SMALL} />
      </View>
      <Column>
        <Title level={TitleLevels.FIVE} testId={`homeCardLineNumber-${name}`}>
          {title}
        </Title>
      </Column>
    </Columns>
  );

  return (
    // Its alert may hold a link of its own.
    <Box role="link" testId={`homeCardBox-${name}`} onClick={openCockpit}>
      <BoxContent>
        {isNarrow && heading}
        <Columns verticalAlign="ALIGNED_CENTER" gap={isNarrow ? GapSize.ONE : GapSize.FOUR}>
          <Column>
            {!isNarrow && heading}
            {showsInvoice && (
              <LastInvoiceText contractId={contract.id} testId={`homeCardInvoiceText-${name}`} />
            )}
            {aside}
          </Column>
          {showsGauge && (
            <Column narrow>
              <ConsumptionProgressView contrat={contract} />
            </Column>
          )}
        </Columns>
        {below}
      </BoxContent>
      <AlertLineCard selectedContract={contract} />
    </Box>
  );
});

const styles = StyleSheet.create({
  // In the middle of the title's first line.
  icon: { paddingTop: SpacerSize.ONE / 2 },
});
