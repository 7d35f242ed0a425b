import { useFonts as useExpoFonts, type FontSource } from 'expo-font';

/** Loads typefaces, each under its name; true when all are there. */
export const useFonts = (faces: Record<string, FontSource>): boolean => useExpoFonts(faces)[0];
