interface Kept<Value> {
  read(): Value;
  change(change: Partial<Value>): void;
}

/** Settings of the played device that outlive a reload, in the browser's storage under `device.<name>`. */
export function kept<Value extends object>(name: string, asSold: Value): Kept<Value> {
  const key = `device.${name}`;
  const read = (): Value => ({
    ...asSold,
    ...(JSON.parse(localStorage.getItem(key) ?? '{}') as Partial<Value>),
  });
  return {
    read,
    change: (change) => localStorage.setItem(key, JSON.stringify({ ...read(), ...change })),
  };
}
