/*
 * Builds an accordion with a single item, whose header is the title and whose body is the
 * children. Other properties go to the accordion itself, not to the item. `DisclaimerItem` is made
 * separately, by `freeContent`, for use as content.
 */
import { AccordionBody, AccordionHeader } from '../../components/Accordion';
import { Text } from '../../components/Text';
import { Accordion, AccordionItem, type AccordionProps } from './Accordion';
import { freeContent } from './freeContent';

interface DisclaimerProps extends AccordionProps {
  title?: string;
}

/** A notice that expands from its title. */
export function Disclaimer({ title, children, ...rest }: DisclaimerProps) {
  return (
    <Accordion {...rest}>
      <AccordionItem>
        <AccordionHeader>
          <Text level="TWO" typo="has-text-weight-semibold">
            {title}
          </Text>
        </AccordionHeader>
        <AccordionBody>{children}</AccordionBody>
      </AccordionItem>
    </Accordion>
  );
}

Disclaimer.displayName = 'Disclaimer';

export const DisclaimerItem = freeContent('DisclaimerItem');
