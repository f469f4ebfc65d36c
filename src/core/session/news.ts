import { observable, runInAction } from 'mobx';

import { packageSession } from './packageSession';

/** What a customer should hear, wherever they are by now. */
export interface News {
  title: string;
  description?: string;
  /** Leads to where they can see it. */
  onPress?: () => void;
}

interface ToldNews extends News {
  outcome: 'accepted' | 'refused' | 'unanswered';
}

/** What is still to be told, the oldest first. The application shows it above whatever screen is open. */
export const untold = observable.array<ToldNews>([], { deep: false });

packageSession.onEnd(() => runInAction(() => untold.clear()));

export const tellCustomer = (news: ToldNews): void => runInAction(() => void untold.push(news));
