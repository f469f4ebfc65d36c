/*
 * Builds a `Button` from a text and a handler and hands it to `CardBody`, which places it under
 * the title and text.
 */
import type { GestureResponderEvent } from 'react-native';

import { Button, type ButtonVariant } from './Button';
import { CardBody, type CardBodyProps } from './Card';

interface CardContentProps extends Omit<CardBodyProps, 'button' | 'classic'> {
  buttonText?: string;
  buttonClick?: (event: GestureResponderEvent) => void;
  buttonVariant?: ButtonVariant;
}

export function CardContent({ buttonText, buttonClick, buttonVariant, ...rest }: CardContentProps) {
  // A missing or empty text gives false, and `CardBody` then draws no button. Children replace the
  // button as well.
  const button = !!buttonText && (
    <Button variant={buttonVariant ?? 'CONVERSION'} onClick={buttonClick} testId="button-id">
      {buttonText}
    </Button>
  );
  return <CardBody button={button} {...rest} />;
}

CardContent.displayName = 'CardContent';
