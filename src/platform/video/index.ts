export { LatePlayer as VideoPlayer } from './LatePlayer';
