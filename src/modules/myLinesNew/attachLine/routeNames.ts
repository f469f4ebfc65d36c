export const attachLineScreen = { ATTACH_LINE_SCREEN: 'AttachLineScreen' } as const;
