import { runInAction } from 'mobx';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button } from '@/design/app';

import { Field, SwitchLine } from '../components/pieces';

/** Adds a toggle that the operator does not send yet, or replaces the one of that name. */
export function TogvaneAdd() {
  const { distantConfigStore } = useStores();
  const [name, setName] = useState('');
  const [enabled, setEnabled] = useState(true);

  function add() {
    runInAction(() => (distantConfigStore.distantToggles[name] = { enabled, name, variants: [] }));
    setName('');
    setEnabled(true);
  }

  return (
    <>
      <Field label="Add key" placeholder="Add key" testId="addFlagInput" value={name} onType={setName} />
      <SwitchLine title="Is key enable by default ? " checked={enabled} onChange={setEnabled} />
      <Button variant="PRIMARY" testId="addFlagCta" onClick={add}>
        Add
      </Button>
    </>
  );
}
