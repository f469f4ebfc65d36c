import { useState } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { createTagSender } from '@/core/tags/createTagSender';
import type { SendTags } from '@/core/tags/createTagSender';
import type { TagFields } from '@/core/tags/pageVariables';
import { objectToString } from '@/core/utils/tags';

interface Tags {
  sendTags: SendTags;
  /** The text of a page's variant: "[ligneActive=true][ligneResilie=false]". */
  constructPageVariant: typeof objectToString;
}

/** What every record says of the customer. */
export const tagContextOf = ({ authStore, lineSelectoreStore }: RootStore): TagFields => ({
  env: 'PROD',
  site: 'Espace_client',
  techniqueVersionTck: '4',
  utilisateurConnexionStatut: String(authStore.isAuthent),
  clientIdContrat: lineSelectoreStore.contractIds,
  utilisateurConnexionId: authStore.idPerson,
});

/** Reports what customers see and do. Each record says who they were when the screen first showed. */
export function useTags(): Tags {
  const stores = useStores();
  const [tags] = useState(() => ({
    sendTags: createTagSender(stores, tagContextOf(stores)),
    constructPageVariant: objectToString,
  }));
  return tags;
}
