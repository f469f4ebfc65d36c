import type { UriKey } from '@/core/config/tables/uri';
import { Link } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

interface ContractPageLinkProps {
  uriKey: UriKey;
  idContract: string;
  /** The name of the press in tags. */
  nomclic: string;
  /** Also the title of the page. */
  children: string;
}

/** Leads to one of the operator's pages about a line. */
export function ContractPageLink({ uriKey, idContract, nomclic, children: title }: ContractPageLinkProps) {
  const openPage = useWebView();
  const open = () =>
    void openPage({
      params: { uriKey, uriParams: { id: idContract }, title },
      tagParams: { categorieclic: 'Ma_conso', nomclic },
    });
  return <Link onClick={open}>{title}</Link>;
}
