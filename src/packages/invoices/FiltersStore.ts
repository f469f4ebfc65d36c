import { makeAutoObservable } from 'mobx';

import { InvoicesFilterType } from './enums';
import type { InvoiceFilter } from './types';

/** What the customer narrows the list to: by kind, by year and by line. */
export class FiltersStore {
  /** No value stands here twice. */
  filters: InvoiceFilter[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get types(): InvoiceFilter[] {
    return this.ofType(InvoicesFilterType.TYPES);
  }

  get years(): InvoiceFilter[] {
    return this.ofType(InvoicesFilterType.YEARS);
  }

  get lines(): InvoiceFilter[] {
    return this.ofType(InvoicesFilterType.LINES);
  }

  /** Those that are applied to the list. */
  get actives(): InvoiceFilter[] {
    return this.filters.filter(({ active }) => active);
  }

  /** Offers these values. With `keep`, those that are known stay, with what the customer did to them. */
  setFilters(types: string[], years: (string | number)[], lines: string[], keep = false): void {
    if (!keep) this.filters = [];
    this.offer(InvoicesFilterType.TYPES, types);
    this.offer(InvoicesFilterType.YEARS, years);
    this.offer(InvoicesFilterType.LINES, lines);
  }

  toggle(value: string): void {
    const filter = this.find(value);
    if (filter) filter.selected = !filter.selected;
  }

  /** Applies what is ticked. */
  save(): void {
    for (const filter of this.filters) filter.active = filter.selected;
  }

  /** Drops what was ticked and not applied. */
  unselect(): void {
    for (const filter of this.filters) filter.selected = filter.active;
  }

  remove(value: string): void {
    const filter = this.find(value);
    if (filter) Object.assign(filter, { selected: false, active: false });
  }

  reset(): void {
    for (const filter of this.filters) Object.assign(filter, { selected: false, active: false });
  }

  deleteFilters(): void {
    this.filters = [];
  }

  private ofType(wanted: InvoicesFilterType) {
    return this.filters.filter(({ type }) => type === wanted);
  }

  private find(wanted: string) {
    return this.filters.find(({ value }) => value === wanted);
  }

  private offer(type: InvoicesFilterType, values: (string | number)[]) {
    for (const value of values.map(String)) {
      if (!this.find(value)) this.filters.push({ value, type, selected: false, active: false });
    }
  }
}
