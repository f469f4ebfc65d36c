import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import {
  Column,
  Columns,
  Icon,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  TesseraColor,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { slopFor } from '@/design/helpers/touch';

import { CustomSection } from '../layout/CustomSection';
import { SafeAreaViewCustom } from '../layout/SafeAreaViewCustom';
import { t } from '../wording.fr';

const lineHeight = 24;

export interface HeaderBackWithTitleProps {
  title?: string | null;
  backgroundColor?: TesseraColor;
  testId?: string;
  goBack: () => void;
  /** False leaves the row that leads back alone. */
  displaySecondTitle?: boolean;
}

/** A row that leads back, and the page's title below it. */
export function HeaderBackWithTitle(props: HeaderBackWithTitleProps) {
  const { title, backgroundColor, testId, goBack, displaySecondTitle = true } = props;
  const back = capitalizeFirstLetterAndMinimize(t('common.back'));
  return (
    <SafeAreaViewCustom backgroundColor={backgroundColor ?? TesseraColor.BACKGROUND}>
      <CustomSection backgroundColor={backgroundColor ?? TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
        <Pressable testID={testId} aria-label={back} slop={slopFor(lineHeight)} onClick={() => goBack()}>
          <Columns verticalAlign="ALIGNED_CENTER">
            <Column narrow>
              <Icon name={IconName.ARROW_LEFT} size={IconSize.SMALL} />
            </Column>
            <Column>
              <Text level={TextLevels.ONE} typo="has-text-left" numberOfLines={1}>
                {back}
              </Text>
            </Column>
          </Columns>
        </Pressable>
        {title != null && displaySecondTitle && (
          <>
            <Spacer size={SpacerSize.FOUR} />
            <Title level={TitleLevels.TWO}>{title}</Title>
          </>
        )}
      </CustomSection>
    </SafeAreaViewCustom>
  );
}
