/*
 * Maps each kind of line to its ordered list of help entries. The contract is reduced to a line
 * type, then to a device, and that device picks the list. NeedHelp draws the result in order and
 * gives the last entry a different look.
 */
import type { UriKey } from '@/core/config/tables/uri';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { deviceOf, getTypeLine } from '@/core/utils/lineTypes';
import type { LineDevice } from '@/core/utils/lineTypes';

export interface HelpEntry {
  /**
   * Used as React key and test id, so it must be unique within a list.
   */
  id: string;
  /** The end of its wording key. */
  label: string;
  uri: UriKey;
}

const entry = (id: string, label: string, uri: UriKey): HelpEntry => ({ id, label, uri });

/**
 * Opens every list below, so its id ends in Mobile even on a box.
 */
const invoice = entry('understandingInvoiceMobile', 'understandingInvoice', 'understandingInvoice');

/**
 * Named apart because two kinds share it: wirelessBox itself and unknown. Its last two entries
 * lead to the same page and differ only in id and label.
 */
const wirelessBox = [
  invoice,
  entry('support5gKey', 'key5G.support5gKey', 'diagnosticbox'),
  entry('start5gKey', 'key5G.start5gKey', 'setup45GBox'),
  entry('5GkeyAssistance', 'key5G.5GkeyAssistance', 'setup45GBox'),
];

/**
 * The Record type makes the compiler ask for a list as soon as LineDevice gains a kind. When
 * adding an entry, mind the order: the one put last becomes the link.
 */
const NeedHelpData: Record<LineDevice, HelpEntry[]> = {
  homeBox: [
    invoice,
    entry('supportKubo', 'kubo.supportbox', 'troubleShootingKubo'),
    entry('networkFailureKubo', 'kubo.networkFailure', 'panneReseau'),
    entry('supportFix', 'kubo.supportFix', 'kuboTv'),
  ],
  key: [
    invoice,
    entry('support4gKey', 'key4G.support4gKey', 'diagnosticbox'),
    entry('consultTheInstructions4gkey', 'key4G.consultTheInstructions', 'loginMobileNetwork'),
    entry('4GkeyAssistance', 'key4G.4GkeyAssistance', '4gKey'),
  ],
  wirelessBox,
  phone: [
    invoice,
    entry('discoverRatesMobile', 'mobile.discoverRates', 'discoverRatesInter'),
    entry('troubleshootMobile', 'mobile.troubleshootMobile', 'emergencyAndAssistance'),
    entry('sim', 'mobile.sim', 'lostOrStole'),
    entry('accessSupportMobile', 'mobile.accessSupport', 'mobile'),
  ],
  unknown: wirelessBox,
};

/** The help pages for a line's kind. */
export const helpEntriesOf = (contract: Maybe<Contract>): HelpEntry[] =>
  NeedHelpData[deviceOf(getTypeLine(contract))];
