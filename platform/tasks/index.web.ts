/** Tasks run in the order in which they are handed in. Not every browser takes any. */
const tasks = (globalThis as { scheduler?: Scheduler }).scheduler;

/** Work that the drawing under way need not wait for: the page may paint and take presses before it. */
export const inOwnTask = <Result>(work: () => Promise<Result>): Promise<Result> =>
  tasks ? (tasks.postTask(work) as Promise<Result>) : work();

/** In a browser React Native is a library like any other, and the heaviest. An import would run it at once. */
const ownPreparations = [
  () => void require('react-native-web/dist/exports/StyleSheet'),
  () => void require('react-native-web/dist/exports/View'),
];

/** Makes one thing ready after the other and then starts, so that the page answers in between. */
export function startInSteps(preparations: (() => unknown)[], start: () => void): void {
  if (tasks) [...ownPreparations, ...preparations, start].forEach((step) => void tasks.postTask(step));
  else start();
}
