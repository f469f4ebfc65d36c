import { TitleLevels } from '@/design/app';

import { ScreenTitle } from './ScreenTitle';

/** The title in the header of a stack. */
export function HeaderTitleNav({ title, inStackHeader }: { title: string; inStackHeader?: boolean }) {
  return (
    <ScreenTitle inStackHeader={inStackHeader} level={TitleLevels.FIVE} typo="has-text-centered">
      {title}
    </ScreenTitle>
  );
}
