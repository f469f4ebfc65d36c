import type { Request } from '../../gateway/RootField';
import type { Feature } from '../Feature';

/** A change of holder is over when its customer asks about it for the second time. */
const retriesUntilOver = 2;

function advance({ customer, operator }: Request): void {
  const retries = operator.journal.filter(
    ({ body, operation }) => operation === 'ConsulterPersonne' && body.includes(customer.idPersonne),
  );
  if (retries.length >= retriesUntilOver) customer.person.changementProprietaireFixeEncours = false;
}

export const holderChange: Feature = {
  sharedFields: {
    consulterPersonne(request, others) {
      if (request.customer.person.changementProprietaireFixeEncours) advance(request);
      return others();
    },
  },
};
