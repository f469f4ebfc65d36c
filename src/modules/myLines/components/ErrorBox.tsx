import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconColor,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';

import { t } from '../wording.fr';

/** Says that a line has no options, or that they can't be read. */
export const ErrorBox = ({ hasErrorOnOptions }: { hasErrorOnOptions: boolean }) => (
  <>
    <Spacer size={SpacerSize.TWO} />
    <Box>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name={IconName.ALERT} color={IconColor.WARNING} size={IconSize.MEDIUM} />
          </Column>
          <Column>
            {hasErrorOnOptions ? (
              <>
                <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
                  {t('common.genericError.title')}
                </Text>
                <Text level={TextLevels.TWO}>{t('common.genericError.subtitle')}</Text>
              </>
            ) : (
              <Text level={TextLevels.TWO}>{t('modules.connection.error.noOptions.title')}</Text>
            )}
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  </>
);
