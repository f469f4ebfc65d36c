import { ActionClic, TagCoType } from '@/core/tags/enums';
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
import { useTags } from '@/screenHelpers/useTags';

import { useNotificationsIncitations } from '../helpers/useNotificationsIncitations';
import { t } from '../wording.fr';

const impression = {
  actionclic: ActionClic.IMPRESSION,
  categorieclic: 'Notifications',
  nomclic: 'Bloc_activation_notifications',
};

/** Offers notices on the phone to whoever gets none. */
export function NotificationsIncitations() {
  const { isNotificationsGranted, goToSettings } = useNotificationsIncitations();
  const { sendTags } = useTags();
  if (isNotificationsGranted) return null;

  function activate() {
    void goToSettings();
    void sendTags(TagCoType.IMP, impression);
  }

  return (
    <>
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
      <Spacer size={SpacerSize.FIVE} />
    </>
  );
}
