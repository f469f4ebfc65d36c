import { build } from '../scripts/lib/build.mjs';

/** Walks always go through the application as its sources stand. */
export default async function buildFirst() {
  const { passed, output } = await build();
  if (!passed) throw new Error(output);
}
