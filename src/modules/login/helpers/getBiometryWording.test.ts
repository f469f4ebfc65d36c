import { BiometryStatePerm, biometryMode } from '@/core/enums';
import { updateI18n } from '@/core/wording/dictionary';
import { IconName } from '@/design/app';
import { phone } from '@/testing/phone';

import { getBiometryWording } from './getBiometryWording';

const { ACCEPTED, REQUESTABLE, REFUSED, NOT_REGISTERED, UNAVAILABLE } = BiometryStatePerm;
const { FACEID, TOUCHID, NONE } = biometryMode;

function ask(type: biometryMode | null, permission: BiometryStatePerm) {
  const answers: unknown[] = [];
  getBiometryWording(type, permission, {
    onSuccess: (wording) => answers.push(wording),
    onFailed: () => answers.push('failed'),
  });
  return answers;
}

// Without these texts nobody could finish a first sign-in.
test.each([
  ['android', FACEID, ACCEPTED, 'la reconnaissance faciale', 'FaceID', IconName.FACEID],
  ['android', TOUCHID, ACCEPTED, "l'empreinte digitale", 'TouchID', IconName.FINGERPRINT],
  ['ios', FACEID, REQUESTABLE, 'Face ID', 'FaceID', IconName.FACEID],
  ['ios', TOUCHID, ACCEPTED, 'Touch ID', 'TouchID', IconName.FINGERPRINT],
])('%s names %s', (os, type, permission, bioString, bioTAG, iconName) => {
  phone.play({ os });
  expect(ask(type, permission)).toEqual([{ bioString, bioTAG, iconName }]);
});

test.each([
  [null, ACCEPTED],
  [NONE, ACCEPTED],
  [FACEID, REFUSED],
  [TOUCHID, NOT_REGISTERED],
  [TOUCHID, UNAVAILABLE],
])('%s with permission %s can protect nothing', (type, permission) => {
  expect(ask(type, permission)).toEqual(['failed']);
});

test('an emptied text answers nothing', () => {
  updateI18n({ fr: { modules: { login: { biometry: { android: { touchId: '' } } } } } });
  expect(ask(TOUCHID, ACCEPTED)).toEqual([]);
});
