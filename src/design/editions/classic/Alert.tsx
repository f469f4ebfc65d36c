/*
 * Translates the alert states of this line for the shared alert: ERROR and DANGER share the status
 * ERROR and the rest become INFO, while colours and default icon are looked up by the state
 * itself.
 */
import { Alert as Shared, type AlertProps as SharedProps } from '../../components/Alert';
import { alertColors, getAlertIconName, type AlertState } from './alerts';

interface AlertProps extends Omit<SharedProps, 'status' | 'colors'> {
  alert?: AlertState;
  /** It is drawn only with this. */
  display?: boolean;
}

/**
 * An empty iconName also falls back to the state's icon.
 */
export function Alert({ alert, iconName, display = false, ...rest }: AlertProps) {
  return (
    <Shared
      {...rest}
      display={display}
      status={alert === 'ERROR' || alert === 'DANGER' ? 'ERROR' : 'INFO'}
      colors={alertColors(alert)}
      iconName={iconName || getAlertIconName(alert)}
    />
  );
}

Alert.displayName = 'Alert';
