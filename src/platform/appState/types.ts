/** `active` in the foreground. `inactive` is a moment in between, as under the system's own dialogs. */
export type ApplicationState = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): ApplicationState;
  /** Tells of each change; returns what ends it. */
  onChange(listener: (state: ApplicationState) => void): () => void;
}
