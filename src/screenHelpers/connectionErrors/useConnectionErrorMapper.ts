import { useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';

import { useTags } from '../tags/useTags';
import { useWebView } from '../webPages/useWebView';
import { createConnectionErrorMapper } from './createConnectionErrorMapper';

/** The function that describes a failed sign-in to the customer. A screen gets the same one at each render. */
export function useConnectionErrorMapper() {
  const stores = useStores();
  const { retryConnection } = useAppFlow();
  const { sendTags } = useTags();
  const openWebPage = useWebView();
  const [mapper] = useState(() =>
    createConnectionErrorMapper({ stores, sendTags, openWebPage, retryConnection }),
  );
  return mapper;
}
