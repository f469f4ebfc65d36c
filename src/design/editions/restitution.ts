/** For the return of equipment. */
export * from './classic';
export { EagerAutoComplete as AutoComplete } from './classic/EagerAutoComplete';
