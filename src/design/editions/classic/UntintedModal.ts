import { preset } from '../../preset';
import { Modal } from './Modal';

/** Its icon keeps the colour of texts, whatever `iconColor` says. */
export const UntintedModal = preset(Modal, { tinted: false });
