import type * as SignedInRoutes from './signedInRoutes';

/** Runs the code of the signed-in screens. It arrives with this file, but takes a while when it first runs. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
export const runSignedInCode = () => require('./signedInRoutes') as typeof SignedInRoutes;
