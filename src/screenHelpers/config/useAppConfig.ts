import { useEffect, useState } from 'react';

import { updateAppConfig } from '@/core/config/appConfig';
import { isRecord, readRecord } from '@/core/persistence/readRecord';
import { storage } from '@/platform/storage';

/** Puts the configuration in force that a developer chose to keep. True once it was looked for. */
export function useAppConfig(): boolean {
  const [isRead, setRead] = useState(false);
  useEffect(() => {
    storage.getItem('appConfig').then(
      (stored) => {
        const config = readRecord(stored);
        if (isRecord(config?.dev) && config.dev.persistOverrideConfig === true) updateAppConfig(config);
        setRead(true);
      },
      // Nobody knows then whether there is one.
      () => {},
    );
  }, []);
  return isRead;
}
