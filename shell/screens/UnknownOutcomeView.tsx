import { useTranslation } from '@/core/i18n';
import { LoadingIcon } from '@/ui-kit';

import { ResultScreen } from '../forms/ResultScreen';
import { type ScreenProps, useAppNavigation } from '../navigation/routes';
import { useWayBack } from '../navigation/useBackPress';

/** For an order without an answer. It may have been taken, so the way on is home and not the same order again. */
export function UnknownOutcomeView({ route }: ScreenProps<'UnknownOutcomeView'>) {
  const { t } = useTranslation('UnknownOutcomeView');
  const navigation = useAppNavigation();
  const close = () => navigation.popTo('AuthenticatedHomeView');
  useWayBack(close);
  return (
    <ResultScreen
      icon={<LoadingIcon width={64} height={64} />}
      title={t('Title')}
      button={t('Button')}
      onPress={close}
    >
      {t('Description', { place: t(`Place.${route.params.place}`) })}
    </ResultScreen>
  );
}
