import { Button, Spacer, SpacerSize } from '@/design/app';

/** How many rows the list begins with. */
export const shortLength = 6;

interface DisplayMoreItemsProps {
  /** How many rows there are in all. */
  number: number;
  iconName: string;
  /** The text of the button. */
  link: string;
  shouldDisplayAllNotifications: boolean;
  handleShowAll: (shouldDisplayAll: boolean) => void;
}

/** Shows the rest of a long list, or hides it again. */
export function DisplayMoreItems(props: DisplayMoreItemsProps) {
  const { number, iconName, link, shouldDisplayAllNotifications, handleShowAll } = props;
  if (number <= shortLength) return null;
  return (
    <>
      <Spacer size={SpacerSize.FOUR} />
      <Button
        variant="GHOST"
        iconName={iconName}
        onClick={() => handleShowAll(!shouldDisplayAllNotifications)}
      >
        {link}
      </Button>
    </>
  );
}
