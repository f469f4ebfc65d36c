import { RefreshControl, type RefreshControlProps } from 'react-native';

export interface PullToRefreshProps extends RefreshControlProps {
  color: string;
}

/** Handed to a native scroll view as its `refreshControl`. */
export function PullToRefresh({ color, ...rest }: PullToRefreshProps) {
  return <RefreshControl colors={[color]} tintColor={color} {...rest} />;
}
