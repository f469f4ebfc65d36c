import { buildForPhone } from '../scripts/lib/build.mjs';

/** Walks always run the bundle as its sources stand. */
export default async function build() {
  const { passed, output } = await buildForPhone();
  if (!passed) throw new Error(output);
}
