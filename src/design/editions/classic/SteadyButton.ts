import { preset } from '../../preset';
import { Button } from './Button';

/** Refuses presses while it is loading. */
export const SteadyButton = preset(Button, { pressWhileLoading: false });
