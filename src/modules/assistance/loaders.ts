/*
 * Loads a person's signed contracts into the assistance store; an answer that lacks a level on the
 * way to `items` counts as an empty list.
 */
import { readAnswer } from '@/core/gateway/ask';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

import { ASSISTANCE } from './documents';

export const loadAssistance: Loader = (request) =>
  loadInto(request, request.stores.assistanceStore.signedContracts, async () => {
    const answer = await takeOrAsk(request, ASSISTANCE, { id: request.idPerson });
    return readAnswer(answer, (data) => data.consulterPersonne?.contratsSignes?.items ?? []);
  });
