/** Content from outside may give a text where a handler belongs: that is no handler. */
export const callable = <Handler extends (...args: never[]) => unknown>(handler?: Handler | boolean) =>
  typeof handler === 'function' ? handler : undefined;
