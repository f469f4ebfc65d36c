import { inProject } from './project.mjs';

/** With these settings, Expo builds the gallery of components instead of the application. */
export const galleryInstead = {
  EXPO_OVERRIDE_METRO_CONFIG: inProject('src/design/gallery/metro.config.js'),
};
