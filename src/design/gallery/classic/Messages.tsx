/*
 * Builds the captioned examples for messages shown to the user: alerts, notifications and info
 * block headers. Alert states are read from the edition, while the header statuses are listed by
 * hand.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;
const stack = { gap: 12 };
/**
 * Shared by the alert and notification examples, so differences between them come from the other
 * props and not from the wording.
 */
const title = 'Votre colis est en route';
const description = 'Il sera livré jeudi entre 8 h et 13 h, contre signature.';

/**
 * deletable appears in two forms, once with a handler and once as a bare flag. The header statuses
 * need the const assertion to keep their literal types; the undefined one shows a header without
 * status, and its fallbacks supply a key and a visible text.
 */
export const messages = ({ Alert, AlertState, InfoBlockHeader, Notification, View }: Classic): Specimen[] => [
  [
    'Alert',
    <View style={stack}>
      {Object.values(AlertState).map((alert) => (
        <Alert key={alert} display alert={alert} title={alert} />
      ))}
      <Alert display title={title} description={description} iconName="tsr-truck" onClick={nothing} />
    </View>,
  ],
  [
    'Notification info',
    <View style={stack}>
      <Notification info title={title} description={description} closable={nothing} />
      <Notification info alert="WARNING" hasIcon={false} title={title} />
      <Notification info alert="SUCCESS" description={description} />
    </View>,
  ],
  ['Notification', <Notification title={title} description={description} />],
  ['Notification arrow', <Notification arrow title={title} buttonClick={nothing} />],
  ['Notification buttonContent', <Notification title={title} buttonContent="Suivre" buttonClick={nothing} />],
  [
    'Notification deletable, read',
    <View style={stack}>
      <Notification title={title} deletable={nothing} />
      <Notification title="Votre facture est disponible" deletable read />
    </View>,
  ],
  [
    'InfoBlockHeader',
    <View style={stack}>
      {(['success', 'warning', 'error', undefined] as const).map((status) => (
        <InfoBlockHeader key={status ?? ''} status={status}>
          {status ?? 'Sans état'}
        </InfoBlockHeader>
      ))}
    </View>,
  ],
];
