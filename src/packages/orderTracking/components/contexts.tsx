import { createContext, use, useMemo, useState } from 'react';
import type { ReactNode } from 'react';

import { InfoBlockStatus } from '@/design/editions/orderTracking';

import type { OfferStore } from '../models/OfferStore';
import type { OrderDetails } from '../models/OrderDetails';

export interface OrderOffer {
  order: OrderDetails;
  offer: OfferStore;
}

export const OrderOfferContext = createContext<OrderOffer | undefined>(undefined);
export const OrderOfferProvider = OrderOfferContext.Provider;

export function useOrderOfferContext(): OrderOffer {
  const pair = use(OrderOfferContext);
  if (!pair) throw new Error('useOrderOfferContext needs an OrderOfferProvider above it');
  return pair;
}

interface ModalContent {
  message: string;
  description?: string;
  status?: InfoBlockStatus;
  /** Without it, the modal has no validation button. */
  onValidate?: () => Promise<void>;
  validateCTA?: string;
}

interface ModalState extends ModalContent {
  isModalOpened: boolean;
}

interface SharedModal extends ModalState {
  /** While the modal is open, it replaces the content. */
  openModal: (content: ModalContent) => void;
  closeModal: () => void;
}

const closed: ModalState = {
  isModalOpened: false,
  message: '',
  description: '',
  status: InfoBlockStatus.SUCCESS,
  validateCTA: '',
};

const ModalContext = createContext<SharedModal>({ ...closed, openModal: () => {}, closeModal: () => {} });

export const useModalContext = (): SharedModal => use(ModalContext);

export function ModalContextProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState(closed);
  const modal = useMemo(
    (): SharedModal => ({
      ...state,
      openModal: (content) => setState({ ...closed, ...content, isModalOpened: true }),
      closeModal: () => setState((last) => ({ ...last, isModalOpened: false })),
    }),
    [state],
  );
  return <ModalContext value={modal}>{children}</ModalContext>;
}
