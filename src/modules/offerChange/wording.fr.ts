import { withTexts } from '@/core/wording/t';

export const t = withTexts({ modules: { offerChange: { title: 'Changer de forfait' } } });
