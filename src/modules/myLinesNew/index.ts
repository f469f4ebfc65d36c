export { AttachModal } from './attachLine/AttachModal';
export { BoxAttachLine } from './attachLine/BoxAttachLine';
export { TitleAttach } from './attachLine/TitleAttach';
export { ScreenName } from './routeNames';
