/*
 * Shows the model and picture of a line's box, or an error notice when the products or the
 * equipment are missing. The equipment comes in as a prop, while the box's name and the current
 * contract are read from the line selector store. The button to the manager needs both a `FIXE`
 * line and an identifier from the box login store; a press tags the click, then starts the box
 * handler.
 */
import { observer } from 'mobx-react-lite';

import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { deviceOf } from '@/core/utils/lineTypes';
import { Box, BoxContent, Button, Text, Title } from '@/design/app';
import { useBoxHandler } from '@/modules/boxHandler';
import { deviceIcons } from '@/screenHelpers/lineSelector/looks';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { cardStyles } from '../components/cardStyles';
import { LinesError } from '../components/LinesError';
import type { Equipment } from '../models/Equipment';
import { DevicePicture } from './DeviceRow';
import { detailPage, equipmentClicks } from './tags';
import { text } from './wording.fr';

interface DefaultCardProps {
  equipment: Equipment | undefined;
  hasProducts: boolean;
}

/** The box of a line and, for a home box that the operator can reach, the way into its manager. */
export const EquipmentDefaultCardDetails = observer(function EquipmentDefaultCardDetails({
  equipment,
  hasProducts,
}: DefaultCardProps) {
  const { boxLoginStore, lineSelectoreStore } = useStores();
  const tagClick = useClickTag(detailPage);
  const goToBoxHandler = useBoxHandler();
  // Missing products win over an `equipment` that is present. The hooks stay above this return so
  // that their order holds when the products arrive on a later render.
  if (!hasProducts || !equipment) return <LinesError title={text('boxError')} />;

  function manage() {
    tagClick({ categorieclic: equipmentClicks, nomclic: 'Gerer_ma_box' });
    void goToBoxHandler();
  }

  const { boxInfo, currentContract } = lineSelectoreStore;
  const { devicePhotoLink, typeLine } = equipment;
  // The identifier is asked for on a `FIXE` line alone, as `&&` stops at the first false operand.
  // `!!` makes it a boolean, so the value itself can't end up as a child of the view.
  return (
    <Box>
      <BoxContent style={cardStyles.spread}>
        <Title level="FIVE">{text('model')}</Title>
        <Text level="TWO">{boxInfo.name}</Text>
        <DevicePicture link={devicePhotoLink} icon={deviceIcons[deviceOf(typeLine)]} />
        {typeLine === TypeLine.FIXE && !!boxLoginStore.getPfsId(currentContract) && (
          <Button variant="CONVERSION" onClick={manage}>
            {text('manageBoxBtn')}
          </Button>
        )}
      </BoxContent>
    </Box>
  );
});
