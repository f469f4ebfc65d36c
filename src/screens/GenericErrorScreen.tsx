import { ErrorView } from '@/components/errors/ErrorView';
import type { ErrorRecord } from '@/components/errors/ErrorView';
import { t } from '@/core/wording/t';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens, RootScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';

export type { ErrorRecord };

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
  return <ErrorView {...(customError ?? usualError(params))} />;
}

GenericErrorScreen.displayName = RootScreens.GENERIC_ERROR_SCREEN;
