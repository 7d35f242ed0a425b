/** The width of the side drawer that stays open where there is room for one. */
export const drawerWidth = (windowWidth: number) => Math.max(windowWidth, 4) * 0.25;

/** No wider than the column of a wide screen. */
const WIDEST = 752;

/** How much room a banner takes in a window of this width. */
export function bannerSizes(windowWidth: number, isPhone: boolean) {
  const room = isPhone ? windowWidth : windowWidth - drawerWidth(windowWidth);
  const available = Math.min(Math.max(room, 1), WIDEST);
  const slideWidth = available * (isPhone ? 0.85 : 0.7);
  return { available, slideWidth, height: isPhone ? 180 : slideWidth / 1.5 };
}
