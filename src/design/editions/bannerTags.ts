import * as app from '../app';
import { tagsOf } from './tags';

/** By tag name, all that personalised banners can be drawn with. */
export const bannerTags = tagsOf(app, ['Badge', 'Modal', 'Tabs', 'ToasterAlertProvider']);
