import type { ReactElement } from 'react';

import type { Maybe } from '@/core/types/Answered';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';

import { useLocalizedValue } from '../config/useLocalizedValue';
import { useProfileRights } from './useProfileRights';
import { t } from '../wording.fr';

interface NamedPerson {
  firstname?: Maybe<string>;
  lastname?: Maybe<string>;
}

const texts = 'common.solvantaHomeScreen.understandingModal';

/** How screens tell somebody who isn't the holder what they are, and who the holder is. */
export function useProfileType() {
  const { isDelegated, isRestricted } = useProfileRights();
  const { localizedValue } = useLocalizedValue();
  const tag = (isDelegated && 'delegated') || (isRestricted && 'restricted');
  return {
    tagWording: tag ? t(`${texts}.tag.${tag}`) : undefined,
    useTextWithLocalizedValue({ firstname, lastname }: NamedPerson): ReactElement {
      const names = [firstname, lastname].map((name) => ` ${capitalizeFirstLetterAndMinimize(name ?? '')}`);
      return localizedValue(`${texts}.firstDescription`, { name: names.join('') });
    },
  };
}
