import { observer } from 'mobx-react-lite';

import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { Box, BoxContent, Button, IconName, Text, Title } from '@/design/app';
import { useBoxHandler } from '@/modules/boxHandler';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { cardStyles } from '../components/cardStyles';
import { LinesError } from '../components/LinesError';
import type { Equipment } from '../models/Equipment';
import { DevicePicture } from './DeviceRow';
import { detailPage, equipmentClicks } from './tags';
import { text } from './wording.fr';

const icons: Partial<Record<TypeLine, IconName>> = {
  [TypeLine.KUBO4G]: IconName.BOX_4G,
  [TypeLine.KUBO5G]: IconName.BOX_4G,
  [TypeLine.CLE4G]: IconName.HOTSPOT,
  [TypeLine.CLE5G]: IconName.HOTSPOT,
};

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
  if (!hasProducts || !equipment) return <LinesError title={text('boxError')} />;

  function manage() {
    tagClick({ categorieclic: equipmentClicks, nomclic: 'Gerer_ma_box' });
    void goToBoxHandler();
  }

  const { boxInfo, currentContract } = lineSelectoreStore;
  const { devicePhotoLink, typeLine } = equipment;
  return (
    <Box>
      <BoxContent style={cardStyles.spread}>
        <Title level="FIVE">{text('model')}</Title>
        <Text level="TWO">{boxInfo.name}</Text>
        <DevicePicture link={devicePhotoLink} icon={icons[typeLine] ?? IconName.BOX} />
        {typeLine === TypeLine.FIXE && !!boxLoginStore.getPfsId(currentContract) && (
          <Button variant="CONVERSION" onClick={manage}>
            {text('manageBoxBtn')}
          </Button>
        )}
      </BoxContent>
    </Box>
  );
});
