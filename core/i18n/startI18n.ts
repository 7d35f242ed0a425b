import { getPreferredLanguage } from '@/platform/locale';

import { setResources, type Resources } from './translate';
import { TranslationResources } from './TranslationResources';

const FALLBACK = 'pl';
const ownResources: Record<string, Resources> = { [FALLBACK]: TranslationResources };

interface I18nOptions {
  resources?: typeof ownResources;
  language?: string;
  fallback?: string;
}

/** Chooses the texts, once, before the first screen is drawn. */
export function startI18n(options: I18nOptions = {}) {
  const {
    resources = ownResources,
    language = getPreferredLanguage() ?? FALLBACK,
    fallback = FALLBACK,
  } = options;
  const texts = resources[language.toLowerCase()] ?? resources[fallback.toLowerCase()];
  if (!texts) return Promise.reject(new Error(`No texts for "${language}"`));
  setResources(texts);
  return Promise.resolve();
}
