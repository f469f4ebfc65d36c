/*
 * Looks through the restitution notices for those of the line selected in the store, and draws a
 * box with a button to the restitution screen. Both stores are observed, so the box follows a
 * change of line or of notices.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Box, BoxContent, Button, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';

const texts = 'modules.myLines.offer.equipmentRestitution';

/** Says that the current line has equipment to give back, when exactly one notice tells of it. */
export const EquipmentRestitutionBox = observer(function EquipmentRestitutionBox() {
  const { lineSelectoreStore, notificationsStore } = useStores();
  // Only the first two matches matter: one match leaves `another` undefined and the box is drawn,
  // while none or two draw nothing.
  const [notice, another] = notificationsStore.restitutionNotificationFixe.filter(
    ({ contractId }) => contractId === lineSelectoreStore.currentContractId,
  );
  if (!notice || another) return null;
  // Turns null into undefined for the screen's parameter.
  const contractId = notice.contractId ?? undefined;
  return (
    <Box>
      <BoxContent style={cardStyles.apart}>
        <Title level="THREE">{t(`${texts}.title`)}</Title>
        <Text level="TWO">{notice.shortLabel ?? ''}</Text>
        <Button
          variant="PRIMARY"
          onClick={() => navigate(RootScreens.EQUIPMENT_RESTITUTION_SCREEN, { contractId })}
        >
          {t(`${texts}.cta`)}
        </Button>
      </BoxContent>
    </Box>
  );
});
