import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Text } from '@/design/app';
import type { InputProps } from '@/design/components/Input';
import { AppointmentState } from '@/modules/uberization';
import { navigate } from '@/navigation/navigate';

import { Field } from '../components/pieces';
import { useWhenSignedIn } from '../components/useWhenSignedIn';
import { Either, StateSelector } from './controls';
import { testVisit } from './samples';

type TypedKey = 'id' | 'lineNumber' | 'idRdv' | 'idExterne' | 'libelleOffre';

/** Opens the visit's screen with parameters of one's choice. */
export const ApiConfig = observer(function ApiConfig() {
  const { mockActivated } = useStores().uberizationStore;
  const whenSignedIn = useWhenSignedIn();
  const [visit, setVisit] = useState(testVisit);
  const change = (changed: Partial<typeof visit>) => setVisit((before) => ({ ...before, ...changed }));
  const isCompleted = visit.statut === AppointmentState.COMPLETED;

  const field = (caption: string, key: TypedKey, input: InputProps) =>
    !mockActivated && (
      <>
        <Text level="TWO">{caption}</Text>
        <Field
          {...input}
          aria-label={caption}
          value={visit[key]}
          onType={(text) => change({ [key]: text })}
        />
      </>
    );

  const permission = (caption: string, key: 'eligibiliteModificationRdv' | 'reviewable') => (
    <Either
      caption={caption}
      labels={['OK', 'NOK']}
      isFirst={visit[key]}
      onPress={() => change({ [key]: !visit[key] })}
    />
  );

  function open() {
    if (isCompleted && !visit.reviewable) navigate('UberizationAlreadyRatedScreen');
    else navigate('UberizationScreen', visit);
  }

  return (
    <>
      {field('Contract ID', 'id', { name: 'id' })}
      {field('Phone Number', 'lineNumber', {
        name: 'lineNumber',
        type: 'number',
        keyboardType: 'number-pad',
      })}
      {field('Appointment ID', 'idRdv', { name: 'idAppointement' })}
      <StateSelector state={visit.statut} onChoose={(statut) => change({ statut })} />
      {field('External ID (FYT)', 'idExterne', { name: 'externalId' })}
      {field('Offer Label', 'libelleOffre', { name: 'offerLabel' })}
      {permission('Allow to modify Appointement', 'eligibiliteModificationRdv')}
      {isCompleted && permission('Allow to rate appointement', 'reviewable')}
      <Button variant="CONVERSION" onClick={() => whenSignedIn(open)}>
        {"Let's Hack!"}
      </Button>
    </>
  );
});
