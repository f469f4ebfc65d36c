export { VideoElement as VideoPlayer } from './VideoElement';
