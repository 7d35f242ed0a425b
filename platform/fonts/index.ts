import { useFonts as useExpoFonts, type FontSource } from 'expo-font';

/** Loads typefaces, each under its name; true when all are there. One that cannot be had does not hold up the app. */
export function useFonts(faces: Record<string, FontSource>): boolean {
  const [loaded, error] = useExpoFonts(faces);
  return loaded || error !== null;
}
