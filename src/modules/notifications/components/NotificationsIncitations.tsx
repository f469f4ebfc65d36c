import {
  Box,
  BoxContent,
  Button,
  Column,
  Columns,
  Icon,
  IconColor,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  TesseraColor,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';

import { useNoticesOffer } from '../helpers/useNoticesOffer';
import { t } from '../wording.fr';

/** Offers notices on the phone to whoever gets none. */
export function NotificationsIncitations() {
  const { isNotificationsGranted, activate } = useNoticesOffer();
  if (isNotificationsGranted) return null;

  return (
    <Box backgroundColor={TesseraColor.MAIN}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name={IconName.BELL_RINGING} size={IconSize.MEDIUM} color={IconColor.WHITE} />
          </Column>
          <Column>
            <Text inverted level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {t('modules.notifications.notificationsIncitations.title')}
            </Text>
          </Column>
        </Columns>
        <Spacer size={SpacerSize.FOUR} />
        <Button variant="SECONDARY" onClick={activate}>
          {t('modules.notifications.notificationsIncitations.button')}
        </Button>
      </BoxContent>
    </Box>
  );
}
