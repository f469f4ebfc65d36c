import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { Box, BoxContent, Text, Title } from '@/design/app';

/** A tile of the developers' menu: fetches the shops again without waiting for the next day. */
export function MenuMyAccount() {
  const { favoriteShopStore } = useStores();
  const client = useProvidedGraphClient();
  return (
    <>
      <Title level="FOUR">My Account</Title>
      <Box chevron={false} onClick={() => void favoriteShopStore.refetchShopListData(client)}>
        <BoxContent>
          <Title level="SIX">Refresh stores</Title>
          <Text level="FOUR">Fetch stores again</Text>
        </BoxContent>
      </Box>
    </>
  );
}
