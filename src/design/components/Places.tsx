import { Children, createContext, useContext, type ComponentType, type ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { wrapText } from '../helpers/content';

type Press = (event: GestureResponderEvent) => void;

/** What bars share of which one item is active. */
export interface BarProps {
  /** Presses choose nothing; the items' own handlers still hear of them. */
  disabled?: boolean;
  /** It stands on a dark background. */
  inverted?: boolean;
  /** Called when an item is chosen, before that item's own handler. */
  onClick?: Press;
}

/** What a bar tells the item at one of its places; outside of a bar, an item knows nothing. */
interface Place {
  index?: number;
  held?: number;
  inverted?: boolean;
  choose?: Press;
}

const PlaceContext = createContext<Place>({});

interface PlacesProps extends BarProps {
  children?: ReactNode;
  /** The bar's state: the place that it holds, and how to hold another. */
  holding: readonly [held: number | undefined, hold: (index: number) => void];
  /** Draws a child that is only a text. */
  Item: ComponentType<{ children: string }>;
}

/** The items of a bar, each with its place; empty children take none. */
export function Places({ children, holding: [held, hold], Item, disabled, inverted, onClick }: PlacesProps) {
  const chooseAt = (index: number) => (event: GestureResponderEvent) => {
    if (disabled) return;
    hold(index);
    onClick?.(event);
  };
  return Children.toArray(children)
    .filter((child) => child !== '')
    .map((child, index) => (
      <PlaceContext key={index} value={{ index, held, inverted, choose: chooseAt(index) }}>
        {wrapText(child, (text) => (
          <Item>{text}</Item>
        ))}
      </PlaceContext>
    ));
}

/** An item's place, and its press: the bar hears of it first. */
export function usePlace(onClick?: Press | null) {
  const { choose, ...place } = useContext(PlaceContext);
  const press: Press = (event) => {
    choose?.(event);
    onClick?.(event);
  };
  return { ...place, press };
}

export const isHeld = ({ index, held }: Place) => index !== undefined && index === held;

/** Items decide for themselves for as long as their bar holds its first place. */
export const isActive = (place: Place, own?: boolean) =>
  own !== undefined && !place.held ? !!own : isHeld(place);
