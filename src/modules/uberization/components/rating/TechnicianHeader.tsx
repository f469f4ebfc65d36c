/*
 * Draws a row with the technician's photo, their note and a title with further content below it.
 * Photo and note come from the store's appointment, title and content from the caller. While the
 * store is loading, skeletons stand in for note and title.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import { useStores } from '@/core/stores';
import { Icon, IconName, IconSize, SpacerSize, Tag, TagVariant, TesseraColor, Title } from '@/design/app';

import { t } from '../../wording.fr';

/**
 * Also sets the corners: half of 60 gives a radius of 30, which makes the square photo a circle.
 */
const photoSize = 60;

/** The technician's photo and note, beside a title. */
export const TechnicianHeader = observer(function TechnicianHeader(props: {
  /**
   * An empty title counts as a missing one, and the general wording takes its place.
   */
  title?: string;
  children: ReactNode;
}) {
  const { appointment, isLoading } = useStores().uberizationStore;
  // A text, shown with a decimal comma: '4.5' becomes '4,5'. Without a note, no tag is drawn once
  // loading is over.
  const note = appointment?.technicianRate;
  return (
    <View style={styles.row}>
      <RemoteImage
        src={appointment?.technicianPhoto}
        width={photoSize}
        height={photoSize}
        style={styles.photo}
        fallback={
          <Icon
            name={IconName.ADVISOR}
            size={IconSize.MEDIUM}
            circled
            backgroundColor={TesseraColor.BACKGROUND}
          />
        }
      />
      {isLoading && <Title skeleton>0.0</Title>}
      {!isLoading && !!note && (
        <View>
          <Tag
            variant={TagVariant.INFO}
            label={t('modules.uberization.onTheWay.assistantNote', { note: note.replace('.', ',') })}
          />
        </View>
      )}
      <View style={styles.words}>
        <Title level="TWO" skeleton={isLoading}>
          {props.title || t('modules.uberization.late.unnamed')}
        </Title>
        {props.children}
      </View>
    </View>
  );
});

/**
 * `words` takes the width that photo and note leave, so a long title wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  photo: { borderRadius: photoSize / 2 },
  words: { flex: 1 },
});
