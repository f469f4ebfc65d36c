import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  Title,
  TitleLevels,
} from '@/design/app';

import { t } from '../wording.fr';
import { useAttachEntry } from './useAttachEntry';

/** Stands at the end of a row of cards, and invites to add a line. */
export function BoxAttachLine() {
  const { open, modal } = useAttachEntry();
  return (
    <>
      <Box flat fullheight onClick={open}>
        <BoxContent>
          <Columns verticalAlign="ALIGNED_CENTER">
            <Column narrow>
              <Icon name={IconName.PLUS} size={IconSize.MEDIUM} />
            </Column>
            <Column>
              <Title level={TitleLevels.SIX} testId="subscribeLine">
                {t('common.subscribeLine')}
              </Title>
            </Column>
          </Columns>
        </BoxContent>
      </Box>
      <Spacer horizontal size={SpacerSize.FOUR} />
      {modal}
    </>
  );
}
