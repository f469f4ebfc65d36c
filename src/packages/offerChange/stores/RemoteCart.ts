import isEqual from 'lodash/isEqual';

import { Fetched } from '@/core/gateway/Fetched';
import { CourseType, CreationCourseAction } from '@/packages/shared-helpers';

import { addProductListToCourseResolver, createCartResolver, createCourseResolver } from '../documents/cart';
import { whole } from '../documents/resolver';
import type { Line } from './requests';

/** One cart at the back end, with its course and the products that are attached to that. */
export class RemoteCart {
  readonly createCartResponse: Fetched<string>;
  private courseId?: string;
  /** Unknown while a list is on its way, and after one has failed. */
  private attached?: string[];
  private lastAttempt: Promise<unknown> = Promise.resolve();

  constructor(private readonly line: Line) {
    this.createCartResponse = new Fetched(line.tracer, 'createCart');
  }

  /** Creates it once: its course and products stay with it, however long the customer takes. */
  createCart(): Promise<boolean> {
    const { isLoaded } = this.createCartResponse;
    return isLoaded ? Promise.resolve(true) : this.createCartResponse.load(() => this.fetchCartCreation());
  }

  async requireId(): Promise<string> {
    await this.createCart();
    if (!this.createCartResponse.value) throw new Error('The cart could not be created');
    return this.createCartResponse.value;
  }

  /** Resolves to the cart's id once it holds exactly these products. Attempts take turns, so the last one stands. */
  fill(gencodes: string[]): Promise<string> {
    const attempt = this.lastAttempt.then(() => this.attach(gencodes));
    this.lastAttempt = attempt.catch(() => undefined);
    return attempt;
  }

  private async attach(gencodes: string[]): Promise<string> {
    const cartId = await this.requireId();
    if (isEqual(this.attached, gencodes)) return cartId;
    const courseId = (this.courseId ??= await this.fetchCourseCreation(cartId));
    this.attached = undefined;
    await this.fetchAddProductToCourse(cartId, courseId, gencodes);
    this.attached = gencodes;
    return cartId;
  }

  private async fetchCartCreation(): Promise<string> {
    const id = await whole(
      createCartResolver({ xBench: this.line.xBench }),
      (data) => data.panier_ajouterPanier?.idPanier || undefined,
    );
    return String(id);
  }

  private fetchAddProductToCourse(cartId: string, courseId: string, gencodes: string[]) {
    const body = { products: gencodes.map((gencode) => ({ gencode })) };
    return whole(
      addProductListToCourseResolver({ cartId, courseId, body, xBench: this.line.xBench }),
      (data) => data,
    );
  }

  private async fetchCourseCreation(cartId: string): Promise<string> {
    const { contractId: idContrat, xBench } = this.line;
    const parcours = {
      typeAction: CreationCourseAction.INIT,
      typeParcours: CourseType.MIGRATION_OP,
      idPU: '',
      idContrat,
    };
    const body = { contextProduit: { contextService: { parcours } } };
    return String(
      await whole(
        createCourseResolver({ cartId, body, xBench }),
        (data) => data.panier_ajouterParcours?.idParcours || undefined,
      ),
    );
  }
}
