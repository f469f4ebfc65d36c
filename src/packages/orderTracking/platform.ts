import type { PostedForm } from '@/core/webview/postedForm';
import { usePlatformContext } from '@/packages/kit';
import type { PlatformHandler } from '@/packages/kit';

export interface PageOptions extends Partial<PostedForm> {
  title?: string;
  isAuthentSupport?: boolean;
  /** The customer sent what they had entered. */
  onFormSent?: () => void;
  /** Hears of each address of the page until that is closed, and may close it. */
  onChangeUrl?: (url: string, close: () => void) => void;
  /** The page was closed, by whoever. */
  onClose?: () => void;
}

export interface CalendarEntry {
  title: string;
  dateStart: string;
  dateEnd: string;
}

export interface OrderPlatform extends PlatformHandler {
  uri: {
    openUrl: (url: string, options?: PageOptions) => void;
    /** Takes a path of the REST host. Rejects when the system can't open it. */
    downloadFromUrl: (path: string) => Promise<void>;
    /** Never rejects. `denied`: the person has just said no. `blocked`: only the settings can allow it. */
    openCalendar: (entry: CalendarEntry) => Promise<'saved' | 'denied' | 'blocked' | 'failed'>;
  };
}

export const usePlatform = (): OrderPlatform['uri'] => usePlatformContext<OrderPlatform>().uri;
