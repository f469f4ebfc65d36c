// Its settings alone: most tests draw nothing, and need not load the rest.
import { configure } from '@testing-library/react-native/build/config';

// A screen that loads late is compiled while its test waits for it, on a processor that other checks use too.
configure({ asyncUtilTimeout: 40_000 });

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
