/*
 * Offers two further ways on from the plan-change screen: a box that leads to a renewal with a
 * phone, and a button that unfolds the plans of the other families. The offer store supplies the
 * eligibility and the families, while the unfolded state is local. A plan picked here goes to the
 * caller through onSelect.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  Button,
  Divider,
  Icon,
  IconName,
  SpacerSize,
  Text,
  Title,
} from '@/design/editions/offerChange';
import { useTags, useWindowDimensions } from '@/packages/kit';
import { externalUrls, openExternalUrls } from '@/packages/shared-helpers';

import { useStore } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { Grid, Stack, Strong } from '../layout';
import { MobileOfferProposedItem } from './MobileOfferProposedItem';

const texts = 'screens.ChangeMyOfferScreen.components.offers';

/**
 * The whole box is the link. The last text is only styled as one and has no handler, so a press
 * anywhere does the same thing.
 */
function EligibleForRenewal({ contractId }: { contractId: string }) {
  const { is } = useWindowDimensions();
  return (
    <Box
      role="link"
      chevron={false}
      onClick={() => void openExternalUrls(externalUrls.EligibleForRenewal(contractId))}
    >
      <BoxContent style={styles.renewal}>
        <Icon name={IconName.MOBILE} color="TERTIARY" size={is.mobile ? 'medium' : 'large'} />
        <Stack gap={SpacerSize.SMALLER} style={styles.words}>
          <Strong level="ONE">{t(`${texts}.offers-with-mobile-title`)}</Strong>
          <Text>{t(`${texts}.description`)}</Text>
          <Text link>{t(`${texts}.offers-with-mobile`)}</Text>
        </Stack>
      </BoxContent>
    </Box>
  );
}

/** The way to a new phone, and the plans of the other families. */
export const ShowMoreOffers = observer(function ShowMoreOffers({
  onSelect,
}: {
  onSelect: (offer: OfferProposedStore) => unknown;
}) {
  // The two parts are independent: the renewal box depends on eligibility alone, and the button
  // needs at least one family.
  const { contractId, isEligibleForRenewal, listOfOfferProposedByFamily: families } = useStore('offerStore');
  const { is } = useWindowDimensions();
  // Nothing here sets it back to false, so the list stays open until the component is unmounted.
  // The button goes away once it is pressed.
  const [isExpanded, setExpanded] = useState(false);
  const label = t(`${texts}.show-more`);
  // The tag carries the button's wording with each space replaced, so "a b c" is sent as "a_b_c".
  // Changing the wording changes the tag too.
  const nomClic = label.replaceAll(' ', '_');
  // The tag is tied to the unfolded state passed beside it, not sent from the button's handler.
  useTags(
    { event: 'click', actionClic: 'Clic_affichage', categorieClic: 'Liste_choix_forfaits', nomClic },
    isExpanded,
  );

  // On mobile the grid has one column, so each card counts as alone and reserves no room for a
  // band or sticker. With three columns the cards keep that room and line up. None is marked as
  // the main one here.
  return (
    <>
      {isEligibleForRenewal && <EligibleForRenewal contractId={contractId} />}
      {!isExpanded && families.length > 0 && (
        <Button variant="SECONDARY" onClick={() => setExpanded(true)}>
          {label}
        </Button>
      )}
      {isExpanded && <Divider />}
      {isExpanded &&
        families.map(({ id, family, offers }) => (
          <Stack key={id} gap={SpacerSize.MEDIUM}>
            <Title level="TWO">{family}</Title>
            <Grid columns={is.mobile ? 1 : 3}>
              {offers.map((offer) => (
                <MobileOfferProposedItem
                  key={offer.id}
                  offer={offer}
                  isAlone={is.mobile}
                  onSelect={onSelect}
                />
              ))}
            </Grid>
          </Stack>
        ))}
    </>
  );
});

/**
 * The words take the width that the icon leaves.
 */
const styles = StyleSheet.create({
  renewal: { flexDirection: 'row', gap: SpacerSize.MEDIUM },
  words: { flex: 1 },
});
