/*
 * Checks the plain arithmetic behind the banners without drawing them: their sizes, the look of a
 * slide off the middle and the time it stays.
 */
import { bannerAnimation } from './bannerAnimation';
import { slideSeconds } from './BannerItem';
import { bannerSizes } from './bannerSizes';

// On the tablet the drawer takes 250 of 1000; of the 750 left a slide gets 0.7, which is 525, and
// 525 / 1.5 gives the height.
test.each([
  ['a phone', 400, true, { available: 400, slideWidth: 340, height: 180 }],
  ['no room at all', 0, true, { available: 1, slideWidth: 0.85, height: 180 }],
  ['a tablet', 1000, false, { available: 750, slideWidth: 525, height: 350 }],
])('banners on %s', (_name, width, isPhone, sizes) => {
  expect(bannerSizes(width, isPhone)).toEqual(sizes);
});

test.each([
  [0, 1, 0],
  [0.5, 0.6, 50],
  [-1.5, 0.2, -150],
])('a slide %d from the middle', (position, opacity, translateX) => {
  const style = bannerAnimation(100)(position);
  expect(style.opacity).toBeCloseTo(opacity);
  expect(style.transform).toEqual([{ translateX }]);
});

// NaN > 0 is false, so it too falls back to 3.
test.each([
  [5, 5],
  [undefined, 3],
  [0, 3],
  [NaN, 3],
])('a banner given %d seconds stays %d', (slideTime, seconds) => {
  expect(slideSeconds({ slideTime })).toBe(seconds);
});
