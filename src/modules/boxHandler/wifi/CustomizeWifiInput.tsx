import { StyleSheet, View } from 'react-native';

import {
  Alert,
  Icon,
  IconColor,
  IconName,
  IconSize,
  Input,
  Progress,
  SpacerSize,
  StatusState,
  Text,
} from '@/design/app';
import { live } from '@/design/helpers/spoken';

import { updateProgress, wifiKeyValidator } from '../updateProgress';
import type { WifiBand } from '../wifiBands';
import { isNameTooLong, roomForName } from './names';
import type { Access } from './saveWifi';
import { t } from './wording.fr';

const rulesTexts = 'modules.boxHandler.customizeWifiRules';

const shownRules = [
  ['LENGTH_18', 'length18'],
  ['DIGITS', 'digit'],
  ['UPPERCASE', 'upper'],
  ['LOWERCASE', 'lower'],
] as const;

export function RuleInfo({ description, validated }: { description: string; validated: boolean }) {
  return (
    <View style={styles.rule}>
      <Icon
        name={validated ? IconName.CHECK_CIRCLE : IconName.TIMES_CIRCLE}
        color={validated ? IconColor.SUCCESS : IconColor.ERROR}
        size={IconSize.SMALL}
        accessibilityLabel={t(`common.password.${validated ? 'met' : 'unmet'}`)}
      />
      <Text level="THREE" testId="ruleInfoDescription">
        {description}
      </Text>
    </View>
  );
}

/** What the security of Wi-Fi networks allows. No phone could join by a key with an accent. */
const possibleKey = /^[ -~]{8,63}$/;

const isCompleteAccess = ({ ssid, password }: Access): boolean => !!ssid.trim() && possibleKey.test(password);

/** Why the box would refuse this name and key, in words; empty if it wouldn't. */
export function problemOf(access: Access, bands: WifiBand[] = [], withSuffix = false): string {
  if (!isCompleteAccess(access)) return t('modules.boxHandler.customWifiRequirement');
  if (!isNameTooLong(access.ssid, bands, withSuffix)) return '';
  return t('modules.boxHandler.wifiNameTooLong', { count: String(roomForName(bands, withSuffix)) });
}

interface CustomizeWifiInputProps {
  access: Access;
  onType: (typed: Partial<Access>) => void;
  /** They are being saved. */
  isBusy: boolean;
  /** Why they can't be saved as they are. */
  problem: string;
  /** The box has not confirmed them. */
  hasFailed: boolean;
  /** Nor refused: they may be the network's by now. */
  isUnanswered: boolean;
  /** Some of the networks have them, and others refused. */
  isPartial: boolean;
}

/** A network's name and key, which is shown in clear on purpose, with the key's strength. */
export function CustomizeWifiInput({
  access: { ssid, password },
  onType,
  isBusy,
  problem,
  hasFailed,
  isUnanswered,
  isPartial,
}: CustomizeWifiInputProps) {
  const cause = isUnanswered ? 'customWifiUnanswered' : 'customWifiError';
  const { pourcent, color } = updateProgress(password);
  const { rulesValidated } = wifiKeyValidator.validate(password);
  return (
    <View style={styles.whole}>
      <Input
        testId="customWifiWifiName"
        autoCapitalize="none"
        autoCorrect={false}
        disabled={isBusy}
        placeholder={t('modules.boxHandler.wifiNamePlaceholder')}
        value={ssid}
        onChange={({ inputValue }) => onType({ ssid: inputValue })}
      />
      <Input
        testId="customWifiPswd"
        autoCapitalize="none"
        autoCorrect={false}
        disabled={isBusy}
        placeholder={t('modules.boxHandler.pswdPlaceholder')}
        value={password}
        onChange={({ inputValue }) => onType({ password: inputValue })}
      />
      <Progress value={pourcent} status={color} aria-label={t('common.password.strength')} />
      <View style={styles.rules}>
        {shownRules.map(([rule, text]) => (
          <RuleInfo
            key={rule}
            description={t(`${rulesTexts}.${text}`)}
            validated={rulesValidated[rule].validate}
          />
        ))}
      </View>
      {!!problem && (
        <View {...live}>
          <Text level="THREE">{problem}</Text>
        </View>
      )}
      <Alert
        display={hasFailed}
        status={StatusState.ERROR}
        title={t(`modules.boxHandler.${isPartial ? 'writeNews.wifi.partial' : 'writeError'}`)}
        description={t(`modules.boxHandler.${isPartial ? 'customWifiPartial' : cause}`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { gap: SpacerSize.FOUR },
  rules: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SpacerSize.TWO },
  rule: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
});
