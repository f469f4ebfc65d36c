import { loaderLogoAnimationNoText, steadyLogoAnimation } from './logoAnimations';
import { frameOf } from './lottie';
import { loaderLogoAnimation } from './titledLogoAnimation';

const shown = (animation: typeof steadyLogoAnimation, frame: number) =>
  frameOf(animation, frame).map(({ opacity, ...shape }) => [
    'href' in shape ? 'name' : shape.d.includes('A') ? 'dot' : 'leg',
    Number(opacity.toFixed(2)),
  ]);

test.each([
  ['begins with its dots', 3, ['dot', 'dot']],
  ['has its legs in their place', 15, ['leg', 'leg']],
  ['bears its name', 50, ['dot', 'leg', 'leg', 'name']],
  ['ends empty', 75, []],
])('the titled logo %s', (_what, frame, expected) => {
  expect(shown(loaderLogoAnimation, frame).map(([kind]) => kind)).toEqual(expected);
});

test('the logo fades, and the steady one never leaves', () => {
  expect(shown(loaderLogoAnimationNoText, 71.5)).toEqual([
    ['leg', 0.5],
    ['leg', 0.5],
  ]);
  expect(shown(steadyLogoAnimation, 59.9)).toContainEqual(['leg', 1]);
});

test('what a layer moves goes with it', () => {
  const [, rightLeg] = frameOf(loaderLogoAnimationNoText, 25);
  expect(rightLeg?.transform).toBe('matrix(1.4375 0 0 1.4375 133.0165 112)');
});
