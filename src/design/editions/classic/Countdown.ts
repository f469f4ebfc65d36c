/*
 * Presets the shared countdown to be roomy and start empty.
 */
import { Countdown as Shared } from '../../components/Countdown';
import { preset } from '../../preset';

export const Countdown = preset(Shared, { roomy: true, startsEmpty: true });
