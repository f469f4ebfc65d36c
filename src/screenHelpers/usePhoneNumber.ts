import { useEffect, useState } from 'react';

import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { isPhoneNumber } from '@/core/utils/phoneNumbers';

/** The customer's number, when they sign in by it; "" until that is known, and for everybody else. */
export function usePhoneNumber(): string {
  const { biometryStore } = useStores();
  const [phoneNumber, setPhoneNumber] = useState('');
  useEffect(() => {
    void biometryStore.getValueFromBiometry(Service.LOGIN).then((login) => {
      if (login && isPhoneNumber(login.secret)) setPhoneNumber(login.secret);
    });
  }, [biometryStore]);
  return phoneNumber;
}
