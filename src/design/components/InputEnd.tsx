import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { fieldStatus } from '../helpers/fieldStatus';
import type { InputStatus, InputType } from '../helpers/inputEnums';
import { IconName } from '../icons/iconNames';
import { t } from '../wording.fr';
import { FieldButton } from './FieldButton';
import { Icon } from './Icon';

interface InputEndProps {
  type?: InputType;
  status?: InputStatus;
  disabled?: boolean;
  text: string;
  /** The icon of a field that is neither a password nor a search. */
  icon?: string;
  /** Whether a password can be read. */
  readable: boolean;
  setReadable: (readable: boolean) => void;
  clear: () => void;
  onIconClick?: (event?: GestureResponderEvent) => void;
}

/** What stands at the end of a field: the eye of a password, the cross of a search, the icon of a status. */
export function InputEnd({ type, status, disabled, text, icon, onIconClick, ...props }: InputEndProps) {
  const { readable, setReadable, clear } = props;
  const color = fieldStatus(status) ?? (disabled ? 'DISABLED' : 'MAIN');

  if (type === 'password') {
    return (
      <FieldButton
        icon={readable ? IconName.EYE_SLASH : IconName.EYE}
        color={color}
        label={t(`design.field.${readable ? 'hidePassword' : 'showPassword'}`)}
        testID="password-id"
        onClick={() => {
          onIconClick?.();
          setReadable(!readable);
        }}
      />
    );
  }
  if (type === 'search') {
    if (status || !text) return null;
    return (
      <FieldButton
        icon={IconName.TIMES_CIRCLE}
        color={disabled ? 'DISABLED' : 'NEUTRAL'}
        label={t('design.field.clear')}
        testID="search-id"
        disabled={disabled}
        onClick={clear}
      />
    );
  }
  if (!icon) return null;
  if (onIconClick) {
    return (
      <FieldButton
        icon={icon}
        color={color}
        label={t('design.field.help')}
        testID="icon-status-id"
        onClick={onIconClick}
      />
    );
  }
  return (
    <View style={styles.sign}>
      <Icon name={icon} size="small" color={color} testId="icon-status-id" />
    </View>
  );
}

const styles = StyleSheet.create({ sign: { width: 44, alignItems: 'center' } });
