/*
 * Lays out a step of the first launch: a picture, a title, checked reasons, optional texts and a
 * link, above a fixed footer of buttons. OnboardingTemplate keeps what it draws itself and passes
 * the remaining props to OnBoardingButton, which decides whether the step can be skipped. The page
 * parameters made by pageOf go with the click tag of a skipped step.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { Button, IconName, Image, Link, List, ListItem, SpacerSize, Text, Title } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

type PageParams = Record<'page' | 'pageCategorie' | 'parcours' | 'univers', string>;

/**
 * Only the page and, if need be, the univers vary between steps; the other two values group them
 * all under the onboarding.
 */
export const pageOf = (page: string, univers = 'Accueil'): PageParams => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Onboarding',
  univers,
});

interface ButtonsProps {
  buttonFnText: string;
  buttonFn: () => void;
  /**
   * The skip button needs both this text and buttonPass. With only one of them it isn't drawn.
   */
  buttonPassText?: string;
  buttonPass?: () => void;
  pageParams: PageParams;
  /** Of the button that skips the step or, without one, of the main button. */
  testId: string;
}

function OnBoardingButton({
  buttonFn,
  buttonFnText,
  buttonPass,
  buttonPassText,
  pageParams,
  testId,
}: ButtonsProps) {
  const tagClick = useClickTag(pageParams);
  // Also decides who carries testId: the skip button when there is one, otherwise the main button,
  // so the id is never on both.
  const canSkip = !!buttonPassText && !!buttonPass;

  // The step's own action runs before the tag is sent. The main button sends no tag from here.
  function skip() {
    buttonPass?.();
    tagClick({ categorieclic: 'Onboarding', nomclic: `Passer_letape_${pageParams.page}` });
  }

  return (
    <>
      <Button variant="PRIMARY" testId={canSkip ? undefined : testId} onClick={() => buttonFn()}>
        {buttonFnText}
      </Button>
      {canSkip && (
        <Button variant="SECONDARY" testId={testId} onClick={skip}>
          {buttonPassText}
        </Button>
      )}
    </>
  );
}

interface OnboardingTemplateProps extends ButtonsProps {
  backgroundSrc: ImageSource;
  title: string;
  items: { id: string; label: string }[];
  description?: string;
  subDescription?: string;
  link?: { label: string; onClick: () => void };
}

/** On a short phone the picture gives way, so that the step's reasons are read before its buttons. */
function usePictureHeight(): number {
  // The height kept for the texts and buttons. A window 640 high leaves 640 - 440 = 200 for the
  // picture; one of 800 would leave 360, cut to 279; one of 500 would leave 60, raised to 110.
  const roomForTheRest = 440;
  return Math.min(279, Math.max(110, useWindowDimensions().height - roomForTheRest));
}

/** The page of a step: its buttons stay in view while its content scrolls. */
export function OnboardingTemplate(props: OnboardingTemplateProps) {
  // Whatever isn't named here lands in buttons, so a new prop of the template must be named too,
  // or it goes on to the footer.
  const { backgroundSrc, title, items, description, subDescription, link, ...buttons } = props;
  const pictureHeight = usePictureHeight();
  return (
    <Screen header="none" background="white" padded={false} footer={<OnBoardingButton {...buttons} />}>
      <Image src={backgroundSrc} width="100%" height={pictureHeight} resizeMode="contain" />
      <View style={styles.section}>
        <Title level="TWO">{title}</Title>
        <List>
          {items.map(({ id, label }) => (
            <ListItem key={id} iconName={IconName.CHECK} status="SUCCESS">
              {label}
            </ListItem>
          ))}
        </List>
        {!!description && <Text level="ONE">{description}</Text>}
        {!!subDescription && <Text level="THREE">{subDescription}</Text>}
        {link && <Link onClick={() => link.onClick()}>{link.label}</Link>}
      </View>
    </Screen>
  );
}

/**
 * The screen is unpadded so that the picture can take the full width; the section therefore brings
 * its own side margins.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: pageMargin, paddingVertical: SpacerSize.THREE, gap: SpacerSize.THREE },
});
