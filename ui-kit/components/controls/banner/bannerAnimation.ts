/** Where a slide stands and how clear it is, by its distance from the middle in slides. */
export const bannerAnimation = (slideWidth: number) => (position: number) => {
  'worklet';
  return {
    transform: [{ translateX: position * slideWidth }],
    opacity: 1 - 0.8 * Math.min(Math.abs(position), 1),
  };
};
