/*
 * Fills the shared card body, in its classic form, with a button built from three plain
 * properties.
 */
import type { GestureResponderEvent } from 'react-native';

import { CardBody, type CardBodyProps } from '../../components/Card';
import { Button, type ButtonColor } from './Button';

interface CardContentProps extends Omit<CardBodyProps, 'button' | 'classic'> {
  buttonText?: string;
  buttonClick?: (event: GestureResponderEvent) => void;
  buttonVariant?: ButtonColor;
}

export function CardContent({ buttonText, buttonClick, buttonVariant, ...rest }: CardContentProps) {
  // An empty or absent `buttonText` gives `false`, so no button is made, even where `buttonClick`
  // is set.
  const button = !!buttonText && (
    <Button variant={buttonVariant} onClick={buttonClick} testId="button-id">
      {buttonText}
    </Button>
  );
  return <CardBody classic button={button} {...rest} />;
}

CardContent.displayName = 'CardContent';
