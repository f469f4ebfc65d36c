import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: { myLines: { offer: { eSIM: { boxContent: { webviewTitle: 'Mon eSIM' } } } } },
});
