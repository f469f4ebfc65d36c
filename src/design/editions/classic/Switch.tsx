/*
 * Draws an on/off control over the shared switch. The track's colours come from `disabled` and
 * `alert`, the position from `checked`, which `readonly` freezes.
 */
import { useId } from 'react';

import { Switch as Shared, type SwitchProps as SharedProps } from '../../components/Switch';
import { useFrozen } from '../../helpers/useFrozen';
import { getColorStyle } from '../../theme';
import { getAlertStyle, type AlertState } from './alerts';

interface SwitchProps extends Pick<
  SharedProps,
  'id' | 'name' | 'checked' | 'disabled' | 'onChange' | 'accessibilityLabel'
> {
  /** The colour of the track while it is on. */
  alert?: AlertState;
  /** Keeps its position whatever `checked` becomes; presses are still reported. */
  readonly?: boolean;
}

export function Switch({ id, name, checked, alert, disabled, readonly, ...props }: SwitchProps) {
  // Stands in for a missing `id`. With the name "news" and the id "a" the native id is "news_a";
  // without a name it is the id alone.
  const ownId = useId();
  // A disabled switch uses this grey for both positions, so its alert colour does not show.
  const grey = getColorStyle(disabled ? 'GREY' : 'GREY_DARK');
  return (
    <Shared
      nativeID={[name, id ?? ownId].filter(Boolean).join('_')}
      checked={!!useFrozen(checked, readonly)}
      trackColor={{ false: grey, true: disabled ? grey : getAlertStyle(alert) || getColorStyle('SECONDARY') }}
      name={name}
      disabled={disabled}
      onChange={props.onChange}
      accessibilityLabel={props.accessibilityLabel}
    />
  );
}

Switch.displayName = 'Switch';
