/*
 * Lists the documents of an order as links, with a second list of fixed links that needs no order.
 * For an order, each link starts a request in the store, then opens the addresses it returns. Any
 * failure along that path ends in the same error toast.
 */
import { observer } from 'mobx-react-lite';
import { use } from 'react';

import { Divider, IconName, Link, SpacerSize, Title, ToasterContext } from '@/design/editions/offerChange';
import { errorConfig, externalUrls, openExternalUrls } from '@/packages/shared-helpers';

import type { OrderDocument } from '../../documents/types';
import { openLinks } from '../../rules/openLinks';
import { useStore } from '../../stores';
import { t } from '../../wording.fr';
import { Stack } from '../layout';

const texts = 'screens.OrderDetailsScreen.documents';

/**
 * Each pair holds a label and what a press does, so both lists share one look whatever their links
 * open.
 */
const DocumentList = ({ links }: { links: [label: string, open: () => unknown][] }) => (
  <>
    <Divider />
    <Title level="TWO">{t(`${texts}.title`)}</Title>
    <Stack gap={SpacerSize.LARGE}>
      {links.map(([label, open], index) => (
        <Link key={index} iconName={IconName.NEW_TABBED_PAGE} onClick={() => void open()}>
          {label}
        </Link>
      ))}
    </Stack>
  </>
);

/**
 * A type with no wording of its own falls back to the general label.
 */
const labelOf = ({ typeDocument }: OrderDocument) =>
  t(`${texts}.types.${typeDocument}`) || t(`${texts}.types._UNKNOWN`);

export const Documents = observer(function Documents() {
  const store = useStore('orderDetailsStore');
  const toaster = use(ToasterContext);
  // An order without documents shows no section at all, not even the contract summary added below.
  if (store.documents.length === 0) return null;

  // The request has already started when it arrives here; this only waits for its outcome. An
  // ignored one stays silent.
  async function open(request: ReturnType<typeof store.fetchContract>) {
    const result = await request;
    if (result.outcome === 'ignored') return;
    // The links are opened only after an accepted result. A refusal, or a false answer from
    // openLinks, shows the toast.
    if (result.outcome !== 'accepted' || !(await openLinks(result.value))) toaster.show(errorConfig);
  }

  // Requests are made inside the handlers, so nothing is fetched until a link is pressed.
  const links = store.documents.map((item): [string, () => unknown] => [
    labelOf(item),
    () => open(store.fetchDocumentLinks(item)),
  ]);
  // The contract summary goes first, but only when the order's own list lacks it: two other
  // documents give three links, while a list that has it is left as it is.
  if (!store.documents.some(({ typeDocument }) => typeDocument === 'RECAP_CONTRACTUEL')) {
    links.unshift([
      t('components.CguModal.conditions.ctas.contract-resume'),
      () => open(store.fetchContract()),
    ]);
  }
  return <DocumentList links={links} />;
});

/** The documents that hold for every order. */
export const DocumentsNotXelto = () => (
  <DocumentList
    links={[
      [t(`${texts}.ctas.cgv`), () => openExternalUrls(externalUrls.CGVOfDistanceSelling)],
      [t(`${texts}.ctas.privacy`), () => openExternalUrls(externalUrls.PrivacyPolicy)],
      [t(`${texts}.ctas.cost`), () => openExternalUrls(externalUrls.Prices)],
    ]}
  />
);
