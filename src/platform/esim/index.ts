import { TurboModuleRegistry } from 'react-native';
import type { TurboModule } from 'react-native';

import type { Esim, EsimRequest } from './types';

interface SimCardsManager extends TurboModule {
  isEsimSupported(): Promise<boolean>;
  setupEsim(request: EsimRequest): Promise<boolean>;
}

/**
 * The native half of react-native-sim-cards-manager. Its package names a main file and types that it doesn't ship,
 * and its script adds nothing to these two calls.
 */
const manager = () => TurboModuleRegistry.getEnforcing<SimCardsManager>('SimCardsManager');

export const esim: Esim = {
  isSupported: async () => manager().isEsimSupported(),
  setUp: async (request) => manager().setupEsim(request),
};
