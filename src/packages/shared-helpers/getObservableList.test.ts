/*
 * Runs getObservableList through MobX itself, once on a single class and once on a child class, to
 * see that changes arrive and that getters become computed.
 */
import { autorun, isComputedProp, makeObservable, runInAction } from 'mobx';

import { getObservableList } from './getObservableList';

class Basket {
  prices = [1];
  label?: string;

  constructor() {
    makeObservable(this, getObservableList(this));
  }

  get total(): number {
    return this.prices.reduce((sum, price) => sum + price, 0);
  }

  set firstPrice(price: number) {
    this.prices = [price];
  }

  add(price: number): void {
    this.prices.push(price);
  }
}

test('fields are observed, getters derived, and methods stay with their store', () => {
  const basket = new Basket();
  const totals: number[] = [];
  autorun(() => totals.push(basket.total));
  // Taken off its store, add still finds its prices, because actionBound ties it to the instance.
  const { add } = basket;
  add(2);
  runInAction(() => {
    basket.firstPrice = 5;
  });
  // 1 on the first run, 1 + 2 = 3 after the push, then 5 once the setter has replaced the list.
  expect(totals).toEqual([1, 3, 5]);
});

test('the getters of a parent class are derived too', () => {
  class Summary {
    price = 1;

    get total(): number {
      return this.price * 2;
    }
  }
  class Details extends Summary {
    constructor() {
      super();
      // The prototype of Details has no total of its own; only the walk up to that of Summary
      // finds it.
      makeObservable(this, getObservableList(this));
    }
  }
  expect(isComputedProp(new Details(), 'total')).toBe(true);
});
