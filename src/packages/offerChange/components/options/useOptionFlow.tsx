/*
 * Holds the steps that take an option from its card to the basket, and the overlays that belong to
 * them. The caller renders the cards through renderOption and must also render overlays, or the
 * sheets would never appear. The impact check in the cart store decides which way an option goes.
 */
import { use, useState } from 'react';

import { ToasterContext } from '@/design/editions/offerChange';
import { errorConfig, optionConfig } from '@/packages/shared-helpers';

import { ImpactModalScreen } from '../../screens/ImpactModalScreen';
import { useStore } from '../../stores';
import type { OfferOptionStore } from '../../stores/OfferOptionStore';
import { OptionCard } from './OptionCard';
import { OptionDetails } from './OptionDetails';

/** An option enters the basket after its own check: at once, or through the sheet when it replaces others. */
export function useOptionFlow(offerId: string) {
  const cartStore = useStore('cartStore');
  const toaster = use(ToasterContext);
  // One option at a time can be under check, replacing others or described; undefined means none.
  const [pending, setPending] = useState<OfferOptionStore>();
  const [replacing, setReplacing] = useState<OfferOptionStore>();
  const [described, setDescribed] = useState<OfferOptionStore>();

  async function onSubscribe(option: OfferOptionStore) {
    // A second press during a check is dropped, so two checks never overlap from here.
    if (cartStore.optionCheck.isBusy) return;
    setPending(option);
    const result = await cartStore.fetchImpactOption(offerId, option.id);
    setPending(undefined);
    // The details close whatever the result, before a toast or the impact sheet shows.
    setDescribed(undefined);
    if (result.outcome === 'ignored') return;
    if (result.outcome !== 'accepted') {
      toaster.show({
        ...errorConfig,
        description: cartStore.impactOptionErrorMessage ?? errorConfig.description,
      });
    } else if (result.value.length > 0) {
      // One or more impacts leave the basket untouched here and open the sheet; an empty list adds
      // the option at once.
      setReplacing(option);
    } else {
      cartStore.toggleOption(option);
      toaster.show(optionConfig);
    }
  }

  // The card and the details sheet share these props, so both show the loading state of the same
  // check.
  const propsOf = (option: OfferOptionStore) => ({
    option,
    onSubscribe,
    isLoading: pending?.id === option.id,
  });

  const overlays = (
    <>
      {replacing && <ImpactModalScreen option={replacing} onClose={() => setReplacing(undefined)} />}
      {described && <OptionDetails {...propsOf(described)} onClose={() => setDescribed(undefined)} />}
    </>
  );

  return {
    overlays,
    describe: setDescribed,
    // The key is set here because the result is used directly in a list.
    renderOption: (option: OfferOptionStore) => (
      <OptionCard key={option.id} {...propsOf(option)} onSeeMore={setDescribed} />
    ),
  };
}
