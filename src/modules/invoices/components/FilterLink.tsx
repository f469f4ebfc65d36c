import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Link, View } from '@/design/app';
import { stores } from '@/packages/invoices';

import { InvoicesScreens } from '../routeNames';
import { t } from '../wording.fr';
import { InvoicesFilterModal } from './InvoicesFilterModal';

/** Opens the filters, as long as there are invoices to narrow down or filters to take back. */
export const FilterLink = observer(function FilterLink() {
  const [isOpen, setOpen] = useState(false);
  const canFilter =
    stores.filtersStore.filters.length > 0 || Object.keys(stores.invoicesStore.displayInvoices).length > 0;
  return (
    <>
      <InvoicesFilterModal isOpen={isOpen} onClose={() => setOpen(false)} />
      {canFilter && (
        <View fullwidth={false}>
          <Link onClick={() => setOpen(true)} testId="invoicesFilter">
            {t('modules.invoices.invoice.filter')}
          </Link>
        </View>
      )}
    </>
  );
});

/** The same link in the header of a stack, above the list alone. */
export const HeaderRight = ({ route }: { route: { name: string } }) =>
  route.name === InvoicesScreens.INVOICES_SCREEN ? <FilterLink /> : null;
