import { observable, runInAction } from 'mobx';

import type { RootStore } from '@/core/stores';

/** Has a line on view of which nothing else is known. */
export const viewLine = ({ lineSelectoreStore: lines }: RootStore, id: string): void =>
  runInAction(() => {
    lines.lineSelectorData = { contratsSignes: { items: [{ id }] } };
    lines.currentContractId = id;
  });

/** Stands for the other stores where one is built alone that reads the line on view. */
export const viewingLine = (id?: string) =>
  ({
    kaleon: { traceError() {} },
    appFlowStore: {},
    globalDataStore: {},
    lineSelectoreStore: observable({ currentContractId: id }),
  }) as unknown as RootStore;
