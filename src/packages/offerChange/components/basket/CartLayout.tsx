/*
 * Arranges a cart page from pieces that its caller supplies: basket, options and confirm button.
 * Below 768 points they are stacked and the button goes to the screen's footer; above, they stand
 * in two columns and the button is handed to `renderBasket`. The loading version passes
 * placeholders through the same layout, so the page keeps its shape when the content arrives.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { Button, SpacerSize, Title } from '@/design/editions/offerChange';
import { useWindowDimensions } from '@/packages/kit';

import { t } from '../../wording.fr';
import { CrossSection, Panel, TextSkeleton } from '../layout';
import { CategoriesTabsSkeleton } from '../options/CategoriesTabs';
import { BasketTotal } from './BasketDetails';

interface CartLayoutProps {
  /** Gets the confirm button where that stands with the basket. */
  renderBasket: (confirm?: ReactNode) => ReactNode;
  /** Nothing for a plan without options. */
  options: ReactNode;
  /**
   * Drawn in one place at a time: the footer on a phone, or wherever `renderBasket` puts it on a
   * wide screen.
   */
  confirm: ReactNode;
  /**
   * Follows the basket and options at both widths.
   */
  children?: ReactNode;
}

/** The basket above the options on a phone, and beside them on a wide screen. */
export function CartLayout({ renderBasket, options, confirm, children }: CartLayoutProps) {
  const { is } = useWindowDimensions();
  // Becomes `false` when there are no options, which removes the title along with the section or
  // column around it.
  const titledOptions = !!options && (
    <>
      <Title level="THREE">{t('screens.CartScreen.option.title')}</Title>
      {options}
    </>
  );
  // On a phone `renderBasket` is called without an argument. Passing it the button there as well
  // would show it twice, since the footer holds it already.
  return (
    <Screen header="none" padded={false} footer={is.mobile && confirm}>
      {is.mobile ? (
        <>
          <CrossSection color="TERTIARY">{renderBasket()}</CrossSection>
          {titledOptions && <CrossSection color="GREY_LIGHT">{titledOptions}</CrossSection>}
        </>
      ) : (
        <CrossSection color="GREY_LIGHT">
          <View style={styles.columns}>
            {titledOptions && <View style={styles.options}>{titledOptions}</View>}
            <View style={styles.basket}>{renderBasket(confirm)}</View>
          </View>
        </CrossSection>
      )}
      {children}
    </Screen>
  );
}

/**
 * The 0 is never read, because `isLoading` draws a placeholder instead. `confirm` is undefined on
 * a phone and then adds nothing.
 */
const renderPlaceholder = (confirm: ReactNode) => (
  <>
    <Panel>
      <BasketTotal price={0} isLoading />
      <TextSkeleton length={50} />
    </Panel>
    {confirm}
  </>
);

/**
 * The button is disabled as well as loading, so nothing can be ordered before the basket is known.
 */
export const CartScreenSkeleton = () => (
  <CartLayout
    renderBasket={renderPlaceholder}
    options={<CategoriesTabsSkeleton />}
    confirm={
      <Button loading disabled>
        {t('components.ctas.confirm')}
      </Button>
    }
  />
);

/**
 * The basket keeps a fixed 330 and the options take the rest. Without options, `justifyContent`
 * centres the basket alone.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'center', gap: SpacerSize.LARGE },
  options: { flex: 1, gap: SpacerSize.MEDIUM },
  basket: { width: 330, gap: SpacerSize.MEDIUM },
});
