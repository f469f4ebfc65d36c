/*
 * Translates reception modes between their request and display values, with one table read in both
 * directions.
 */
import type { Maybe } from '@/core/types/Answered';

import { DisplayReceptionMode, ReceptionMode } from '../enums';

const modes = [
  { request: ReceptionMode.COLLECTOR, display: DisplayReceptionMode.COLLECTOR },
  { request: ReceptionMode.EMAIL, display: DisplayReceptionMode.EMAIL },
  { request: ReceptionMode.PAPER, display: DisplayReceptionMode.PAPER },
];

export const getDisplayMode = (mode: Maybe<string>): DisplayReceptionMode | undefined =>
  modes.find(({ request }) => request === mode)?.display;

/**
 * A mode that matches nothing becomes e-mail here, whereas `getDisplayMode` leaves it undefined.
 */
export const getRequestMode = (mode: Maybe<string>): ReceptionMode =>
  modes.find(({ display }) => display === mode)?.request ?? ReceptionMode.EMAIL;
