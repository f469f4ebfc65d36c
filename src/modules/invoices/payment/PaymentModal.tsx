/*
 * Confirms an accepted payment in a modal whose open state lives in the route's parameters, not in
 * the component. The payment screen navigates here with isPaymentSuccess set to true, which opens
 * the modal and sends its page tag. Closing it in whichever way sets the parameter back to false.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { TagCoType } from '@/core/tags/enums';
import { Button, ButtonVariant, Modal, ModalBody, ModalFooter, Text, TextLevels } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTags } from '@/screenHelpers/tags/useTags';

import { t } from '../wording.fr';
import { wayBackFrom } from './errors';
import { paymentPage } from './rules';

const texts = 'modules.invoices.payment';

/** Confirms each payment that the payment screen hands to this route. */
export function PaymentModal({ isOneInvoice = false }: { isOneInvoice?: boolean }) {
  const navigation = useNavigation<{ setParams(params: object): void }>();
  const { isPaymentSuccess, variablesSpecifiques } = useRouteParams<'MyInvoiceDetail'>() ?? {};
  // The parameters of a link are texts: no link can open it.
  const isOpen = isPaymentSuccess === true;
  const { sendTags } = useTags();

  // Depends on isOpen alone, so a change of variablesSpecifiques while the modal is open doesn't
  // send the tag twice.
  useEffect(() => {
    if (isOpen) void sendTags(TagCoType.PAGE, paymentPage('Paiement_accepte', variablesSpecifiques));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening
  }, [isOpen]);

  // Without this reset the modal would stay open, and the next payment's true would be no change,
  // so its tag would not be sent.
  const close = () => navigation.setParams({ isPaymentSuccess: false });

  return (
    <Modal active={isOpen} title={t(`${texts}.OK.title`)} onClose={close}>
      <ModalBody>
        <Text level={TextLevels.TWO}>{t(`${texts}.modalBody`)}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={close} testId="paymentGoBackToInvoices">
          {wayBackFrom(isOneInvoice)}
        </Button>
        <Button variant={ButtonVariant.SECONDARY} onClick={close} testId="paymentCloseBtn">
          {t(`${texts}.closeBtn`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
