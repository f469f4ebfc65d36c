export const customizeLinesScreen = {
  RENAME_ALL_LINES: 'RenameAllLinesScreen',
  RENAME_MY_LINE: 'RenameMyLineScreen',
  RENAME_LINE_SUCCESS: 'RenameLineSuccess',
} as const;

/** The step of the first launch that embeds the list of all lines. */
export const onboardingLinesScreen = 'LinesScreen';
