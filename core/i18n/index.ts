export type { Namespace, TextAddress } from './keys';
export { loadTexts, startI18n } from './startI18n';
export { Trans } from './Trans';
export { t, useTranslation, type TextFunction } from './useTranslation';
