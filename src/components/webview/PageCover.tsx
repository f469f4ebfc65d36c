import { Button } from '@/design/app';

import { FailureCover, LoadingCover, LoadingMark } from './covers';
import { SessionWait } from './SessionWait';
import { PageState } from './usePageState';
import { t } from './wording.fr';

interface PageCoverProps {
  state: PageState;
  onRetry: () => void;
  /** Asks anew for a page that says nothing. Absent where that would send something twice. */
  onNewAttempt?: () => void;
  /** The page need not wait for the customer's session any longer. */
  onGoOn: () => void;
}

/** What stands over a page that isn't there, or that would lead the customer on as a stranger. */
export function PageCover({ state, onRetry, onNewAttempt, onGoOn }: PageCoverProps) {
  switch (state) {
    case PageState.SHOWN:
      return null;
    case PageState.LOADING:
    case PageState.HANDING_OVER:
      return <LoadingCover />;
    case PageState.OVERDUE:
      return (
        <FailureCover
          title={t('components.webview.overdueTitle')}
          text={t(`components.webview.${onNewAttempt ? 'failedText' : 'overdueFormText'}`)}
        >
          {onNewAttempt && (
            <Button variant="PRIMARY" onClick={onNewAttempt}>
              {t('common.retry')}
            </Button>
          )}
        </FailureCover>
      );
    case PageState.COMING:
      return <LoadingMark />;
    case PageState.WAITING:
    case PageState.STALE:
      return <SessionWait onEnd={onGoOn} />;
    case PageState.FAILED:
      return (
        <FailureCover title={t('components.webview.failedTitle')} text={t('components.webview.failedText')}>
          <Button variant="PRIMARY" onClick={onRetry}>
            {t('common.retry')}
          </Button>
        </FailureCover>
      );
  }
}
