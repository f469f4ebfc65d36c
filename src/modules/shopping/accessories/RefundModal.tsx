import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { Maybe } from '@/core/types/Answered';
import { formatAmount } from '@/core/utils/money';
import {
  Alert,
  Divider,
  getColorStyle,
  Link,
  Modal,
  ModalBody,
  SpacerSize,
  StatusState,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';

import type { Promotion } from '../types';
import { t } from '../wording.fr';
import { isRefund } from './rules';

interface RefundModalProps {
  active: boolean;
  setOpenModal: (isOpen: boolean) => void;
  nameToDisplay: string;
  prixInital: Maybe<number>;
  priceToDisplay: Maybe<number>;
  /** A part of the price is paid back against a coupon. */
  estSousReserve: boolean;
  promotionsAppliquees: Promotion[];
  urlOdr: Maybe<string>;
  downloadClick?: () => void;
  isDownloading: boolean;
  hasDownloadFailed: boolean;
}

const text = (name: string) => t(`modules.shopping.accessories.refundModal.${name}`);

const euros = (amount: Maybe<number>) => (amount == null ? '' : formatAmount(amount)) + text('currency');

function AmountRow({ label, amount, isTotal }: { label: string; amount: string; isTotal?: boolean }) {
  const typo = isTotal ? TypographyBold.TEXT_WEIGHT_SEMIBOLD : undefined;
  return (
    <View style={styles.row}>
      <Text level={TextLevels.ONE} typo={typo} style={styles.label}>
        {label}
      </Text>
      <Text level={TextLevels.ONE} typo={typo}>
        {amount}
      </Text>
    </View>
  );
}

/** How an accessory's price comes about, and the coupon for its refund. */
export function RefundModal(props: RefundModalProps) {
  const { estSousReserve, downloadClick } = props;
  return (
    <Modal active={props.active} title={text('title')} onClose={() => props.setOpenModal(false)}>
      <ModalBody>
        <View style={styles.rows}>
          <AmountRow label={props.nameToDisplay} amount={euros(props.prixInital)} />
          {props.promotionsAppliquees.map((promotion, index) => (
            <AmountRow
              key={index}
              label={text(isRefund(promotion) ? 'bottomText1' : 'bottomText2')}
              amount={text('minus') + euros(promotion.remiseCalculee?.montant)}
            />
          ))}
          {estSousReserve && downloadClick && !!props.urlOdr && (
            <View style={styles.row}>
              <Link onClick={() => downloadClick()}>{text('download')}</Link>
              {props.isDownloading && (
                <ActivityIndicator color={getColorStyle('MAIN')} aria-label={text('downloading')} />
              )}
            </View>
          )}
          {props.hasDownloadFailed && (
            <Alert
              status={StatusState.ERROR}
              title={text('downloadError')}
              description={text('downloadErrorText')}
            />
          )}
          <Divider />
          <AmountRow
            isTotal
            label={text(estSousReserve ? 'price-refund' : 'price-direct')}
            amount={text('equal') + euros(props.priceToDisplay)}
          />
        </View>
      </ModalBody>
    </Modal>
  );
}

const styles = StyleSheet.create({
  rows: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  label: { flex: 1 },
});
