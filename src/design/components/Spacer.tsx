import { View, type ViewProps } from 'react-native';

export interface SpacerProps extends ViewProps {
  /** A member of `SpacerSize`, or any number of points. */
  size?: number;
  horizontal?: boolean;
}

export function Spacer({ size = 0, horizontal, ...rest }: SpacerProps) {
  return <View style={horizontal ? { width: size } : { height: size }} {...rest} />;
}

Spacer.displayName = 'Spacer';
