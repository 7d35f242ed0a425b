import type { FontSource } from 'expo-font';
import { useEffect, useState } from 'react';

/** The app does not wait longer for a typeface: until it comes, the system's stands in. */
const PATIENCE = 3000;

const load = async (name: string, address: FontSource) => {
  const face = new FontFace(name, `url(${address as string})`);
  document.fonts.add(face);
  await face.load();
};

/** Loads typefaces, each under its name; true when all are there. One that cannot be had does not hold up the app. */
export function useFonts(faces: Record<string, FontSource>): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const limit = setTimeout(() => setReady(true), PATIENCE);
    void Promise.allSettled(Object.entries(faces).map(([name, address]) => load(name, address))).then(() =>
      setReady(true),
    );
    return () => clearTimeout(limit);
  }, [faces]);
  return isReady;
}
