import { getPreferredLanguage } from '@/platform/locale';

import { setResources, type Resources } from './translate';

const FALLBACK = 'pl';

/** The texts of all screens together are too heavy for the first load: they come behind the start picture. */
const loadOwnResources = async (): Promise<Record<string, Resources>> => ({
  [FALLBACK]: (await import('./TranslationResources')).TranslationResources,
});

interface I18nOptions {
  resources?: Record<string, Resources>;
  language?: string;
  fallback?: string;
}

/** Chooses the texts, once for each process. */
export async function startI18n(options: I18nOptions = {}) {
  const { language = getPreferredLanguage() ?? FALLBACK, fallback = FALLBACK } = options;
  const resources = options.resources ?? (await loadOwnResources());
  const texts = resources[language.toLowerCase()] ?? resources[fallback.toLowerCase()];
  if (!texts) throw new Error(`No texts for "${language}"`);
  setResources(texts);
}

let texts: Promise<void> | undefined;

/** Resolves when every screen has its texts; asked again after a failure, it tries again. */
export const loadTexts = () =>
  (texts ??= startI18n().catch((error: unknown) => {
    texts = undefined;
    throw error;
  }));
