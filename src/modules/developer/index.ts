import type * as DeveloperMode from './developerMode';

/** All that a customer's build knows of the developers' tools. */
const absent: typeof DeveloperMode = {
  developerRoutes: [],
  developerLoginRoutes: [],
  developerLevels: [],
  DeveloperEntry: () => null,
};

// The setting is read here, and not from `buildSettings`, for the bundler to see it: a build without it holds
// none of the tools' code.
export const { developerRoutes, developerLoginRoutes, developerLevels, DeveloperEntry } = process.env
  .EXPO_PUBLIC_DEVELOPER_MODE
  ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import could not be left out
    (require('./developerMode') as typeof DeveloperMode)
  : absent;
