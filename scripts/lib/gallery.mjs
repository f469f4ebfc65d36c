import { inProject } from './project.mjs';
import { program, run } from './run.mjs';

/** With these settings, Expo builds the gallery of components instead of the application. */
export const galleryInstead = {
  EXPO_OVERRIDE_METRO_CONFIG: inProject('src/design/gallery/metro.config.js'),
};

/** Builds the gallery's pages into a folder. */
export const buildGallery = (folder) =>
  run([...program('expo'), 'export', '--platform', 'web', '--output-dir', folder], { env: galleryInstead });
