/*
 * Presents offers from plain props, either as a slider of priced cards or as a single box without
 * a price. Both share the same description and link shape, and neither reads a store.
 */
import { ContentSize, Link, Slider, SliderItem, Text } from '@/design/editions/offerChange';

import { MonthlyPrice, Panel, Row, Strong } from '../layout';

interface LinkedText {
  description: string;
  /**
   * The wording of the link, not its address; the destination is up to onClick.
   */
  link: string;
  onClick: () => void;
}

/** A slider of offers that cost something each month. */
export const PaidOffer = ({
  paidOffers,
}: {
  /**
   * The id is the key of the slide, so it must be unique in the list.
   */
  paidOffers: (LinkedText & { id: string; label: string; price: number })[];
}) => (
  <Slider showNextSlide contentSize={ContentSize.HUGE}>
    {paidOffers.map(({ id, label, description, price, link, onClick }) => (
      <SliderItem key={id}>
        <Panel>
          <Strong level="ONE">{label}</Strong>
          <Row end={<MonthlyPrice amount={price} level={4} />}>
            <Strong>{description}</Strong>
          </Row>
          <Link onClick={onClick}>{link}</Link>
        </Panel>
      </SliderItem>
    ))}
  </Slider>
);

export const RefundOfferBox = ({ title, description, link, onClick }: LinkedText & { title: string }) => (
  <Panel>
    <Strong>{title}</Strong>
    <Text>{description}</Text>
    <Link onClick={onClick}>{link}</Link>
  </Panel>
);
