import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Logo } from '@/components/Logo';
import { isPhoneNumber } from '@/core/utils/phoneNumbers';
import { isEmail, removeAccentDiacritic, removeSpaces } from '@/core/utils/texts';
import { Button, IconName, Input, Link, nerioBackground } from '@/design/app';
import { FormScreen, genericError, isNameValid, PwdForgottenHeader, Warning } from '@/modules/uniqueID';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { IdentificationIM } from '../components/IdentificationIM';
import { useFormTags } from '../hooks';
import { IdentificationError, useIdentification } from '../useIdentification';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.accountForm.identification.${name}`);

const welcome = () => ({
  backgroundSrc: nerioBackground,
  backgroundHeight: 240,
  children: (
    <View style={styles.logo}>
      <Logo size={80} />
    </View>
  ),
});

export function Identification() {
  const { title, isAccountCreation } = useRouteParams<'Identification'>() ?? {};
  const { page, tagError } = useFormTags('Identification');
  const openPage = useWebView();
  const [id, setId] = useState('');
  const [authentName, setAuthentName] = useState('');
  const { error, isLoading, validateData, clearError } = useIdentification(() =>
    tagError('Cas_erreur_Identification_erreur'),
  );

  const hasError = error !== IdentificationError.NONE;
  const hasFailed = error === IdentificationError.FAILED;
  const canSubmit = !!id && !!authentName && (!hasError || hasFailed) && !isLoading;
  const looksValid = (isPhoneNumber(id) || isEmail(id)) && isNameValid(authentName);
  // Without a sign of its own, each field would repeat the one at its start.
  const look =
    hasError && !looksValid ? ({ status: 'error', iconNameEnd: IconName.EXCLAMATION_CIRCLE } as const) : {};
  const heading = isAccountCreation
    ? 'modules.uniqueID.identification'
    : 'modules.accountForm.identification';

  const submit = () => void (canSubmit && validateData(id, authentName));
  const handleGoToAssistance = () =>
    void openPage({ params: { uriKey: 'findId', title: t('modules.connection.findID') }, pageParams: page });

  function onChangeId(typed: string) {
    clearError();
    setId(removeSpaces(typed));
  }

  function onChangeName(typed: string) {
    clearError();
    setAuthentName(removeAccentDiacritic(typed));
  }

  const footer = (
    <Button variant="PRIMARY" testId="btnConfirm" disabled={!canSubmit} loading={isLoading} onClick={submit}>
      {isAccountCreation ? text('button') : t('modules.accountForm.newPwd.validate')}
    </Button>
  );

  return (
    <FormScreen
      title={title}
      backTestID="identification"
      hero={isAccountCreation ? welcome() : undefined}
      footer={footer}
    >
      <PwdForgottenHeader
        iconName={isAccountCreation ? undefined : IconName.SHIELD}
        title={t(`${heading}.title`)}
        subTitle={t(`${heading}.subtitle`)}
        testIds={['pwdForgottenHeaderTitle', 'identificationSubtitle']}
      >
        {hasFailed && <Warning title={genericError()} />}
        {hasError && !hasFailed && (
          <Warning
            title={text(error === IdentificationError.ORDER_PROCESSING ? 'orderProcessing' : 'notification')}
            onClick={handleGoToAssistance}
          />
        )}
        <Input
          testId="identificationInputID"
          keyboardType="email-address"
          autoCompleteType="username"
          textContentType="username"
          iconNameLeft={IconName.USER}
          placeholder={text('placeholderId')}
          {...look}
          value={id}
          onChange={({ inputValue }) => onChangeId(inputValue)}
          onIconClick={handleGoToAssistance}
        />
        <Link testId="identificationLink" onClick={handleGoToAssistance}>
          {text('link')}
        </Link>
        <Input
          testId="identificationInputName"
          autoCapitalize="characters"
          autoComplete="family-name"
          textContentType="familyName"
          iconNameLeft={IconName.PENCIL}
          placeholder={text('placeholderName')}
          {...look}
          value={authentName}
          onChange={({ inputValue }) => onChangeName(inputValue)}
          onSubmit={submit}
        />
        {hasError && <IdentificationIM isAccountCreation={isAccountCreation} />}
      </PwdForgottenHeader>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ logo: { alignItems: 'center' } });
