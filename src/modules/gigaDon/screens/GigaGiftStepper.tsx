import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { useSendAgain } from '@/components/sendings/useSendAgain';
import { Screen } from '@/components/screen/Screen';
import type { Association } from '@/core/config/featureSections';
import { useStores } from '@/core/stores';
import { removeAccentDiacritic, replaceSpacesByUnderscore } from '@/core/utils/texts';
import { Button, IconName, RadioTile, Step, Stepper, Title } from '@/design/app';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { getAssociationLibelle } from '../associations';
import {
  AssociationDetailsModal,
  GigaGiftAssociationStepper,
} from '../components/GigaGiftAssociationStepper';
import { AlertMyLinesStepper, GigaGiftMyLinesStepper } from '../components/GigaGiftMyLinesStepper';
import { createContractsOfDonGiga, defaultDuration, filterDurations } from '../rules';
import { giftPage, variantOf } from '../tags';
import { textOfAgain, useDonGigaMutation } from '../useDonGigaMutation';
import { t } from '../wording.fr';

const texts = 'modules.gigaDon.gigaGiftStepper.gigaGiftTemplate';

const association = { wording: 'one', page: 'Don_giga_choix_association' };
const lines = { wording: 'two', page: 'Don_giga_choix_ligne' };
const duration = { wording: 'three', page: 'Don_giga_choix_duree' };

interface DurationProps {
  maximum: number;
  months: number;
  onSelect: (months: number) => void;
}

const GigaGiftDurationStepper = ({ maximum, months, onSelect }: DurationProps) =>
  filterDurations(maximum).map(({ id, value, wording }) => (
    <RadioTile
      key={id}
      horizontal
      label={t(`${texts}.gigaGiftDuration.radioTitle${wording}`)}
      description={t(`${texts}.gigaGiftDuration.radioDescription${wording}`)}
      checked={value === months}
      onChange={() => onSelect(value)}
    />
  ));

/** Association, lines and, where there is a choice, duration. Then the gift is sent. */
export const GigaGiftStepper = observer(function GigaGiftStepper() {
  const { hasVolumeToDistribute, maximalDuration, sending, selectedLinesEligibleList } =
    useStores().gigaDonStore;
  const submit = useDonGigaMutation();
  const [place, setPlace] = useState(0);
  const [idAssociation, setAssociation] = useState('');
  const [months, setMonths] = useState(defaultDuration(maximalDuration));
  const [details, setDetails] = useState<{ association?: Association; isOpen: boolean }>({ isOpen: false });

  const scrollView = useScrollTop([place]);

  const steps = maximalDuration > 1 ? [association, lines, duration] : [association, lines];
  const step = steps[place] ?? lines;
  const isLast = step === steps.at(-1);
  const canGoOn = step === association ? !!idAssociation : selectedLinesEligibleList.length > 0;

  const label = replaceSpacesByUnderscore(removeAccentDiacritic(getAssociationLibelle(idAssociation)));
  const tag = {
    pageVariante: variantOf(hasVolumeToDistribute),
    variablesSpecifiques: step === lines ? label : '',
  };
  usePageTag({ ...giftPage(step.page), ...tag }, 'focus', [step]);

  function handleConfirmation() {
    const terms = { idAssociation, months, registrationDate: new Date() };
    void submit({ contrats: createContractsOfDonGiga(selectedLinesEligibleList, terms) });
  }

  const confirmation = t(`${texts}.cta3`);
  const { press, question } = useSendAgain(sending, confirmation, handleConfirmation, textOfAgain);

  const goBack = () => setPlace(place - 1);
  const closeDetails = () => setDetails({ ...details, isOpen: false });

  function chooseFromDetails(id: string) {
    setAssociation(id);
    setPlace(steps.indexOf(lines));
    closeDetails();
  }

  const footer = (
    <>
      <Button
        variant="PRIMARY"
        {...sendingButton(sending, isLast ? confirmation : t(`${texts}.cta1`))}
        disabled={!canGoOn || sending.isChecking}
        onClick={isLast ? press : () => setPlace(place + 1)}
      />
      {place > 0 && (
        <Button variant="SECONDARY" iconName={IconName.ARROW_LEFT} disabled={sending.isBusy} onClick={goBack}>
          {t(`${texts}.cta2`)}
        </Button>
      )}
      {question}
    </>
  );
  return (
    <Screen
      background="white"
      title={t('modules.gigaDon.gigaGiftStepper.title')}
      onBack={place > 0 && !sending.isBusy ? goBack : undefined}
      scroll={{ ref: scrollView }}
      footer={footer}
    >
      <Stepper>
        {steps.map(({ wording }, index) => (
          <Step
            key={wording}
            wide
            label={t(`${texts}.stepTitle.${wording}`)}
            active={index === place}
            current={index === place}
            done={index < place}
          />
        ))}
      </Stepper>
      {step === lines && <AlertMyLinesStepper />}
      <Title level="FOUR">{t(`${texts}.screenTitle.${step.wording}`)}</Title>
      {step === association && (
        <GigaGiftAssociationStepper
          selectedId={idAssociation}
          onSelect={setAssociation}
          onDetails={(shown) => setDetails({ association: shown, isOpen: true })}
        />
      )}
      {step === lines && <GigaGiftMyLinesStepper />}
      {step === duration && (
        <GigaGiftDurationStepper maximum={maximalDuration} months={months} onSelect={setMonths} />
      )}
      <AssociationDetailsModal
        association={details.association}
        isOpenModal={details.isOpen}
        onChoose={chooseFromDetails}
        onClose={closeDetails}
      />
    </Screen>
  );
});
