import { useEffect, useState } from 'react';

import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { isPhoneNumber } from '@/core/utils/phoneNumbers';
import { device } from '@/platform/device';

async function findPhoneNumber(biometryStore: Stores['biometryStore']): Promise<string> {
  const login = await biometryStore.getValueFromBiometry(Service.LOGIN);
  if (login && isPhoneNumber(login.secret)) return login.secret;
  const own = device.os() === 'android' ? await device.phoneNumber() : '';
  return isPhoneNumber(own) ? own : '';
}

/** The number by which the customer signs in, else the phone's own; "" until it is known, and without one. */
export function usePhoneNumber(): string {
  const { biometryStore } = useStores();
  const [phoneNumber, setPhoneNumber] = useState('');

  useEffect(() => {
    void findPhoneNumber(biometryStore).then(setPhoneNumber);
  }, [biometryStore]);

  return phoneNumber;
}
