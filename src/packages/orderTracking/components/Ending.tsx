import { observer } from 'mobx-react-lite';

import type { Order as Operation } from '@/core/gateway/Order';
import { AlertState } from '@/design/editions/orderTracking';

import { textsAt } from '../wording.fr';
import { Notice } from './pieces';

const text = textsAt('components.Error.unanswered');

interface EndingProps {
  of: Pick<Operation, 'hasFailed' | 'isUnanswered'>;
  /** What to say of a refusal. */
  title: string;
  description?: string;
}

/** Says how the last attempt ended, unless it went through. */
export const Ending = observer(function Ending({ of, ...refusal }: EndingProps) {
  if (of.isUnanswered)
    return <Notice alert={AlertState.WARNING} title={text('title')} description={text('description')} />;
  return of.hasFailed && <Notice alert={AlertState.ERROR} {...refusal} />;
});
