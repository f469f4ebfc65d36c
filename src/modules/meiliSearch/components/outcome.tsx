import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { SpacerSize, Text, TextLevels, TypographyAlign } from '@/design/app';
import { live } from '@/design/helpers/spoken';

import { useMeiliContext } from '../MeiliSearchProvider';
import { t } from '../wording.fr';

const texts = 'modules.meiliSearch';

export const NbResultsFound = observer(function NbResultsFound() {
  const { getMeiliSearchNbOfResultFound, answeredQuery } = useMeiliContext();
  const total = getMeiliSearchNbOfResultFound();
  if (total === 0) return null;
  const count = t(`${texts}.resultPage.${total === 1 ? 'oneResultFound' : 'nbResultFound'}`, {
    nb: String(total),
  });
  const text = answeredQuery && t(`${texts}.resultPage.resultFoundfor`, { value: answeredQuery });
  return (
    <View {...live}>
      <Text level={TextLevels.ONE}>{text ? `${count} ${text}` : count}</Text>
    </View>
  );
});

/** Stands where there are no hits: the search failed, is under way, or found nothing. */
export const NoResultsBoundary = observer(function NoResultsBoundary() {
  const { getMeiliSearchNbOfResultFound, hasFailed, loading, answeredQuery, filterQuery, search } =
    useMeiliContext();
  return (
    <LoadSwitch
      hasFailed={hasFailed}
      isLoading={loading || answeredQuery === undefined}
      isEmpty={getMeiliSearchNbOfResultFound() === 0}
      errorTitle={t(`${texts}.searchFailed`)}
      onRetry={search}
      empty={
        <View {...live} style={styles.none}>
          <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_CENTERED}>
            {t(`${texts}.${filterQuery.length > 0 ? 'noFilteredResult' : 'noResult'}`)}
          </Text>
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({ none: { marginVertical: SpacerSize.EIGHT } });
