import type { ContentType } from './contents';
import { t } from './wording.fr';

const journey = { pageCategorie: 'Information', parcours: 'Hub', univers: 'Assistance' };

export const hubPage = { ...journey, page: 'Choix_equipement' };

export const topicPage = (type: ContentType) => ({ ...journey, page: `Hub_assistance_${type}` });

/** The configuration names a topic's texts by the ends of their keys. */
export const topicText = (type: ContentType, end: string | undefined): string =>
  end ? t(`modules.assistance.${type}.${end}`) : '';
