import { createContext } from 'react';

/** What a block tells the components inside it: whether they stand on a dark background. */
export const StatesContext = createContext({ inverted: false });
