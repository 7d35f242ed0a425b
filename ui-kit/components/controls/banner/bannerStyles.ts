/*
 * Builds the styles of the carousel and its slides; the absolute root lets the arrows lie over the
 * pictures.
 */
import { StyleSheet } from 'react-native';

export const bannerRotatorStyles = (height: number) =>
  StyleSheet.create({
    bannerRotatorRoot: { flex: 1, height, width: '100%', position: 'absolute' },
    bannerRotator: { width: '100%', justifyContent: 'center' },
  });

export const bannerRotatorSlideStyles = () =>
  StyleSheet.create({ bannerSlideBackground: { flex: 1, padding: 16, alignItems: 'flex-end' } });
