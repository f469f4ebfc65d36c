import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Box, BoxContent, BoxFooter, Text, Title } from '@/design/app';

import { formatCalendarDay, formatVolume } from '../rules';
import { t } from '../wording.fr';
import { stack } from './styles';

const possible = 'modules.gigaDon.gigaDonCard.gigaDonCardOk';
const done = 'modules.gigaDon.gigaDonCard.gigaDonCardAlreadyDone';

/** What the person can give, or from when they can again, and what they have given. */
export const DonDeGigaCard = observer(function DonDeGigaCard() {
  const { distributableVolume, distributedVolume, hasVolumeToDistribute, nextDonationDate } =
    useStores().gigaDonStore;
  const texts = hasVolumeToDistribute ? possible : done;
  const date = formatCalendarDay(nextDonationDate);
  return (
    <Box>
      <BoxContent style={stack.close}>
        <Title level="FOUR" typo="has-text-centered">
          {t(`${texts}.title`)}
        </Title>
        {(hasVolumeToDistribute || !!date) && (
          <Text level="TWO" typo="has-text-centered">
            {t(`${texts}.description`, { date })}
          </Text>
        )}
        {hasVolumeToDistribute && (
          <Title level="THREE" typo="has-text-centered">
            {t(`${possible}.volumeValue`, { value: formatVolume(distributableVolume) })}
          </Title>
        )}
      </BoxContent>
      {distributedVolume > 0 && (
        <BoxFooter backgroundColor="MAIN">
          <Text inverted typo={['has-text-centered', 'has-text-weight-semibold']}>
            {t(`${done}.subtitle`, { value: formatVolume(distributedVolume) })}
          </Text>
        </BoxFooter>
      )}
    </Box>
  );
});
