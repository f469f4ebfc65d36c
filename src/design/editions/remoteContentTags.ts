import * as remoteContent from './remoteContent';
import { tagsOf } from './tags';

/** By tag name, all that content written by the operator can be drawn with. */
export const remoteContentTags = tagsOf(remoteContent);
