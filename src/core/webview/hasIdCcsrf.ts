import { getURI } from '@/core/config/environments';
import { cookies } from '@/platform/cookies';

/** Calls back when the web view is signed in on the help site, which then keeps a cookie of its own. */
export const hasIdCcsrf = (callback: () => void): void => {
  cookies.read(getURI('UNAUTHENTICATED_ASSISTANCE')).then(
    (values) => {
      if (Object.hasOwn(values, 'idccsrf')) callback();
    },
    // Without an answer, the next page of the help site signs in once more.
    () => {},
  );
};
