import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { Button, IconName, Section, SpacerSize } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useKeyboardOpen } from '@/screenHelpers/screen/useKeyboardOpen';
import { useTracking1713 } from '@/screenHelpers/tags/tagPlan';

import { ChildSection } from '../components/ChildSection';
import { RenameMyLineHeader } from '../components/RenameMyLineHeader';
import { RenameMyLineInput } from '../components/RenameMyLineInput';
import { handleNavigationFromParentScreen } from '../redirects';
import { renameLineServices } from '../renameLineServices';
import { useRenameMyLine } from '../useRenameMyLine';
import { t } from '../wording.fr';

interface FormProps {
  line: KnownContract;
  mayBeChildLine: boolean;
  parentScreen: string;
}

const text = (name: string) => t(`modules.customizeMyLines.renameMyLine.${name}`);

const RenameRequestError = ({ ending }: Pick<ReturnType<typeof useRenameMyLine>, 'ending'>) => (
  <SendingNotice
    testId="renameRequestError"
    iconName={IconName.INFOS_CIRCLE}
    sending={ending}
    refused={{
      title: text('renameStatus.error.title'),
      description: text('renameStatus.error.description'),
    }}
  />
);

const Form = observer(function Form({ line, mayBeChildLine, parentScreen }: FormProps) {
  const form = useRenameMyLine(line);
  const isKeyboardOpen = useKeyboardOpen();

  // The refusal stands with the buttons: below the form, a small phone would hide it.
  const footer = (
    <>
      <RenameRequestError ending={form.ending} />
      <Button
        testId="renameLineButtonValidation"
        variant="PRIMARY"
        {...sendingButton(form.saving, text('cta1'))}
        disabled={form.isSavingButtonDisabled || form.saving.isChecking}
        onClick={() => void form.handleChangeLineName(parentScreen)}
      />
      <Button
        testId="renameLineButtonCancel"
        variant="SECONDARY"
        disabled={form.saving.isBusy}
        onClick={() => handleNavigationFromParentScreen(parentScreen)}
      >
        {text('cta2')}
      </Button>
    </>
  );

  return (
    <Screen
      title={text('titleScreen')}
      backTestID="renameMyLineBack"
      background="white"
      padded={false}
      footer={!isKeyboardOpen && footer}
    >
      <RenameMyLineHeader item={line} />
      <Section style={styles.form}>
        {form.hasLostRecord && <ErrorNotification title={text('lostRecord')} onRetry={form.readRecord} />}
        <RenameMyLineInput
          lineName={form.newLineName}
          placeHolder={form.currentName || renameLineServices().getPlaceholder(line)}
          disabled={form.saving.isBusy}
          handleChangeName={form.handleChangeName}
        />
        {mayBeChildLine && (
          <ChildSection
            isChildLine={form.isChildLine}
            disabled={form.saving.isBusy}
            handleChildrenToggle={form.handleChildrenToggle}
          />
        )}
      </Section>
    </Screen>
  );
});

/** Names one line. When none is asked for, it is about the one on view, and says so in its header. */
export const RenameMyLineScreen = observer(function RenameMyLineScreen() {
  const { item, contractId, parentScreen = '' } = useRouteParams<'RenameMyLineScreen'>() ?? {};
  const { contracts, currentContractId } = useStores().lineSelectoreStore;
  const askedId = item?.id ?? contractId;
  const line = contracts?.find(({ id }) => id === (askedId ?? currentContractId));
  useTracking1713();

  if (!line) return <Screen title={text('titleScreen')} backTestID="renameMyLineBack" />;
  // A link may bring another line while the form is open.
  return (
    <Form
      key={line.id}
      line={line}
      mayBeChildLine={!!askedId && isMobile(line)}
      parentScreen={parentScreen}
    />
  );
});

const styles = StyleSheet.create({ form: { gap: SpacerSize.FOUR } });
