import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useContext, useState } from 'react';

import type { Toggle } from '@/core/config/remote/DistantConfigStore';
import { useStores } from '@/core/stores';
import { alphabeticOrder } from '@/core/utils/texts';
import { IconName, Title, ToasterContext } from '@/design/app';

import { Field, Panel, SwitchLine } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { TogvaneAdd } from '../config/TogvaneAdd';
import { holds } from '../texts';

const ToggleRow = observer(function ToggleRow({ name, toggle }: { name: string; toggle: Toggle }) {
  const toaster = useContext(ToasterContext);

  function change(enabled: boolean) {
    toaster.show({
      title: `Le flag ${name} a bien été changé : `,
      description: String(enabled),
      duration: 1000,
      iconName: IconName.CHECK_CIRCLE,
    });
    runInAction(() => (toggle.enabled = enabled));
  }

  return (
    <Panel flat backgroundColor="MAIN_FADE">
      <SwitchLine
        id={`toggleFlag-${name}`}
        title={name}
        checked={Boolean(toggle.enabled)}
        onChange={change}
      />
    </Panel>
  );
});

/** Switches the operator's toggles on this phone, until the operator sends other ones. */
export const TogvaneOverrider = observer(function TogvaneOverrider() {
  const { distantToggles } = useStores().distantConfigStore;
  const [search, setSearch] = useState('');
  const header = (
    <>
      <TogvaneAdd />
      <Title level="FIVE">Search Flag</Title>
      <Field placeholder="Search flag" testId="searchInput" value={search} onType={setSearch} />
    </>
  );
  return (
    <ToolPage id="togvaneScrollView" bounce={false} header={header}>
      {Object.entries(distantToggles)
        .filter(([name]) => holds(name, search))
        .sort(([a], [b]) => alphabeticOrder(a, b))
        .map(([name, toggle]) => (
          <ToggleRow key={name} name={name} toggle={toggle} />
        ))}
    </ToolPage>
  );
});
