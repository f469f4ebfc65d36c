import { preset } from '../../preset';
import { Otp } from './Otp';

/** Its cells are wider. */
export const WideOtp = preset(Otp, { cellWidth: 32 });
