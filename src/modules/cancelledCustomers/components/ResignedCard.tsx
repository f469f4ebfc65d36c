/*
 * Shows one ended line as a card with an icon for its kind, its number and a text about its last
 * invoice. Pressing it selects the line in the shared store and then opens the tab of the lines,
 * which therefore finds the selection already made.
 */
import { StyleSheet, View } from 'react-native';

import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { formatDate } from '@/core/utils/dateTexts';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Box, BoxContent, Icon, IconName, IconSize, SpacerSize, Text, TypographyBold } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import type { CancelledLine } from '../CancelledCustomersStore';
import { t } from '../wording.fr';

const texts = 'common.solvantaHomeScreen.myLines.resignedLineCard';

/**
 * Anything that is neither a landline nor a box gets the mobile icon, unknown types included. An
 * absent `abonnement` gives the plain icon of its kind.
 */
function iconOf({ abonnement, type }: CancelledLine): IconName {
  // Ignores case, so the type matches however the operator writes it.
  const is = (kind: TypeLine) => type.toUpperCase() === kind.toUpperCase();
  if (is(TypeLine.FIXE) || is(TypeLine.KUBO)) return abonnement?.offreKelmar ? IconName.BOX_4G : IconName.BOX;
  return is(TypeLine.MOBILE) && abonnement?.offreDataMobile ? IconName.HOTSPOT : IconName.MOBILE;
}

/**
 * An unknown end date is an empty text, which must not reach `formatDate`; the card then says that
 * there is no invoice.
 */
const statusOf = ({ resignedDate }: CancelledLine) =>
  resignedDate
    ? t(`${texts}.lastInvoice`, { dateLastInvoice: formatDate(resignedDate, { format: 'dd/MM/yyyy' }) })
    : t(`${texts}.noInvoice`);

/** One line that has ended, which leads to it in the tab of the lines. */
export function ResignedCard({ contract }: { contract: CancelledLine }) {
  const { lineSelectoreStore } = useStores();

  function open() {
    lineSelectoreStore.currentContractId = contract.id;
    navigate(BottomTapScreens.MY_NEW_LINES_NAVIGATOR, { screen: 'MylinesBottomNavigator' });
  }

  return (
    <Box flat onClick={open}>
      <BoxContent style={styles.row}>
        <Icon name={iconOf(contract)} size={IconSize.MEDIUM} />
        <View style={styles.texts}>
          <Text level="ONE" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
            {nationalizeAndSpace(contract.lineNumber)}
          </Text>
          <Text level="THREE" numberOfLines={2}>
            {statusOf(contract)}
          </Text>
        </View>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SpacerSize.FOUR },
  texts: { flex: 1, gap: SpacerSize.TWO },
});
