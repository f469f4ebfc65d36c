import { currentSlide } from './currentSlide';

it.each([
  // Five narrow slides, of which two are seen.
  [{ offset: 0, visible: 400, content: 1000, width: 200, count: 5 }, 0],
  [{ offset: 190, visible: 400, content: 1000, width: 200, count: 5 }, 1],
  [{ offset: 600, visible: 400, content: 1000, width: 200, count: 5 }, 4],
  // All of them fit.
  [{ offset: 0, visible: 400, content: 300, width: 100, count: 3 }, 0],
  [{ offset: -30, visible: 400, content: 1000, width: 200, count: 5 }, 0],
  [{ offset: 0, visible: 400, content: 0, width: 200, count: 0 }, 0],
])('%j shows slide %d', (state, slide) => {
  expect(currentSlide(state)).toBe(slide);
});
