import type { Loader } from '@/core/gateway/Loader';
import { getPersonData } from '@/modules/homeScreen';

/** What fills the stores after a sign-in, in this order, two at a time. A feature adds its loader in its place. */
export const loaders: Loader[] = [getPersonData];
