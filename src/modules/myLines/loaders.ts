import type { Loader, LoadRequest } from '@/core/gateway/Loader';

/** After the page on which its holder says who uses a line. The page's address names the line. */
export async function refreshLineUser(request: LoadRequest, address: string): Promise<boolean> {
  const { details, rawContract, contracts, loadDetails } = request.stores.myLinesStore;
  const contract = contracts.find(({ id }) => address.includes(id)) ?? rawContract;
  if (!contract) return false;
  const user = details.userLine.at(contract.id);
  user.markStale();
  await loadDetails(request, ['userLine'], contract);
  return user.isLoaded;
}

export const loadMyLines: Loader = async (request) =>
  (await import('./requests/requests')).loadMyLines(request);
