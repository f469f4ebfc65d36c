import { MessageLayout } from '@/components/layout/MessageLayout';
import { Button, Text } from '@/design/app';
import type { IconColor } from '@/design/app';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens, RootScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';

import { t } from './wording.fr';

/** What an error screen shows. A button without a text is not there. */
export interface ErrorRecord {
  iconColor?: IconColor;
  iconName?: string;
  title?: string;
  description?: string;
  firstFnButton?: () => void;
  firstFnText?: string;
  /** What the first button began is still going on. */
  isBusy?: boolean;
  secondFnButton?: () => void;
  secondFnText?: string;
}

/** The usual error. Whoever opens the route may only choose the icon and what the first button is called. */
const usualError = ({ iconColor, iconName, firstFnText }: ErrorRecord = {}): ErrorRecord => ({
  iconColor,
  iconName,
  title: t('common.genericError.title'),
  description: t('common.genericError.subtitle'),
  firstFnText: firstFnText || t('common.genericError.retry'),
  firstFnButton: goBack,
  secondFnText: t('common.genericError.backToHome'),
  secondFnButton: () => navigate(BottomTapScreens.HOME_SCREEN, {}),
});

/** The error screen of the whole application: a route of its own, or another screen's with what went wrong. */
export function GenericErrorScreen({ customError }: { customError?: ErrorRecord }) {
  const params = useRouteParams<'Error'>();
  const error = customError ?? usualError(params);
  const { firstFnButton, firstFnText, secondFnButton, secondFnText } = error;
  return (
    <MessageLayout
      iconName={error.iconName}
      iconColor={error.iconColor}
      title={error.title}
      titleLevel="FOUR"
      buttons={
        (firstFnText || secondFnText) && (
          <>
            {firstFnText && (
              <Button variant="PRIMARY" loading={error.isBusy} onClick={() => firstFnButton?.()}>
                {firstFnText}
              </Button>
            )}
            {secondFnText && (
              <Button variant="SECONDARY" onClick={() => secondFnButton?.()}>
                {secondFnText}
              </Button>
            )}
          </>
        )
      }
    >
      {!!error.description && (
        <Text level="TWO" typo="has-text-centered">
          {error.description}
        </Text>
      )}
    </MessageLayout>
  );
}

GenericErrorScreen.displayName = RootScreens.GENERIC_ERROR_SCREEN;
