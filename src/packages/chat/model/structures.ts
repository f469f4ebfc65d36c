/*
 * Describes the shape of each kind of attachment and derives the TypeScript types from the same
 * definitions. Message content arrives as unknown; matches checks it against one structure and, on
 * success, narrows its type for the code that draws it. The check returns a yes or no and leaves
 * the value as it is, so fields that a structure does not name are still there afterwards.
 */
import * as z from 'zod/mini';

import { MessageState, MessageType } from './enums';

const string = z.string();
/**
 * The field may be missing, but null fails the match. The fields in ofEveryKind are looser and
 * accept null as well.
 */
const optionalString = z.optional(string);
/**
 * Plain fields to spread into other structures. All three are required, yet an empty string
 * passes, so renderers still test for empty text and images.
 */
const heading = { title: string, subtitle: string, imageUrl: string };

const textSegment = z.object({ value: string, link: optionalString, type: string });
const choiceButton = z.object({ title: string, value: string });
const choiceButtons = z.array(choiceButton);
const actionButton = z.object({ title: string, value: string, type: optionalString });
const actionButtons = z.array(actionButton);
const listElement = z.object({ ...heading, status: string, description: string, buttons: choiceButtons });
const cardContent = z.object({
  ...heading,
  videoUrl: optionalString,
  format: optionalString,
  buttons: actionButtons,
});
const carouselCard = z.object({ ...heading, buttons: actionButtons });

const ofEveryKind = { isBot: z.nullish(z.boolean()), delay: z.nullish(z.number()) };

/**
 * Builds the structure for one kind. The literal type makes the kinds exclusive: an attachment of
 * type "card" cannot match picture, whatever its content.
 */
const kind = <Type extends string, Content extends z.ZodMiniType>(type: Type, content: Content) =>
  z.object({ ...ofEveryKind, type: z.literal(type), content });

/**
 * Shares its type with richText, so the content decides: "Bonjour" matches this one, an array of
 * segments the other.
 */
export const text = kind(MessageType.TEXT, string);
export const richText = kind(MessageType.TEXT, z.array(textSegment));
/**
 * Here state is required, which sets a text written on this device apart from a received one that
 * carries no state.
 */
export const textUser = z.extend(text, { state: z.enum(MessageState) });
export const picture = kind(MessageType.PICTURE, string);
export const quickReplies = kind(
  MessageType.QUICK_REPLIES,
  z.object({ title: z.array(textSegment), questionId: string, buttons: choiceButtons }),
);
export const list = kind(
  MessageType.LIST,
  z.object({ ...heading, buttons: choiceButtons, elements: z.array(listElement) }),
);
export const button = kind(MessageType.BUTTONS, z.object({ title: string, buttons: actionButtons }));
export const card = kind(MessageType.CARD, cardContent);
export const carousel = kind(MessageType.CAROUSEL, z.array(carouselCard));
export const loader = kind(MessageType.LOADER, string);
export const timer = kind(MessageType.TIMER, string);
/**
 * Accepts an arbitrary type name, but the content must be an object or an array. A loader or a
 * timer, whose content is a string, therefore does not slip into a welcome through this entry.
 */
export const otherType = z.object({
  ...ofEveryKind,
  type: string,
  content: z.union([z.object({}), z.array(z.unknown())]),
});

/** A welcome. It holds no loader and no timer. */
export const attachmentStruct = z.array(
  z.union([text, richText, picture, quickReplies, button, card, carousel, otherType]),
);

/**
 * Inferred from the structures, so a changed field shows up as a type error in the renderers that
 * use it.
 */
export type Matching<Structure extends z.ZodMiniType> = z.infer<Structure>;
export type TextSegment = Matching<typeof textSegment>;
export type ChoiceButton = Matching<typeof choiceButton>;
export type ActionButton = Matching<typeof actionButton>;
export type ListElement = Matching<typeof listElement>;
export type CarouselCard = Matching<typeof carouselCard>;
export type CardContent = Matching<typeof cardContent>;

/** Fields that a structure does not list are allowed. */
export const matches = <Structure extends z.ZodMiniType>(
  value: unknown,
  structure: Structure,
): value is Matching<Structure> => structure.safeParse(value).success;
