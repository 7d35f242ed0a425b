import { convertStringToNumber } from '@/core/format';
import { t } from '@/core/i18n';

/** In złoty. */
export const MAX_LIMIT = 150;

/** Says what is wrong with a typed limit, if anything. */
export function checkNewLimit(text: string, current?: number) {
  const amount = convertStringToNumber(text);
  if (text.trim() === '') return t('GooglePlayLimitView:Input.Error.Required');
  if (amount === current) return t('GooglePlayLimitView:Input.Error.SameAmount');
  if (amount > MAX_LIMIT) return t('GooglePlayLimitView:Input.Error.Max', { max: MAX_LIMIT });
  return amount >= 0 ? undefined : t('GooglePlayLimitView:Input.Error.Invalid');
}
