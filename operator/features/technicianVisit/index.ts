import { GatewayError } from '../../gateway/GatewayError';
import { contractOf } from '../../gateway/RootField';
import type { Feature } from '../Feature';
import { pages } from './pages';
import { vendor } from './vendor';
import { changeVisit, drive, hasArrived, isOnTheWay, line, positionOf, visitOf } from './visits';

export const technicianVisit: Feature = {
  fields: {
    recupererLocalisationTechnicien({ customer, args }) {
      const visit = visitOf(customer);
      if (!visit || args.idRdv !== String(visit.id)) throw new GatewayError('Rendez-vous inconnu');
      if (!visit.isLocated || !isOnTheWay(visit) || hasArrived(visit))
        return { coordonneesGeographiques: null };
      drive(visit);
      return { coordonneesGeographiques: positionOf(visit) };
    },
  },
  backends: {
    'visits.valmorin.example': [vendor],
    'visits-dev.valmorin.example': [vendor],
    'help.valmorin.example': [pages],
  },
  cases: {
    sofia(sofia) {
      contractOf(sofia, line.contractId).idPfs = `PFS0${line.srvId}`;
      changeVisit(sofia, {});
    },
  },
};
