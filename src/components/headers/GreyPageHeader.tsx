import { TesseraColor } from '@/design/app';
import { goBack } from '@/navigation/navigate';

import { HeaderBack } from './HeaderBack';

/** The top of a page on a grey ground: its title, and the way back. */
export function GreyPageHeader({ title }: { title?: string }) {
  return (
    <HeaderBack
      canGoBack
      displayTitle
      title={title}
      backgroundColor={TesseraColor.NEUTRAL_FADE}
      goBack={goBack}
    />
  );
}
