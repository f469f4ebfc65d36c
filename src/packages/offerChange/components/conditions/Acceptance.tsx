/*
 * Shows the checkbox with which the customer accepts the conditions, beside a sentence whose links
 * open the documents it cites. The checked state belongs to the parent, which passes it in and
 * changes it through `onCheck`; the state held here tells whether the last document asked for
 * could not be opened. Under the row there is room for two alerts, one for that failure and one
 * for the cart store's `warning`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Alert, Checkbox, Link, SpacerSize, Text } from '@/design/editions/offerChange';
import { externalUrls } from '@/packages/shared-helpers';

import { openLinks } from '../../rules/openLinks';
import { useStore } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';

const texts = 'components.CguModal.conditions';

/** Opens a document of the conditions, whose link may have to be asked for. */
type Open = (link: string | Promise<string | undefined>) => unknown;

function TextContent({ offer, open }: { offer: OfferProposedStore; open: Open }) {
  const cartStore = useStore('cartStore');
  // `target` is a function so that it runs at the press and not at render: otherwise
  // `cartStore.fetchContract(offer)` would be called each time the sentence renders.
  const link = (key: string, target: () => Parameters<Open>[0]) => (
    <Link inline onClick={() => open(target())}>
      {t(`${texts}.ctas.${key}`)}
    </Link>
  );
  return (
    <Text style={styles.words}>
      {t(`${texts}.part1`)}
      {link('cgv', () => externalUrls.CGVOfDistanceSelling)}
      {t(`${texts}.part2`)}
      {link('cgs', () => externalUrls.CGS)}
      {t(`${texts}.part3`)}
      {link('cost', () => externalUrls.Prices)}
      {t(`${texts}.part4`)}
      {link('contract-resume', () => cartStore.fetchContract(offer))}
      {t(`${texts}.part5`)}
      {link('privacy', () => externalUrls.PrivacyPolicy)}
      {t(`${texts}.part6`)}
    </Text>
  );
}

/**
 * `warning` is the index into this table and also part of the wording key, so a new value needs
 * both an entry here and a text.
 */
const alerts = { ordered: 'INFO', ineligible: 'WARNING', unanswered: 'WARNING', error: 'ERROR' } as const;

interface AcceptanceProps {
  offer: OfferProposedStore;
  isChecked: boolean;
  onCheck: () => void;
}

/** The text stands beside the box and not in it: a screen reader can't reach links inside a control. */
export const Acceptance = observer(function Acceptance({ offer, isChecked, onCheck }: AcceptanceProps) {
  const { sending, warning } = useStore('cartStore');
  // Not a toast, which would stand behind the dialog of a wide screen.
  const [isDocumentMissing, setDocumentMissing] = useState(false);

  // `await` lets a plain string through unchanged, so fixed links and the promised contract share
  // one path. If the contract resolves to `undefined`, `!link` is true, `openLinks` isn't called
  // and the alert appears.
  const open: Open = async (target) => {
    setDocumentMissing(false);
    const link = await target;
    setDocumentMissing(!link || !(await openLinks([link])));
  };

  return (
    <>
      <View style={styles.row}>
        <Checkbox
          checked={isChecked}
          readonly={sending.isBusy}
          accessibilityLabel={t(`${texts}.accept`)}
          onClick={onCheck}
        />
        <TextContent offer={offer} open={open} />
      </View>
      {isDocumentMissing && <Alert display alert="ERROR" description={t(`${texts}.document-error`)} />}
      {!!warning && (
        <Alert display alert={alerts[warning]} description={t(`components.CguModal.${warning}`)} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SpacerSize.MEDIUM },
  words: { flex: 1 },
});
