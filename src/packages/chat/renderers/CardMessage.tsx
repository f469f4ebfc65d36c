/*
 * Draws a card with optional picture, video, title, paragraphs and buttons, and a carousel as a
 * slider of such cards. Carousel wraps each card's fields as an attachment and passes them to
 * CardMessage, so both kinds share one layout. A carousel card has no video fields, so that part
 * is left out.
 */
import {
  AutoLayout,
  Card,
  CardContent,
  CardImage,
  Slider,
  SliderItem,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/editions/chat';

import type { CardContent as CardFields, CarouselCard } from '../model';
import { ButtonListAction } from './ButtonList';
import type { RendererProps } from './types';
import { Video } from './Video';

export function CardMessage({ attachment }: RendererProps<CardFields>) {
  const { title, subtitle, imageUrl, videoUrl, format, buttons } = attachment.content;
  // Text does not interpret HTML, so breaks become separate paragraphs: "A<br>B\nC" gives A, B and
  // C. An empty subtitle is caught first, because splitting it would give one empty paragraph
  // instead of none.
  const paragraphs = subtitle ? subtitle.split(/<br\/?>|\n/) : [];
  return (
    <>
      <Card>
        {!!imageUrl && <CardImage src={imageUrl} contain />}
        {!!videoUrl && <Video src={videoUrl} format={format} />}
        <CardContent>
          <AutoLayout>
            {!!title && <Title level={TitleLevels.THREE}>{title}</Title>}
            {paragraphs.map((paragraph, index) => (
              <Text key={index} level={TextLevels.ONE}>
                {paragraph}
              </Text>
            ))}
            {buttons.length > 0 && <ButtonListAction buttons={buttons} />}
          </AutoLayout>
        </CardContent>
      </Card>
      <Spacer size={SpacerSize.SMALL} />
    </>
  );
}

/**
 * The index in the key keeps two cards with the same title apart.
 */
export const Carousel = ({ attachment }: RendererProps<CarouselCard[]>) => (
  <>
    <Slider bars showNextSlide>
      {attachment.content.map((content, index) => (
        <SliderItem key={`${content.title}-${index}`}>
          <CardMessage attachment={{ content }} />
          <Spacer size={SpacerSize.MEDIUM} />
        </SliderItem>
      ))}
    </Slider>
    <Spacer size={SpacerSize.MEDIUM} />
  </>
);
