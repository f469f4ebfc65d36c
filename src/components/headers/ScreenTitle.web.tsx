import { Title } from '@/design/app';

import type { ScreenTitleProps } from './ScreenTitle';

/** In a browser the navigation finds the title by itself: see `navigation/focusTitle.web.ts`. */
export const ScreenTitle = ({ inStackHeader: _inStackHeader, ...props }: ScreenTitleProps) => (
  <Title {...props} />
);
