import { AnswerError } from '@/core/gateway/ask';
import { isRefusal } from '@/core/gateway/judge';
import type { Maybe } from '@/core/types/Answered';

import { kit } from '../kit';
import type { Path } from '../types';
import { document } from './gateway';

interface PathIds {
  orderId: string;
  pathId: string;
}

interface Prepared<Input> {
  /** Of the query. */
  name: string;
  /** Where the input stands in a path. */
  select: (input: string) => string;
  /** What is known of it. */
  fields: string;
  pick: (path: Path) => Maybe<Input>;
}

/**
 * Makes a reader of an `input` that the back end has prepared, to be sent back as it came. The gateway may type it as
 * an object, whose fields have to be named, or as one value, which has none. It refuses a document that takes it for
 * the other, so no other data is asked for with it.
 */
function preparedInput<Input>({ name, select, fields, pick }: Prepared<Input>) {
  const resolverOf = (input: string) =>
    kit.resolver(
      document<{ consulterSuiviCommandeCommerciale: { parcours: Path[] } }, { orderId: string }>(`
        query ${name}($orderId: String!) {
          consulterSuiviCommandeCommerciale(id: $orderId) { parcours { idParcoursVente ${select(input)} } }
        }
      `),
    );
  const [inFields, whole] = [resolverOf(`input { ${fields} }`), resolverOf('input')];

  async function read(ask: typeof whole, { orderId, pathId }: PathIds): Promise<Input | undefined> {
    const { data, errors } = await ask({ orderId });
    const paths = data?.consulterSuiviCommandeCommerciale?.parcours;
    const path = paths?.find(({ idParcoursVente }) => idParcoursVente === pathId);
    const input = path && pick(path);
    if (!input && errors?.length) throw new AnswerError(errors);
    return input ?? undefined;
  }

  return async (ids: PathIds): Promise<Input | undefined> => {
    try {
      return await read(inFields, ids);
    } catch (error) {
      if (!isRefusal(error as object)) throw error;
      return read(whole, ids);
    }
  };
}

export const getNewSimInput = preparedInput({
  name: 'GetNewSimInput',
  select: (input) => `_actions { commanderNouvelleSim { ${input} } }`,
  fields: 'elementsCommande { id actionSouhaitee motifDeclare }',
  pick: (path) => path._actions?.commanderNouvelleSim?.input,
});

export const getAppointmentInput = preparedInput({
  name: 'GetAppointmentInput',
  select: (input) => `consulterEligibiliteFixe { _actions { reservationRendezVous { ${input} } } }`,
  fields: 'clientType statutPTO client { civilite nom prenom }',
  pick: (path) => path.consulterEligibiliteFixe?._actions?.reservationRendezVous?.input,
});
