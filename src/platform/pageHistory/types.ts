/** The history of the web page, for packages that the web customer area mounts. The application never uses it. */
export interface PageHistory {
  /** Without query and fragment. */
  path: () => string;
  push(address: string): void;
  replace(address: string): void;
  back(): void;
  /** Returns the function that unsubscribes. */
  subscribe: (onChange: () => void) => () => void;
}
