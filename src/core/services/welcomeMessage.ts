import { getConfigWelcomMessage } from '@/core/config/appConfig';
import type { WelcomeMessages } from '@/core/config/tables/welcomMessage';
import type { Maybe } from '@/core/types/Answered';
import { isDateBetween, readDate } from '@/core/utils/dates';
import type { DateLike } from '@/core/utils/dates';
import { addValueFromKeyInString } from '@/core/utils/templates';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';

import { isNameDay } from './nameDays';

function isBirthday(birthDate: Maybe<DateLike>, today: Date): boolean {
  if (birthDate == null) return false;
  const birth = readDate(birthDate);
  return birth.getMonth() === today.getMonth() && birth.getDate() === today.getDate();
}

/** The first four everyday greetings take turns, one a day. */
function everyday({ random }: WelcomeMessages, today: Date) {
  const greetings = Object.values(random ?? {});
  return greetings[today.getDay() % 4] ?? greetings[0];
}

/** How the home screen greets a customer; "" when nothing is configured. */
export function getwelcomeMessage(
  firstName: string,
  isFirstLaunch: boolean,
  birthDate: Maybe<DateLike>,
  isLongAbsence: boolean,
): string {
  const messages = getConfigWelcomMessage();
  if (!messages) return '';
  const { special, withDate } = messages;
  const name = capitalizeFirstLetterAndMinimize(firstName);
  const today = new Date();

  const greeting =
    [
      isFirstLaunch && special.firstLaunch,
      isBirthday(birthDate, today) && special.birthday,
      ...Object.values(withDate).filter(({ dateStart, dateEnd }) => isDateBetween(dateStart, dateEnd)),
      isNameDay(name, today) && special.saintDay,
      isLongAbsence && special.longAbsence,
    ].find((rule) => rule && rule.activate) || everyday(messages, today);
  return greeting ? addValueFromKeyInString(greeting.wording, { name }) : '';
}
