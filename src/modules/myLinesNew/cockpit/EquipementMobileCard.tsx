/*
 * Draws a card with the photo, model and renewal message of the current line's device, and opens
 * the equipment screen on a press. The equipment comes from the caller, while the contract id and
 * the viewer's right come from the line selector store and shape the message.
 */
import { observer } from 'mobx-react-lite';

import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { Box, BoxContent, Text, Title, TypographyBold } from '@/design/app';
import { DeviceRow, getMessageAndCtaValues, LinesError, MyLinesRouteName } from '@/modules/myLines';
import type { Equipment } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';

import { t } from './wording.fr';

interface EquipementMobileCardProps {
  equipment: Equipment | undefined;
  isRendering: boolean;
}

/** The phone or the key of the current line in short, which leads to its screen. */
export const EquipementMobileCard = observer(function EquipementMobileCard({
  equipment,
  isRendering,
}: EquipementMobileCardProps) {
  const { currentContractId, userRight } = useStores().lineSelectoreStore;
  // Tested before isRendering, so missing equipment shows its error from the first frame.
  if (!equipment) return <LinesError />;
  // The row for this card in the cockpit's sections has no condition of its own, so this test is
  // what keeps the card off other kinds of line.
  if (!isRendering || ![TypeLine.MOBILE, TypeLine.CLE4G].includes(equipment.typeLine)) return null;

  // The last argument says whether the viewer is the holder, as the result may depend on it.
  const { renewMessage } = getMessageAndCtaValues(
    equipment,
    currentContractId,
    userRight === UserRight.HOLDER,
  );
  // A model made only of spaces becomes empty, and its text is then left out.
  const model = equipment.deviceFullModel.trim();
  return (
    <Box onClick={() => navigate(MyLinesRouteName.EquipmentScreen)}>
      <BoxContent>
        <DeviceRow photoLink={equipment.devicePhotoLink}>
          <Title level="FIVE">{t('modules.myLinesNew.solvantaCockpit.equipment.tab.mobile')}</Title>
          {!!model && (
            <Text level="ONE" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {model}
            </Text>
          )}
          <Text level="TWO">{renewMessage}</Text>
        </DeviceRow>
      </BoxContent>
    </Box>
  );
});
