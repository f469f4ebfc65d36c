/*
 * Builds a list of captioned examples for components that move the user between choices or pages:
 * selector, tabs, segment control, pagination, breadcrumb and slider. Every component is taken
 * from the edition argument, so the caller decides which implementation is drawn. State stays with
 * the components themselves: this code passes starting props and no-op handlers, and keeps nothing
 * between calls.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;
const dark = { backgroundColor: '#25465f', paddingVertical: 12 };

export const bars = (edition: Classic): Specimen[] => {
  const { Box, BoxContent, Breadcrumb, BreadcrumbItem, Pagination, SegmentControl, SegmentControlItem } =
    edition;
  const { Selector, Slider, SliderItem, Tabs, TabsItem, Text, View } = edition;
  // Returns a new set of three tabs on each call, keyed by name, so the names have to stay
  // distinct. 'Options' is the one disabled tab. tabs(true) gives all three the same icon, while
  // tabs(false) passes iconName as undefined.
  const tabs = (icons: boolean) =>
    ['Mobile', 'Box', 'Options'].map((name) => (
      <TabsItem key={name} disabled={name === 'Options'} iconName={icons ? 'tsr-tools' : undefined}>
        {name}
      </TabsItem>
    ));
  // Array order is the order of the examples.
  return [
    ['Selector end', <Selector end={{ message: 'Plus', onClick: nothing }}>{['Tous', 'Mobile']}</Selector>],
    [
      'Selector inverted',
      <View style={dark}>
        <Selector inverted activeIndex={1}>
          {['Tous', 'Mobile', 'Box', 'Télévision', 'Options']}
        </Selector>
      </View>,
    ],
    ['Tabs', <Tabs activeIndex={0}>{tabs(false)}</Tabs>],
    [
      'Tabs inverted, iconName',
      <Tabs inverted activeIndex={1}>
        {tabs(true)}
      </Tabs>,
    ],
    [
      'SegmentControl marginless',
      <SegmentControl marginless>
        {['Liste', 'Carte']}
        <SegmentControlItem disabled>Photos</SegmentControlItem>
      </SegmentControl>,
    ],
    ['SegmentControl inverted', <SegmentControl inverted>{['Liste', 'Carte']}</SegmentControl>],
    ['Pagination', <Pagination count={30} />],
    ['Pagination au milieu', <Pagination count={2500} defaultPage={99} />],
    [
      'Breadcrumb',
      <Breadcrumb>
        <BreadcrumbItem onClick={nothing}>Accueil</BreadcrumbItem>
        <BreadcrumbItem onClick={nothing}>Commandes</BreadcrumbItem>
        <BreadcrumbItem active>Suivi</BreadcrumbItem>
      </Breadcrumb>,
    ],
    [
      'Slider bars, size',
      <Slider bars isBarsOut showNextSlide>
        {['20 Go', '100 Go', '200 Go'].map((offer) => (
          <SliderItem key={offer} size={8}>
            <Box>
              <BoxContent>
                <Text>Forfait {offer}</Text>
              </BoxContent>
            </Box>
          </SliderItem>
        ))}
      </Slider>,
    ],
  ];
};
