/*
 * Draws a panel in which the customer ticks lines, years and kinds of invoice. A tick goes at once
 * to the filters store of the invoices package, and what is drawn is read back from that same
 * store. The primary button and the closing of the panel share one handler, which closes, saves
 * and then fetches the list again. The erase button only resets the store, so the panel stays open
 * and nothing is fetched until it is closed.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import {
  Button,
  ButtonVariant,
  Checkbox,
  Divider,
  Modal,
  ModalBody,
  ModalFooter,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
  View,
} from '@/design/app';
import { stores } from '@/packages/invoices';
import type { InvoiceFilter } from '@/packages/invoices';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

import { t } from '../wording.fr';

/**
 * Sent unchanged as the page view of the panel, which has no screen of its own to report it.
 */
const page = {
  page: 'Filtres',
  pageCategorie: 'Information',
  parcours: 'Filtre_des_factures',
  univers: 'Factures',
};

interface ChoiceProps {
  filter: InvoiceFilter;
  label: string;
  name?: string;
}

/**
 * An observer of its own: filter.selected is read in this render, so a tick can redraw a single
 * box without the whole panel.
 */
const Choice = observer(function Choice({ filter, label, name }: ChoiceProps) {
  // The store is told the value alone, not the group it belongs to, and the box keeps no state of
  // its own.
  const toggle = () => stores.filtersStore.toggle(filter.value);
  return <Checkbox name={name} label={label} checked={filter.selected} onChange={toggle} />;
});

function Group({ title, testId, children }: { title: string; testId: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title}>
      <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId={testId}>
        {title}
      </Text>
      {children}
    </View>
  );
}

interface InvoicesFilterModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Narrows the list by line, year and kind. However it is closed, what is ticked is applied. */
export const InvoicesFilterModal = observer(function InvoicesFilterModal({
  isOpen,
  onClose,
}: InvoicesFilterModalProps) {
  // The list's store comes from the React context, whereas the filters come from the package's
  // module-level stores.
  const { invoicesStore } = useStores();
  const { sendTags } = useTags();
  // reset and save are called below without their store in front, so they must not rely on the
  // call to set `this`.
  const { lines, reset, save, types, years } = stores.filtersStore;

  // The panel is rendered while closed too, so focus alone is not enough to report a page view.
  // Listing isOpen lets the callback see its current value.
  useFocusEffect(
    (isFocused) => {
      if (isFocused && isOpen) void sendTags(TagCoType.PAGE, page);
    },
    [isOpen],
  );

  // fetch is given no filters here, so save has to come before it. Its promise is not awaited: the
  // panel is told to close first and does not wait for the answer.
  function fetchWithFilter() {
    onClose();
    save();
    void invoicesStore.fetch();
  }

  // A line is shown in its national spelling, but its raw value stays the key and is what gets
  // toggled. A kind's label is looked up by its value, so a new kind needs its own wording.
  return (
    <Modal panel active={isOpen} title={t('modules.invoices.title.filterInvoices')} onClose={fetchWithFilter}>
      <ModalBody style={styles.body}>
        <Group title={t('modules.invoices.title.chooseLines')} testId="invoicesTitleChooseLines">
          <View style={styles.lines}>
            {lines.map((filter) => (
              <Choice
                key={filter.value}
                filter={filter}
                label={nationalizeAndSpace(filter.value)}
                name="lineSelector"
              />
            ))}
          </View>
        </Group>
        <Divider />
        <Group title={t('modules.invoices.title.invoiceYears')} testId="invoicesTitleInvoiceYears">
          <View style={styles.strip}>
            {years.map((filter) => (
              <Choice key={filter.value} filter={filter} label={filter.value} />
            ))}
          </View>
        </Group>
        <Divider />
        <Group title={t('modules.invoices.title.invoiceType')} testId="invoicesTitleInvoiceType">
          <View style={styles.strip}>
            {types.map((filter) => (
              <Choice
                key={filter.value}
                filter={filter}
                label={t(`modules.invoices.invoice.type.${filter.value}`)}
              />
            ))}
          </View>
        </Group>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={fetchWithFilter} testId="invoicesDisplayInvoice">
          {t('modules.invoices.invoice.displayInvoice')}
        </Button>
        <Button variant={ButtonVariant.SECONDARY} onClick={() => reset()} testId="invoicesEraseAll">
          {t('modules.invoices.invoice.eraseAll')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});

// Each box has room for its touch area, which reaches beyond it.
const styles = StyleSheet.create({
  body: { gap: SpacerSize.TWO },
  lines: { gap: SpacerSize.FIVE, paddingVertical: SpacerSize.THREE },
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: SpacerSize.FIVE, paddingVertical: SpacerSize.THREE },
});
