/*
 * Draws a row on a background picture, with its texts inverted and its action as a button instead
 * of a link. `ManageAndSetupRow` chooses this form for `isHero` content and passes in the action
 * and the divider, so nothing here knows where the press leads. Title, text, notice and footer
 * each appear only if the content calls for them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  Alert,
  Box,
  BoxContent,
  BoxFooter,
  Button,
  IconName,
  SpacerSize,
  StatusState,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';

import { cardStyles } from './cardStyles';
import type { ManageAndSetupContent } from './ManageAndSetupContent';

/**
 * The path must stay a literal, because the React Native bundler resolves `require` at build time.
 */
const picture = require('@/assets/insurance/insurance.webp') as ImageSource;

interface ManageAndSetupHeroProps {
  content: ManageAndSetupContent;
  onClick: () => void;
  /**
   * False on the last row; if there is no action either, the footer is left out altogether.
   */
  divider: ReactNode;
}

/** A row that stands out: on a picture, with a button. */
export const ManageAndSetupHero = ({ content, onClick, divider }: ManageAndSetupHeroProps) => (
  <Box backgroundSrc={picture} style={styles.box}>
    <BoxContent style={cardStyles.spread}>
      {!!content.title && (
        <Title inverted level={TitleLevels.FOUR}>
          {content.title}
        </Title>
      )}
      {!!content.content && (
        <Text inverted level={TextLevels.TWO}>
          {content.content}
        </Text>
      )}
      {content.infoHolder && (
        <Alert iconName={IconName.INFOS_CIRCLE} status={StatusState.INFO} title={content.infoLabel} />
      )}
    </BoxContent>
    {(content.actionDisplay || divider) && (
      <BoxFooter style={[cardStyles.spread, styles.footer]}>
        {content.actionDisplay && (
          <Button variant="SECONDARY" onClick={onClick}>
            {content.actionLabel}
          </Button>
        )}
        {divider}
      </BoxFooter>
    )}
  </Box>
);

/**
 * `overflow` clips what would go past the edges of the box.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // In line with the texts above it.
  footer: { padding: SpacerSize.FOUR, paddingTop: 0 },
});
