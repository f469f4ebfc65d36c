import { Button } from '@/design/app';

import { FailureCover, LoadingCover, LoadingMark } from './covers';
import { SessionWait } from './SessionWait';
import { PageState } from './usePageState';
import { t } from './wording.fr';

interface PageCoverProps {
  state: PageState;
  /** The page was opened by a form, which is never sent twice: the way back leads to where it is made anew. */
  isForm: boolean;
  onRetry: () => void;
  /** Asks anew for a page that says nothing. */
  onNewAttempt: () => void;
  /** The page need not wait for the customer's session any longer. */
  onGoOn: () => void;
}

/** Says why there is no page. */
const Failure = ({ name, isForm, onRetry }: { name: string; isForm: boolean; onRetry: () => void }) => (
  <FailureCover
    title={t(`components.webview.${name}Title`)}
    text={t(`components.webview.${isForm ? `${name}FormText` : 'failedText'}`)}
  >
    {!isForm && (
      <Button variant="PRIMARY" onClick={onRetry}>
        {t('common.retry')}
      </Button>
    )}
  </FailureCover>
);

/** What stands over a page that isn't there, or that would lead the customer on as a stranger. */
export function PageCover({ state, isForm, onRetry, onNewAttempt, onGoOn }: PageCoverProps) {
  switch (state) {
    case PageState.SHOWN:
      return null;
    case PageState.LOADING:
    case PageState.HANDING_OVER:
      return <LoadingCover />;
    case PageState.OVERDUE:
      return <Failure name="overdue" isForm={isForm} onRetry={onNewAttempt} />;
    case PageState.COMING:
      return <LoadingMark />;
    case PageState.WAITING:
    case PageState.STALE:
      return <SessionWait onEnd={onGoOn} />;
    case PageState.FAILED:
      return <Failure name="failed" isForm={isForm} onRetry={onRetry} />;
  }
}
