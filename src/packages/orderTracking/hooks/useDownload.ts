/*
 * Gives a component a download action and its busy flag, both resting on one `Sending` that is
 * kept through its renders. The general hook is told how to find the links; the contract hook
 * passes it a query by order id. A failure ends in an error toast.
 */
import { useState } from 'react';

import { Sending } from '@/core/gateway/Sending';
import type { Maybe } from '@/core/types/Answered';
import { tracerOf, useKaleon } from '@/packages/kit';

import { withoutErrors } from '../documents/gateway';
import { getContractDocuments } from '../documents/payment';
import { usePlatform } from '../platform';
import { t } from '../wording.fr';
import { useToasts } from './useToasts';

type Links = Maybe<{ href?: Maybe<string> }[]>;

/** Asks for the links of a document at a press, and hands each to the host. For observers. */
export function useDownload(findLinks: () => Promise<Links>) {
  const { logger } = useKaleon();
  const { downloadFromUrl } = usePlatform();
  const { showError } = useToasts();
  const [sending] = useState(() => new Sending<boolean>(tracerOf(logger), 'downloadDocument'));

  async function download(): Promise<void> {
    await sending.send(async () => {
      // Entries with a missing or empty href vanish, as `flatMap` flattens their empty array away.
      const paths = (await findLinks())?.flatMap(({ href }) => href || []) ?? [];
      // One after the other: a download that rejects stops those after it.
      for (const path of paths) await downloadFromUrl(path);
      return paths.length > 0;
    });
    if (sending.hasFailed) showError(t('components.Error.download'));
  }
  return { download, isBusy: sending.isBusy };
}

/** The summary of the contract, to read before paying. */
export const useContractDocuments = (idCommande: string) =>
  useDownload(async () => {
    const { rechercherDocumentsPrecontractuels: found } = withoutErrors(
      await getContractDocuments({ idCommande }),
    );
    // `slice` keeps a list of at most one link, the shape `useDownload` expects.
    return found?.documents?.[0]?.recupererLienTelechargementUniversel?.downloadLink?.slice(0, 1);
  });
