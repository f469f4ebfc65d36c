// Its settings alone: most tests draw nothing, and need not load the rest.
import { configure } from '@testing-library/react-native/build/config';

// A screen that loads late is compiled while its test waits for it, on a processor that all other tests use too. Who
// tests a single folder hears of a wrong text sooner (`scripts/test.mjs`).
configure({ asyncUtilTimeout: Number(process.env.SECONDS_TO_APPEAR ?? 40) * 1000 });

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
