import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { deviceKey } from '@/platform/deviceKey';

/** By its length and its ends, a key shows whether the application was built with a proper one. */
function checkForm(key: string, kaleon: KaleonHandler): void {
  const form = {
    isNotNull: Boolean(key),
    validEnd: key.endsWith('z'),
    validLength: key.length === 16,
    validStart: key.startsWith('A'),
  };
  if (Object.values(form).includes(false)) {
    kaleon.traceError({ name: 'Wrong decrypt key' }, 'decrypt', form);
  }
}

/** The plain text of an encrypted setting; empty when it can't be read. */
export async function decrypt(text: string, kaleon: KaleonHandler): Promise<string> {
  try {
    const key = await deviceKey.getKey();
    checkForm(key, kaleon);
    // Few customers ever need it.
    const { decryptText } = await import('./cipher');
    return decryptText(text, key);
  } catch (error) {
    kaleon.traceError(error);
    return '';
  }
}
