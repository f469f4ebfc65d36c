import isEqual from 'lodash/isEqual';

import { Fetched } from '@/core/gateway/Fetched';
import { CourseType, CreationCourseAction } from '@/packages/shared-helpers';

import { addProductListToCourseResolver, createCartResolver, createCourseResolver } from '../documents/cart';
import { whole } from '../documents/resolver';
import type { Line } from './requests';

/** One cart at the back end, with its course and the products that are attached to that. */
export class RemoteCart {
  readonly id: Fetched<string>;
  private courseId?: string;
  /** Unknown while a list is on its way, and after one has failed. */
  private attached?: string[];
  private lastAttempt: Promise<unknown> = Promise.resolve();

  constructor(private readonly line: Line) {
    this.id = new Fetched(line.tracer, 'createCart');
  }

  /** Creates it once. */
  create(): Promise<boolean> {
    return this.id.load(async () =>
      String(
        await whole(
          createCartResolver({ xBench: this.line.xBench }),
          (data) => data.panier_ajouterPanier?.idPanier || undefined,
        ),
      ),
    );
  }

  async requireId(): Promise<string> {
    await this.create();
    if (!this.id.value) throw new Error('The cart could not be created');
    return this.id.value;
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
    const courseId = (this.courseId ??= await this.createCourse(cartId));
    const body = { products: gencodes.map((gencode) => ({ gencode })) };
    this.attached = undefined;
    await whole(
      addProductListToCourseResolver({ cartId, courseId, body, xBench: this.line.xBench }),
      (data) => data,
    );
    this.attached = gencodes;
    return cartId;
  }

  private async createCourse(cartId: string): Promise<string> {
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
