import { useEffect, useState } from 'react';

import { graphQlStatus, isGraphQLUp } from '@/core/services/isGraphQLUp';
import type { GatewayState } from '@/core/services/isGraphQLUp';
import { Tag, Text, View } from '@/design/app';
import { useEnv } from '@/screenHelpers/config/useEnv';

/** Whether the gateway of the current environment answers. */
export function GraphqlApiStatus({ small = false }: { small?: boolean }) {
  const { currentEnvType } = useEnv();
  const [state, setState] = useState<GatewayState>();

  useEffect(() => {
    // A slow answer of the environment before says nothing of this one.
    let isCurrent = true;
    void isGraphQLUp().then((answer) => isCurrent && setState(answer));
    return () => void (isCurrent = false);
  }, [currentEnvType]);

  const status = state?.graphQLStatus ?? graphQlStatus.UNKNOWN;
  return (
    <View align="ALIGNED_START">
      <Tag
        label={`${small ? '\u2638\uFE0F' : 'GraphQL:'} ${status}`}
        variant={status === graphQlStatus.UP ? 'SUCCESS' : 'INFO'}
      />
      {!!state?.error && <Text level="THREE">{state.error}</Text>}
    </View>
  );
}
