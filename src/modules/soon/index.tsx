import { Screen } from '@/components/screen/Screen';
import type { RouteName } from '@/navigation/RouteParams';
import type { RouteRow } from '@/navigation/routes';

import { SoonScreen } from './screens/SoonScreen';
import { t } from './wording.fr';
import type { Subject } from './wording.fr';

const titleOf = (subject: Subject) => t(`soon.subjects.${subject}`);

/** The routes of a feature that isn't there yet, each with a header that leads back. */
export const soon = (subject: Subject, ...names: RouteName[]): RouteRow[] =>
  names.map((name) => ({
    name,
    screen: SoonScreen,
    options: () => ({ headerShown: true, title: titleOf(subject) }),
  }));

/** The tab of a feature that isn't there yet. */
export const soonTab = (subject: Subject) =>
  function SoonTab() {
    return (
      <Screen header="tab" title={titleOf(subject)} scroll={false} padded={false}>
        <SoonScreen />
      </Screen>
    );
  };

export { SoonScreen };
export { SoonMessage } from './components/SoonMessage';
