import { expect, test } from '@playwright/test';

import { build, buildForDevelopers, buildGallery } from '../scripts/lib/build.mjs';

/** Walks always go through a site as its sources stand. */
const sites = {
  'The application': build,
  'The gallery of components': buildGallery,
  'The site for developers': buildForDevelopers,
};

for (const [name, buildSite] of Object.entries(sites)) {
  test(`${name} is built`, async () => {
    test.setTimeout(0);
    const { passed, output } = await buildSite();
    expect(passed, output).toBe(true);
  });
}
