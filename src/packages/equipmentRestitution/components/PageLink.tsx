import type { ComponentProps } from 'react';

import { Link } from '@/design/editions/restitution';

import { externalUrls, usePlatform } from '../platform';
import { t } from '../wording.fr';

interface PageLinkProps extends ComponentProps<typeof Link> {
  page: 'LAPOSTE' | 'RELAY' | 'SHOP' | 'FAQ';
}

/** Opens an outside page through the host. */
export function PageLink({ page, onClick, ...link }: PageLinkProps) {
  const { uri } = usePlatform();
  return (
    <Link
      {...link}
      onClick={(event) => {
        onClick?.(event);
        uri.openUrl(externalUrls[page], { title: t(`components.pages.${page}`) });
      }}
    />
  );
}
