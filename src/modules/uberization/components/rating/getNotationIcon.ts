import { IconName } from '@/design/app';

/** The vendor has one question of each topic for each number of stars. */
const topics: [icon: string, questionIds: number[]][] = [
  [IconName.STOPWATCH, [6, 15, 19]],
  [IconName.INTERNAL_FRAUD, [7, 16, 20]],
  [IconName.ADVISOR, [8, 17, 21, 23, 27]],
  [IconName.BOX_EXCLAMATION, [9, 18, 22]],
  [IconName.TOOLS, [24, 28]],
  [IconName.V_SIGN, [25, 29]],
  [IconName.BOX_FAQ, [26, 30]],
];

export const getNotationIcon = (id: number): string =>
  topics.find(([, ids]) => ids.includes(id))?.[0] ?? IconName.INFOS_CIRCLE;
