/** For the return of equipment. */
export * from './classic';
