import { useStores } from '@/core/stores';
import type { TagCoStore } from '@/core/tags/TagCoStore';

/** `const { getTCUserId } = useTagCo()`: what web pages are told of the operator's tag manager. */
export const useTagCo = (): Pick<TagCoStore, 'getTCUserId'> => useStores().tagCoStore;
