import { useMemo } from 'react';

import { HeaderTitleNav } from '@/components/headers/HeaderTitleNav';
import { HeaderBack } from '@/components/headers/standardHeader';
import { getEnvConfig } from '@/core/config/environments';
import { sendWithToken } from '@/core/gateway/sendWithToken';
import { useKaleon } from '@/core/logger/KaleonProvider';
import { trackerIdHandler } from '@/core/logger/trackerId';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { Resolver } from '@/packages/kit';
import type { LoggerConfig, PackageProps, PlatformHandler, Tag } from '@/packages/kit';
import { useTags } from '@/screenHelpers/tags/useTags';

const customHeader = { headerLeft: HeaderBack, headerTitle: HeaderTitleNav };

/** What every host screen gives its package's `App`. Call it in an observer, and override what differs. */
export function usePackageHost() {
  const stores = useStores();
  const { authStore, webviewStore } = stores;
  const { authToken: accessToken, idPerson, login } = authStore;
  const { sendTags } = useTags();

  return useMemo(() => {
    const platformHandler: PlatformHandler = {
      uri: { openUrl: (uri, options) => webviewStore.open({ ...options, uri }) },
    };
    const xTrackerId = trackerIdHandler.getTrackerID();
    return {
      routeResolver: Resolver.NATIVE,
      customHeader,
      personId: idPerson,
      oauthClient: { payload: { id_personne: idPerson, login, user_type: 'CLIENT' } },
      dataConfig: {
        config: {
          accessToken,
          host: getEnvConfig('api_graphql_base'),
          xTrackerId,
          sendWithToken: (send) => sendWithToken(stores, stores.signOuts.watch(), send),
        },
        rest: { config: { accessToken, host: getEnvConfig('api_base') } },
      },
      platformHandler,
      sendTags: (tag: Tag) => void sendTags(tag.event ? TagCoType.CLIC : TagCoType.PAGE, tag as TagFields),
    } satisfies PackageProps;
  }, [accessToken, idPerson, login, sendTags, stores, webviewStore]);
}

/** The `kaleonLogger` of a package that traces: its records wait in the application's own queue. */
export function usePackageLogger(application: string): LoggerConfig {
  const { environnement, st, storageMethod, urlEndpoint } = useKaleon().kaleonConfig;
  return useMemo(
    () => ({ application, environnement, st, storageMethod, urlEndpoint }),
    [application, environnement, st, storageMethod, urlEndpoint],
  );
}
