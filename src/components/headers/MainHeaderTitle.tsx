import { TesseraColor, Title, TitleLevels } from '@/design/app';

import { CustomSection } from '../layout/CustomSection';
import { SafeAreaViewCustom } from '../layout/SafeAreaViewCustom';

/** The large title at the top of a tab. */
export function MainHeaderTitle({ title, paddingLess }: { title: string; paddingLess?: boolean }) {
  return (
    <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={paddingLess ? ['TOP'] : []}>
      <SafeAreaViewCustom>
        <Title level={TitleLevels.TWO}>{title}</Title>
      </SafeAreaViewCustom>
    </CustomSection>
  );
}
