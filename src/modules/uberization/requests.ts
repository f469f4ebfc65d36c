import { AnswerError, readAnswer } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { Coordinates } from '@/platform/position/types';

import { RECUPERER_LOCALISATION_TECHNICIEN, UBERIZATION } from './documents';
import { filterLocations } from './rules';

export const askContracts = async (request: LoadRequest) =>
  readAnswer(
    await takeOrAsk(request, UBERIZATION, { id: request.idPerson }),
    (data) => data.consulterPersonne?.contratsSignes?.items ?? [],
  );

/** Undefined when the gateway knows of no position; rejects when it fails. */
export async function askPosition(client: GraphClient, idRdv: string): Promise<Coordinates | undefined> {
  const query = RECUPERER_LOCALISATION_TECHNICIEN;
  const { data, errors } = await client.query({ query, variables: { idRdv } });
  const { latitude, longitude } = data?.recupererLocalisationTechnicien?.coordonneesGeographiques ?? {};
  const [position] = filterLocations([{ latitude: Number(latitude), longitude: Number(longitude) }]);
  if (!data || (!position && errors?.length)) throw new AnswerError(errors);
  return position;
}
