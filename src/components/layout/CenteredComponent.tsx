import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, ButtonVariant, ScrollView, SpacerSize, TesseraColor, View } from '@/design/app';

import { CustomSection } from './CustomSection';
import { SafeAreaViewCustom } from './SafeAreaViewCustom';

interface CenteredComponentProps {
  children: ReactNode;
  onClick?: () => void;
  buttonTitle?: string;
  backgroundColor?: TesseraColor;
  disabledButton?: boolean;
  shouldDisplayButton?: boolean;
  buttonVariant?: ButtonVariant;
  id?: string;
}

/** What a screen has to say, in its middle, and at its foot the button that goes on. */
export function CenteredComponent({
  children,
  onClick,
  buttonTitle,
  backgroundColor = TesseraColor.NEUTRAL_FADE,
  disabledButton,
  shouldDisplayButton = false,
  buttonVariant = ButtonVariant.PRIMARY,
  id,
}: CenteredComponentProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View flexable backgroundColor={backgroundColor} id={id}>
      <SafeAreaViewCustom fullScreen>
        <ScrollView centerContent>
          <CustomSection backgroundColor={backgroundColor}>{children}</CustomSection>
        </ScrollView>
        {shouldDisplayButton && (
          // A phone without an inset would have the button touch its edge.
          <CustomSection
            backgroundColor={backgroundColor}
            style={{ paddingBottom: Math.max(bottom, SpacerSize.FOUR) }}
          >
            <Button variant={buttonVariant} disabled={disabledButton} onClick={() => onClick?.()}>
              {buttonTitle}
            </Button>
          </CustomSection>
        )}
      </SafeAreaViewCustom>
    </View>
  );
}
