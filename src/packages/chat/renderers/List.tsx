/*
 * Draws a list message as an accordion with one item per element. A header shows the title; the
 * body holds the subtitle, a card with picture and description, and the element's buttons. Those
 * buttons go through ButtonListAction, so their replies become inert once a newer message has
 * arrived.
 */
import { useState } from 'react';

import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  AutoLayout,
  Card,
  CardContent,
  CardImage,
  Text,
  TextLevels,
  TypographyBold,
  TypographyColor,
} from '@/design/editions/chat';

import type { ListElement } from '../model';
import { ButtonListAction } from './ButtonList';
import type { RendererProps } from './types';

const semibold = TypographyBold.TEXT_WEIGHT_SEMIBOLD;

export function ListItem({ element }: { element: ListElement }) {
  const { title, subtitle, imageUrl, description, buttons } = element;
  // Follows the accordion item through its open and close callbacks and serves to restyle the
  // title; it does not itself open or close anything.
  const [isOpen, setOpen] = useState(false);
  return (
    <AccordionItem inverted onOpen={() => setOpen(true)} onClose={() => setOpen(false)}>
      <AccordionHeader>
        <Text level={TextLevels.ONE} typo={isOpen ? [semibold, TypographyColor.TEXT_SECONDARY] : semibold}>
          {title}
        </Text>
      </AccordionHeader>
      <AccordionBody>
        <AutoLayout>
          <Text level={TextLevels.TWO} typo={semibold}>
            {subtitle}
          </Text>
          <Card floating backgroundColor="transparent">
            {imageUrl.startsWith('http') && <CardImage src={imageUrl} contain />}
            {!!description && (
              <CardContent>
                <Text>{description}</Text>
              </CardContent>
            )}
          </Card>
          <ButtonListAction buttons={buttons} />
        </AutoLayout>
      </AccordionBody>
    </AccordionItem>
  );
}

/**
 * The index is the key because titles may repeat. An item's open state is thus tied to its
 * position, which holds as long as the elements keep their order.
 */
export const List = ({ attachment }: RendererProps<{ elements: ListElement[] }>) => (
  <Accordion>
    {attachment.content.elements.map((element, index) => (
      <ListItem key={index} element={element} />
    ))}
  </Accordion>
);
