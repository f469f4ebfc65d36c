declare namespace NodeJS {
  /** A setting is a text or missing. Expo's own types would let it pass as anything. */
  interface ProcessEnv {
    [name: string]: string | undefined;
  }
}
