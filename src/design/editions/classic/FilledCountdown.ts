import { preset } from '../../preset';
import { Countdown } from './Countdown';

/** Shows the time left from the start. */
export const FilledCountdown = preset(Countdown, { startsEmpty: false });
