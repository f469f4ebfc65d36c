import { HeaderBackWithoutTitle } from './HeaderBackWithoutTitle';
import { HeaderBackWithTitle } from './HeaderBackWithTitle';
import type { HeaderBackWithTitleProps } from './HeaderBackWithTitle';

interface HeaderBackProps extends HeaderBackWithTitleProps {
  /** There is a screen to go back to. */
  canGoBack: boolean;
  /** It stands at the top of a page, and bears its title; otherwise in the header of a stack. */
  displayTitle?: boolean;
}

/** Leads back from any screen that is not shown as a modal. */
export function HeaderBack({ canGoBack, displayTitle, testId, goBack, ...rest }: HeaderBackProps) {
  if (displayTitle) return <HeaderBackWithTitle testId={testId} goBack={goBack} {...rest} />;
  return canGoBack ? <HeaderBackWithoutTitle testId={testId} goBack={goBack} /> : null;
}
