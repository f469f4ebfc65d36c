/*
 * Builds the entries for a line's SIM and for the two codes of a home box, each opening a web page
 * under its own title. The SIM list is made by a plain function that is given the navigation
 * callback, which keeps the hooks in the component. A missing contract id becomes an empty string
 * in both components.
 */
import { observer } from 'mobx-react-lite';

import type { UriKey } from '@/core/config/tables/uri';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { useGoToWebView } from '@/screenHelpers/webPages/useGoToWebView';

import { EntryBox, Titled } from './pieces';
import { detailPage } from './tags';
import { text } from './wording.fr';

export function getSimEntries(currentContractId: string, goToWebView: ReturnType<typeof useGoToWebView>) {
  function entry(name: string, uriKey: UriKey, uriParams?: { id: string }) {
    const title = text(`sim.entry.${name}`);
    // Nothing opens while the list is built; the key and its parameters wait in this closure for
    // the press. An entry without an id, such as the second, passes undefined `uriParams`.
    const onClick = () => void goToWebView({ title, uriKey, params: { uriParams }, pageParams: detailPage });
    return { title, onClick };
  }
  return [
    entry('one', 'manageSimCard', { id: currentContractId }),
    entry('two', 'lostOrStole'),
    entry('three', 'helpDeletingEsim', { id: currentContractId }),
  ];
}

export const SimEntries = observer(function SimEntries() {
  const { currentContractId } = useStores().lineSelectoreStore;
  // The titles serve as React keys below, so the three wordings must differ.
  const entries = getSimEntries(currentContractId ?? '', useGoToWebView());
  return (
    <Titled title={text('sim.title')}>
      {entries.map(({ title, onClick }) => (
        <EntryBox key={title} plain label={title} onClick={onClick} />
      ))}
    </Titled>
  );
});

/** The two codes that guard a home box's television. */
export function ParentalAndPurchaseCode({ contractId }: { contractId: Maybe<string> }) {
  const goToWebView = useGoToWebView();
  const params = { uriParams: { id: contractId ?? '' } };
  // `as const` keeps the two literal types that `uriKey` needs. The same string picks the wording:
  // `parentalCode` gives `parentalCodeText` and `parentalCodeWebviewTitle`.
  return (['parentalCode', 'purchaseCode'] as const).map((uriKey) => (
    <EntryBox
      key={uriKey}
      label={text(`${uriKey}Text`)}
      onClick={() => void goToWebView({ title: text(`${uriKey}WebviewTitle`), uriKey, params })}
    />
  ));
}
