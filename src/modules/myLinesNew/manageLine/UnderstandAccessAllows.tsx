/*
 * Shows a modal with one card per user profile and sends a page tag when it opens. The profiles
 * table drives the cards: a profile's name is part of its wording keys, and its count tells how
 * many bullet texts to look up. The open state belongs to the caller and reaches both the tracking
 * and ExplanationModal.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { BulletList } from '@/components/layout/BulletList';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Box, BoxContent, Icon, IconName, SpacerSize, TesseraColor, Text, View } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

import { ExplanationModal } from './ExplanationModal';
import type { ModalState } from './ExplanationModal';
import { manageText } from './wording.fr';

interface Profile {
  name: string;
  /**
   * Must agree with the wording: a bullet added there stays unseen until this number is raised.
   */
  itemCount: number;
  hasFooter?: boolean;
}

const profiles: Profile[] = [
  { name: 'boxOwner', itemCount: 4, hasFooter: true },
  { name: 'boxExtended', itemCount: 6 },
  { name: 'boxLimited', itemCount: 2 },
];

const page = { page: 'Explications_profils_utilisateur', parcours: 'Profils_utilisateur', univers: 'Offre' };

const text = (name: string) => manageText(`modalAccessAllows.${name}`);

/**
 * Follows isOpen rather than the mount, because the component can be mounted while closed. Closing
 * and opening again sends the tag again.
 */
function useTracking451(isOpen: boolean): void {
  const { sendTags } = useTags();
  // Kept out of the effect's dependencies, so a new sendTags between two renders does not send the
  // tag a second time.
  const send = useEffectEvent(() => void sendTags(TagCoType.PAGE, page));
  useEffect(() => {
    if (isOpen) send();
  }, [isOpen]);
}

/**
 * Builds the bullet keys from the count: boxLimited with 2 reads boxLimited.item1 and
 * boxLimited.item2, one more than the array index each time. The footer key is looked up only for
 * a profile that declares one.
 */
function AccessAllowsTemplate({ name, itemCount, hasFooter }: Profile) {
  const footer = hasFooter && text(`${name}.descriptionFooter`);
  return (
    <Box flat backgroundColor={TesseraColor.NEUTRAL_FADE}>
      <BoxContent style={styles.content}>
        <View style={styles.row}>
          <Icon name={IconName.USER} />
          <Text level="ONE" typo="has-text-weight-semibold">
            {text(`${name}.title`)}
          </Text>
        </View>
        <Text level="TWO">{text(`${name}.descriptionHeader`)}</Text>
        <BulletList
          items={Array.from({ length: itemCount }, (_, index) => text(`${name}.item${index + 1}`))}
        />
        {!!footer && <Text level="TWO">{footer}</Text>}
      </BoxContent>
    </Box>
  );
}

/** Explains the three profiles that a line's user can have. */
export function UnderstandAccessAllows(state: ModalState) {
  useTracking451(state.isOpen);
  return (
    <ExplanationModal {...state} title={text('title')} closeLabel={text('ctaClose')}>
      {profiles.map((profile) => (
        <AccessAllowsTemplate key={profile.name} {...profile} />
      ))}
    </ExplanationModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: SpacerSize.TWO },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
});
