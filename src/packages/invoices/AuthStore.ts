/*
 * Holds one observable id, empty until setId is called; autoBind lets setId be handed on as a bare
 * function.
 */
import { makeAutoObservable } from 'mobx';

/** Whose invoices are shown. */
export class AuthStore {
  id = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setId(id: string): void {
    this.id = id;
  }
}
