import type { Operator } from '../../operator';
import { Box } from './Box';

/** The customers' boxes, and where the phone is. */
class Homes {
  /** By their accounts at the operator. */
  readonly boxes = new Map([
    ['PFS81001004', new Box('corandel')],
    ['PFS81011001', new Box('zolv')],
  ]);
  /** The account of the box that the controls act on, and whose Wi-Fi the phone is on when it is at home. */
  pfsId = 'PFS81001004';
  isAtHome = true;

  get box(): Box {
    return this.boxes.get(this.pfsId)!;
  }
}

const firstDay = () => new Homes();

export const homesOf = (operator: Operator): Homes => operator.remember(firstDay);
