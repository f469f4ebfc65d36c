import { createMemoryHistory } from './memoryHistory';

export const pageHistory = createMemoryHistory();
