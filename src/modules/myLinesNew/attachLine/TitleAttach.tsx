import { Text, TextLevels, Title, TitleLevels } from '@/design/app';

import { headingOf } from './attachModalServices';
import type { AttachOffer } from './attachModalServices';

export const TitleAttachTemplate = ({ title, description }: ReturnType<typeof headingOf>) => (
  <>
    <Title level={TitleLevels.FOUR} testId="TitleAttachLine">
      {title}
    </Title>
    {!!description && <Text level={TextLevels.THREE}>{description}</Text>}
  </>
);

/** The heading of the window, for a page. */
export const TitleAttach = (offer: AttachOffer) => <TitleAttachTemplate {...headingOf(offer)} />;
