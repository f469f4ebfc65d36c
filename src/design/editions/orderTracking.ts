/** For the tracking of orders. */
export * from './classic';
export { has, hashClass, is, useTesseraContext } from '../names';
