/*
 * Lays out the children inside a shared section with a background colour. When there is a picture,
 * a second section without padding or colour carries it inside the first, so the outer padding
 * surrounds the picture and the outer colour can show around it. The other properties go to the
 * outer section.
 */
import { AutoLayoutWrapper } from '../../components/AutoLayout';
import { Section as Shared, type SectionProps as SharedProps } from '../../components/Section';
import type { ColorToken } from '../../theme';

interface SectionProps extends Omit<SharedProps, 'backgroundColor'> {
  background?: ColorToken;
  /** Puts space between the children by their kinds. */
  autolayout?: boolean;
}

/** Its picture stands inside its margins. */
export function Section({ background, backgroundSrc, autolayout = true, children, ...rest }: SectionProps) {
  const content = <AutoLayoutWrapper autolayout={autolayout}>{children}</AutoLayoutWrapper>;
  return (
    <Shared backgroundColor={background} {...rest}>
      {backgroundSrc ? (
        <Shared paddingless backgroundColor="transparent" backgroundSrc={backgroundSrc}>
          {content}
        </Shared>
      ) : (
        content
      )}
    </Shared>
  );
}

Section.displayName = 'Section';
