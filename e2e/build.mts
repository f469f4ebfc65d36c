import { build, buildGallery } from '../scripts/lib/build.mjs';

/** Walks always go through the application, and the gallery of components, as their sources stand. */
export default async function buildFirst() {
  for (const { passed, output } of await Promise.all([build(), buildGallery()])) {
    if (!passed) throw new Error(output);
  }
}
