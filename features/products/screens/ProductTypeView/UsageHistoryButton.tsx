/*
 * Picks the icon and title by kind for data, voice and messages, and shows nothing for the rest.
 * All three tiles open the same screen without parameters.
 */
import { useTranslation } from '@/core/i18n';
import { ProductType } from '@/core/products';
import { useRequireSsoLogin } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';
import { CallIcon, DefaultSubscriptionIcon, MessageIcon, SimpleProductTile } from '@/ui-kit';

/** Leads to every call, message or connection. Other kinds have no such list. */
export function UsageHistoryButton({ type }: { type: ProductType }) {
  const { t } = useTranslation('UsageHistoryView');
  const navigation = useAppNavigation();
  const { requireSSoLogin } = useRequireSsoLogin();
  // The three tiles share this wrapped handler, so none of them opens the history without going
  // through requireSSoLogin.
  const open = requireSSoLogin(() => navigation.navigate('UsageHistoryDetailsView'));

  // The hooks stand above these returns, as React needs them to run in the same order on each
  // render.
  if (type === ProductType.DATA)
    return (
      <SimpleProductTile icon={<DefaultSubscriptionIcon />} title={t('DetailsTitle.data')} onPress={open} />
    );
  if (type === ProductType.VOICE)
    return <SimpleProductTile icon={<CallIcon />} title={t('DetailsTitle.voice')} onPress={open} />;
  if (type === ProductType.SMS_MMS)
    return <SimpleProductTile icon={<MessageIcon />} title={t('DetailsTitle.sms_mms')} onPress={open} />;
  return null;
}
