import mapValues from 'lodash/mapValues';

import { getConfigAssistance } from '@/core/config/appConfig';
import type { AssistanceBlock } from '@/core/config/featureSections';
import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { getUniqueTypeLigneValues, sortTypeLine } from '@/core/utils/lineTypes';
import { IconName } from '@/design/icons/iconNames';

import { t } from './wording.fr';

/** The kinds of lines that have help of their own. */
export type ContentType = TypeLine.FIXE | TypeLine.MOBILE | TypeLine.KUBO4G | TypeLine.CLE4G;

export interface AssistanceContent {
  type: ContentType;
  icon: IconName;
  title: string;
  /** The first block heads the topic's screen; each other one is a section of it. */
  data: AssistanceBlock[];
}

export const TypeLineIcon: Record<ContentType, IconName> = {
  [TypeLine.FIXE]: IconName.BOX,
  [TypeLine.MOBILE]: IconName.MOBILE,
  [TypeLine.KUBO4G]: IconName.BOX_4G,
  [TypeLine.CLE4G]: IconName.HOTSPOT,
};

const byType = <Value>(valueOf: (type: ContentType) => Value): Record<ContentType, Value> =>
  mapValues(TypeLineIcon, (_, type) => valueOf(type as ContentType));

export const TypeLineLabel = byType((type) => t(`modules.assistance.type_line.${type}`));

export const TypeLineAssistanceContent = byType<AssistanceContent>((type) => ({
  type,
  icon: TypeLineIcon[type],
  title: TypeLineLabel[type],
  data: getConfigAssistance()?.[type] ?? [],
}));

/** The help that concerns each kind of line. */
export const contentTypes: Record<LineKind, ContentType | null> = {
  [TypeLine.FIXE]: TypeLine.FIXE,
  [TypeLine.KUBO4G]: TypeLine.KUBO4G,
  [TypeLine.KUBO5G]: TypeLine.KUBO4G,
  [TypeLine.MOBILE]: TypeLine.MOBILE,
  [TypeLine.CLE4G]: TypeLine.CLE4G,
  [TypeLine.CLE5G]: TypeLine.CLE4G,
  [TypeLine.MOBILE_DATA_FIXE]: null,
  [TypeLine.NONE]: null,
};

/** The help that concerns these contracts, boxes first; without contracts, all of it. */
export function getTypeLinesData(contracts: Maybe<Contract[]>): AssistanceContent[] {
  const kinds = contracts?.length
    ? getUniqueTypeLigneValues(contracts)
    : (Object.keys(contentTypes) as LineKind[]);
  const types = new Set(kinds.sort(sortTypeLine).flatMap((kind) => contentTypes[kind] ?? []));
  return [...types].map((type) => TypeLineAssistanceContent[type]);
}
