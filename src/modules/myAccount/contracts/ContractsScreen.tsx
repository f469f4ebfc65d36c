import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { SpacerSize, Tag, Text, Title } from '@/design/app';
import { useTextScale } from '@/design/helpers/useTextScale';
import { navigate } from '@/navigation/navigate';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { Bold, Card, SkeletonCard } from '../components/Card';
import { isSignedContract } from '../rules';
import { contratDocumentType } from '../types';
import type { ContractOrder } from '../types';
import { useVisit } from '../useVisit';
import { t } from '../wording.fr';
import { getActorTypeWording, getDocumentTypeWording, getPurchaseTypeWording } from './labels';

const texts = 'modules.myAccount.contactDocuments';

const page = {
  page: 'Liste_contrats',
  pageCategorie: 'Information',
  page_name: 'Liste_contrats',
  parcours: 'Mes_contrats',
  univers: 'Compte_info_perso',
};

/** What a phone number takes: with larger texts, the tag gives way to it. */
const numberWidth = 112;

const ContractItem = observer(function ContractItem({ order }: { order: ContractOrder }) {
  const { myAccountStore: account } = useStores();
  const scale = useTextScale();
  const isSigned = isSignedContract(order);
  const documentsList = account.getContractDocumentsByOrderId(order.id, isSigned);
  const title = isSigned
    ? getDocumentTypeWording(contratDocumentType.CONTRAT_TKO)
    : account.getTitleByOrder(order);
  const date = account.getDateByOrder(order);
  const phoneNumber = nationalizeAndSpace(account.getPhoneNumberByOrder(order));
  const purchaseType = getPurchaseTypeWording(account.getPurchaseTypeByOrder(order));
  const actorType = getActorTypeWording(account.getActorTypeByOrder(order));
  const count = isSigned ? 1 : documentsList.length;
  const quantity = t(`${texts}.${count > 1 ? 'documents' : 'document'}`, { quantity: String(count) });

  return (
    <Card onClick={() => navigate('DocumentsScreen', { documentsList, title })}>
      <View>
        {!!title && <Title level="SIX">{title}</Title>}
        {!!date && <Text level="TWO">{date}</Text>}
      </View>
      <View style={styles.row}>
        <View style={[styles.line, { flexBasis: numberWidth * scale }]}>
          {!!phoneNumber && <Bold>{phoneNumber}</Bold>}
          {!!purchaseType && !!actorType && <Text level="TWO">{`${purchaseType} ${actorType}`}</Text>}
        </View>
        <Tag small variant="INFO" label={quantity} />
      </View>
    </Card>
  );
});

/** The orders that came with papers, and the signed contract. */
export const ContractsScreen = observer(function ContractsScreen() {
  const { myAccountStore } = useStores();
  const orders = myAccountStore.filteredContractOrders;
  const { isDelegatedOrRestricted } = useProfileRights();
  const retry = useVisit(myAccountStore.fetchContractDocuments);
  usePageTag(page, 'focus');

  return (
    <Screen title={t('modules.myAccount.myContracts')} backTestID="contractsScreen">
      <LoadSwitch
        entry={myAccountStore.papers}
        onRetry={retry}
        errorTitle={t('modules.myAccount.errors.contracts')}
        isEmpty={() => orders.length === 0}
        skeleton={<SkeletonCard lines={['Loading Title', 'Loading Date', 'Loading Phone Number']} />}
        empty={
          <Title level="SIX" typo="has-text-centered">
            {t(`${texts}.${isDelegatedOrRestricted ? 'holdersContracts' : 'noContracts'}`)}
          </Title>
        }
      >
        {orders.map((order) => (
          <ContractItem key={order.id} order={order} />
        ))}
      </LoadSwitch>
    </Screen>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SpacerSize.THREE },
  line: { flexGrow: 1, flexShrink: 1 },
});
