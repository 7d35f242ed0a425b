export type { Namespace } from './keys';
export { startI18n } from './startI18n';
export { Trans } from './Trans';
export { t, useTranslation, type TextFunction } from './useTranslation';
