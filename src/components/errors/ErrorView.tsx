import { MessageLayout } from '@/components/layout/MessageLayout';
import { Button, Text } from '@/design/app';
import type { IconColor } from '@/design/app';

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

/** The general error view, which fills a screen. */
export function ErrorView(error: ErrorRecord) {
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
