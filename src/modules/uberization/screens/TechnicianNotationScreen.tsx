import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { DATE_FULL_WORDER } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { Divider, Icon, IconName, SpacerSize, Text, Title } from '@/design/app';
import { useTraces } from '@/screenHelpers/tags/useTraces';

import { NotationForm } from '../components/rating/NotationForm';
import { TechnicianHeader } from '../components/rating/TechnicianHeader';
import { VisitBox, VisitHero } from '../components/VisitHero';
import { t } from '../wording.fr';

const texts = 'modules.uberization.notation';

export const TechnicianNotationScreen = observer(function TechnicianNotationScreen() {
  useTraces('TechnicianNotationScreen');
  const { uberizationStore: store } = useStores();
  const { appointment, data, isError, questions } = store;
  const name = appointment?.technicianName;

  useEffect(() => void store.fetchNotation(), [store]);

  return (
    <VisitHero>
      <VisitBox>
        <Title level="THREE" typo="has-text-centered">
          {t(`${texts}.title`)}
        </Title>
        {(isError || questions.hasFailed) && (
          <ErrorNotification
            title={t(`modules.uberization.errors.${isError ? 'vendor' : 'questions'}`)}
            onRetry={() => Promise.all([store.fetchInfo(), store.fetchNotation()])}
          />
        )}
        <TechnicianHeader title={name}>
          {!!name && <Text>{t(`${texts}.wasYourTechnician`)}</Text>}
        </TechnicianHeader>
        {appointment && (
          <View style={styles.row}>
            <Icon name={IconName.CALENDAR} />
            <View>
              <Text>{t(`${texts}.appointementDate`)}</Text>
              <Title level="FIVE">{formatDate(appointment.startDate, { format: DATE_FULL_WORDER })}</Title>
            </View>
          </View>
        )}
        <Divider />
        {!data?.isReviewed && (
          <View>
            <Title level="FIVE" typo="has-text-centered">
              {t(`${texts}.yourRating`)}
            </Title>
            <Text typo="has-text-centered">{t(`${texts}.ratingExplanations`)}</Text>
          </View>
        )}
        <NotationForm />
      </VisitBox>
    </VisitHero>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
});
