/** What pushes need before there is any screen. It is loaded with the first of them. */
export { handleCampaignResponse, readCampaignLink } from './campaigns';
export { handleNotif } from './handleNotif';
export { handleNotifAction, handleNotifPress } from './handleNotifPress';
