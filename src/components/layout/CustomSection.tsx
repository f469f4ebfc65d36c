import type { ComponentProps } from 'react';

import { Section } from '@/design/app';

const paddings = {
  TOP: { paddingTop: 0 },
  BOTTOM: { paddingBottom: 0 },
  LEFT: { paddingLeft: 0 },
  RIGHT: { paddingRight: 0 },
  HORIZONTAL: { paddingHorizontal: 0 },
  VERTICAL: { paddingVertical: 0 },
};

interface CustomSectionProps extends Omit<ComponentProps<typeof Section>, 'paddingless'> {
  /** The sides without inner spacing. */
  paddingless?: readonly (keyof typeof paddings)[];
}

export function CustomSection({ paddingless = [], style, ...rest }: CustomSectionProps) {
  return <Section style={[paddingless.map((side) => paddings[side]), style]} {...rest} />;
}
