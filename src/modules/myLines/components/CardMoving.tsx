/*
 * Draws a box with a parcel icon that opens the `contact4gBox` page in a web view. The box itself
 * takes the press, so the line styled as a link needs no handler. No click tag, page parameters or
 * contract id are passed from here.
 */
import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconName,
  IconSize,
  Text,
  TextLevels,
  TypographyBold,
  TypographyColor,
} from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';

/** Whom to turn to before a box on the mobile network moves. */
export function CardMoving() {
  const openPage = useWebView();
  // Used twice: as the bold text of the card and as the title of the page it opens.
  const title = t('modules.myLines.offer.moving.title');
  return (
    <Box chevron={false} onClick={() => void openPage({ params: { title, uriKey: 'contact4gBox' } })}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name={IconName.PARCEL} size={IconSize.MEDIUM} />
          </Column>
          <Column style={cardStyles.close}>
            <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {title}
            </Text>
            <Text link level={TextLevels.TWO} typo={TypographyColor.TEXT_INFO}>
              {t('modules.myLines.offer.cta.contactCustomerService')}
            </Text>
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  );
}
