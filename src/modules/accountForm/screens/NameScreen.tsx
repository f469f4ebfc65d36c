/*
 * Shows the family name in a field that starts with the route's authentName, or empty without one,
 * and leaves the forms when the customer confirms. The text lives in this screen's state, and an
 * empty field keeps the button disabled.
 */
import { useState } from 'react';

import { Button, IconName, Input } from '@/design/app';
import { FormScreen, PwdForgottenHeader, useLeaveForms } from '@/modules/uniqueID';
import { useRouteParams } from '@/navigation/useRouteParams';

import { useFormTags } from '../hooks';
import { t } from '../wording.fr';

/** Has the customer confirm their family name, before the sign-in. */
export function NameScreen() {
  const { authentName = '', title } = useRouteParams<'ScreenName'>() ?? {};
  // The route's value only seeds the state: a later change of the parameter does not replace what
  // the customer has typed.
  const [name, setName] = useState(authentName);
  const leave = useLeaveForms();
  useFormTags('Demande_precision_champs_nom');

  // A name of spaces alone still enables the button, as only the empty string is falsy here.
  const footer = (
    <Button variant="PRIMARY" testId="btnConfirm" disabled={!name} onClick={leave}>
      {t('common.confirm')}
    </Button>
  );

  return (
    <FormScreen header="tab" title={title} footer={footer}>
      <PwdForgottenHeader
        iconName={IconName.CLIPBOARD_CHECKLIST}
        title={t('modules.accountForm.name.validateName')}
        testIds={['validateName']}
      />
      <Input
        testId="myFamilyName"
        autoComplete="family-name"
        placeholder={t('modules.accountForm.name.myFamilyName')}
        value={name}
        onChange={({ inputValue }) => setName(inputValue)}
      />
    </FormScreen>
  );
}
