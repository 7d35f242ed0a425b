/*
 * Maps the names of five typefaces to their bundled files, for App to load through useFonts. Each
 * key is the file's name without its extension.
 */
import bold from '@/assets/fonts/qenta/otf/Qenta_Text-Bold.otf';
import extrabold from '@/assets/fonts/qenta/otf/Qenta_Text-Extrabold.otf';
import light from '@/assets/fonts/qenta/otf/Qenta_Text-Light.otf';
import regular from '@/assets/fonts/qenta/otf/Qenta_Text-Regular.otf';
import thin from '@/assets/fonts/qenta/otf/Qenta_Text-Thin.otf';

export const faces = {
  'Qenta_Text-Bold': bold,
  'Qenta_Text-Extrabold': extrabold,
  'Qenta_Text-Light': light,
  'Qenta_Text-Regular': regular,
  'Qenta_Text-Thin': thin,
};
