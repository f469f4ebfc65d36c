/*
 * Draws the card of an option, and exports the picture, price and button on their own so that the
 * details sheet can reuse them. The button compares the option with the basket in the cart store:
 * removal happens right there, while adding is passed to the caller, which checks the option
 * first.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  BoxItem,
  BoxItemSize,
  Button,
  Image,
  Link,
  Price,
  SpacerSize,
  Title,
} from '@/design/editions/offerChange';

import { useStore } from '../../stores';
import type { OfferOptionStore } from '../../stores/OfferOptionStore';
import { t } from '../../wording.fr';
import { Centered, Panel, Strong, TextSkeleton } from '../layout';

const texts = 'components.Options.OptionCard';

export interface OptionProps {
  option: OfferOptionStore;
  /** Asks for it to be added. */
  onSubscribe: (option: OfferOptionStore) => unknown;
  /** Its impacts are being checked. */
  isLoading: boolean;
}

/**
 * An option without an image renders nothing, not an empty frame.
 */
export const OptionPicture = ({ option }: Pick<OptionProps, 'option'>) =>
  !!option.image && <Image src={option.image} alt={option.label} width="100%" height={60} />;

export function OptionPrice({ option }: Pick<OptionProps, 'option'>) {
  const { price, commitment } = option.priceAndCommitment;
  // The wording for a price of 0 depends on the commitment text: with one the option is offered,
  // without one it is included.
  const free = commitment ? 'offered' : 'included';
  // A complement price wins over the rest and reads as a trial. Otherwise a price of 0 gives the
  // word chosen above, and a price of 5 gives false, which leads to the amount being shown.
  const word = option.complementPrice ? 'trial' : price === 0 && free;
  return (
    <View style={styles.price}>
      {word ? (
        <Title level="THREE" role="none" typo="has-text-centered">
          {t(`${texts}.${word}`)}
        </Title>
      ) : (
        <Price
          amount={price}
          showCents
          period={t('components.Options.month')}
          level={4}
          align="ALIGNED_CENTER"
        />
      )}
      <Centered level="THREE">{commitment}</Centered>
    </View>
  );
}

/** Adds the option, or takes it out of the basket. */
export const OptionButton = observer(function OptionButton(
  props: OptionProps & { add: string; remove: string },
) {
  const { option, onSubscribe, isLoading, add, remove } = props;
  const cartStore = useStore('cartStore');
  // Read while rendering inside an observer, so the colour, the wording and the action change
  // together when the basket does.
  const isSubscribed = cartStore.hasOption(option.id);
  return (
    <Button
      variant={isSubscribed ? 'TERTIARY' : 'SECONDARY'}
      loading={isLoading}
      onClick={() => (isSubscribed ? cartStore.toggleOption(option) : onSubscribe(option))}
    >
      {isSubscribed ? remove : add}
    </Button>
  );
});

/**
 * The lengths double as keys and must differ from one another.
 */
export const OptionCardSkeleton = () => (
  <Panel style={styles.placeholder}>
    {[30, 20, 10, 24].map((length) => (
      <TextSkeleton key={length} length={length} typo="has-text-centered" />
    ))}
  </Panel>
);

/**
 * The button gets the card's own wording for adding and removing, because the details sheet uses
 * other texts for the same action. Only the button observes the basket; the card just passes its
 * props on.
 */
export const OptionCard = ({
  onSeeMore,
  ...props
}: OptionProps & { onSeeMore: (option: OfferOptionStore) => void }) => (
  <Panel testId={`option-${props.option.id}`}>
    <OptionPicture option={props.option} />
    <BoxItem size={BoxItemSize.MEDIUM} style={styles.growing}>
      <Strong centered numberOfLines={3}>
        {props.option.description}
      </Strong>
    </BoxItem>
    <OptionPrice option={props.option} />
    <OptionButton {...props} add={t(`${texts}.ctas.subscribe`)} remove={t(`${texts}.ctas.delete`)} />
    <Link typo="has-text-centered" onClick={() => onSeeMore(props.option)}>
      {t(`${texts}.know-more`)}
    </Link>
  </Panel>
);

/**
 * The price block has a minimum height, so cards with and without a commitment text stay close in
 * shape. The description grows to fill the rest.
 */
const styles = StyleSheet.create({
  placeholder: { minHeight: 240 },
  growing: { flexGrow: 1 },
  price: { minHeight: 72, gap: SpacerSize.SMALLER },
});
