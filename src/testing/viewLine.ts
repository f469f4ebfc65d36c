import { observable, runInAction } from 'mobx';

import type { RootStore, Stores } from '@/core/stores';

/** Has a line on view of which nothing else is known. */
export const viewLine = ({ lineSelectoreStore: lines }: RootStore, id: string): void =>
  runInAction(() => {
    lines.lineSelectorData = { contratsSignes: { items: [{ id }] } };
    lines.currentContractId = id;
  });

/** Stands for the line selector where a store is built alone. */
export const viewingLine = (id?: string) =>
  ({ lineSelectoreStore: observable({ currentContractId: id }) }) as Pick<Stores, 'lineSelectoreStore'>;
