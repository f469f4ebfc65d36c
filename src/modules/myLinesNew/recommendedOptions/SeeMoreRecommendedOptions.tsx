import { IconName, Link, Spacer, SpacerSize } from '@/design/app';

interface SeeMoreRecommendedOptionsProps {
  handleShowAll: () => void;
  /** How many options or bonuses there are. */
  number: number;
  showAll: boolean;
  link: string;
}

/** How many are in sight without it. */
const alwaysShown = 3;

/** Unfolds a list, and folds it again. */
export function SeeMoreRecommendedOptions(props: SeeMoreRecommendedOptionsProps) {
  const { handleShowAll, number, showAll, link } = props;
  if (number <= alwaysShown) return null;
  return (
    <>
      <Spacer size={SpacerSize.TWO} />
      <Link iconName={showAll ? IconName.ARROW_UP : IconName.ARROW_DOWN} onClick={handleShowAll}>
        {link}
      </Link>
    </>
  );
}
