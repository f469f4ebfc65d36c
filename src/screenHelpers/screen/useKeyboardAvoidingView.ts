import { useEffect } from 'react';

import { useStores } from '@/core/stores';

/** For screens that make room for the keyboard themselves. The last one that says so counts, also after it. */
export function useKeyboardAvoidingView(disable = true): void {
  const { configStore } = useStores();
  useEffect(() => configStore.setEnableKeyboardAvoidingView(!disable), [configStore, disable]);
}
