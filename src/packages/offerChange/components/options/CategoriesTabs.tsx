/*
 * Sorts options into tabs and shows the cards of the active category. The caller supplies both the
 * categories and the function that draws an option, so this code knows nothing of the basket. The
 * cards form a grid on wide windows and a slider on mobile.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';

import { ContentSize, Slider, SliderItem, Tabs, TabsItem } from '@/design/editions/offerChange';
import { useWindowDimensions } from '@/packages/kit';

import type { OfferOptionStore } from '../../stores/OfferOptionStore';
import type { OptionCategory } from '../../stores/optionListByCategory';
import { Grid, TextSkeleton } from '../layout';
import { OptionCardSkeleton } from './OptionCard';

function Cards({ children }: { children: ReactNode[] }) {
  const { is } = useWindowDimensions();
  if (!is.mobile) return <Grid columns={is.tablet ? 2 : 3}>{children}</Grid>;
  // A lone card on mobile needs no slider.
  if (children.length === 1) return children[0];
  return (
    <Slider showNextSlide contentSize={ContentSize.LARGE}>
      {children.map((card, index) => (
        <SliderItem key={index}>{card}</SliderItem>
      ))}
    </Slider>
  );
}

export const CategoriesTabsSkeleton = () => (
  <>
    <TextSkeleton length={60} />
    <Cards>
      {[1, 2, 3, 4, 5, 6].map((key) => (
        <OptionCardSkeleton key={key} />
      ))}
    </Cards>
  </>
);

interface CategoriesTabsProps {
  categories: OptionCategory[];
  /**
   * It is handed straight to map, so the element it returns must carry its own key.
   */
  renderOption: (option: OfferOptionStore) => ReactNode;
}

export function CategoriesTabs({ categories, renderOption }: CategoriesTabsProps) {
  const [activeId, setActiveId] = useState<string>();
  // The first category is active until a tab is pressed, and again if the pressed one leaves the
  // list. With no category at all this is undefined and the cards get an empty array.
  const active = categories.find(({ id }) => id === activeId) ?? categories[0];
  // The key on the cards remounts them at each change of tab, so a slider doesn't keep its
  // position from the previous category.
  return (
    <>
      <Tabs>
        {categories.map(({ id, label }) => (
          <TabsItem key={id} active={id === active?.id} onClick={() => setActiveId(id)}>
            {label}
          </TabsItem>
        ))}
      </Tabs>
      <Cards key={active?.id}>{active?.content.map(renderOption) ?? []}</Cards>
    </>
  );
}
