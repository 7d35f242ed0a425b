/** Stands for the lists of `Animated` in a browser: with them, every list would be part of the first load. */
export default function AnimatedList(): never {
  throw new Error('Animated lists are left out in a browser: see metro.config.js');
}
