import type { MigratedStores } from './MigratedStores';

/** A migration whose failure is traced, and neither stops the others nor has them run again. */
export const quietly =
  (migrate: (stores: MigratedStores) => void | Promise<void>) =>
  async (stores: MigratedStores): Promise<void> => {
    try {
      await migrate(stores);
    } catch (error) {
      stores.kaleon.traceError(error, 'migration');
    }
  };
