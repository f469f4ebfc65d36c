import { AutoLayoutWrapper } from '../../components/AutoLayout';
import { Section as Shared, type SectionProps as SharedProps } from '../../components/Section';
import type { ColorToken } from '../../theme';

export interface SectionProps extends Omit<SharedProps, 'backgroundColor'> {
  background?: ColorToken;
  /** Puts space between the children by their kinds. */
  autolayout?: boolean;
}

export function Section({ background, autolayout = true, children, ...rest }: SectionProps) {
  return (
    <Shared backgroundColor={background} {...rest}>
      <AutoLayoutWrapper autolayout={autolayout}>{children}</AutoLayoutWrapper>
    </Shared>
  );
}

Section.displayName = 'Section';
