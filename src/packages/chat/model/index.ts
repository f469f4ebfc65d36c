export * from './dates';
export * from './enums';
export * from './messages';
export * from './structures';
