export { AttachModal } from './attachLine/AttachModal';
export { BoxAttachLine } from './attachLine/BoxAttachLine';
export { TitleAttach } from './attachLine/TitleAttach';
export { LastInvoiceWidget } from './cockpit/LastInvoiceWidget';
export { ScreenName } from './routeNames';
