import { withTexts } from '@/core/wording/t';

export const t = withTexts({ modules: { myAccount: { needHelp: "Besoin d'aide\u00a0?" } } });
