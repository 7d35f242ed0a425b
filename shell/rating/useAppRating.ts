/*
 * Holds what happens after a smile or a frown. A smile leads to an alert if a rating is stored, to
 * the AppGallery page on devices with Huawei services, and otherwise to the store's review dialog.
 * A frown offers a feedback form in a web view. Only the path through the review dialog stores a
 * rating, which then comes back through `isRatingApp`.
 */
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import {
  selectHasHuaweiServices,
  selectIsRatingApp,
  setIsRatingApp,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { showSystemAlert } from '@/platform/alert';
import { openUrl } from '@/platform/appLinks';
import { hasReviewAction, isReviewAvailable, requestReview } from '@/platform/storeReview';
import { useAppTheme } from '@/ui-kit';

import { useAppNavigation } from '../navigation/routes';
import { selfClosingPage } from '../screens/selfClosingPage';
import { appGalleryPage } from './storePages';

/** The store does not tell what became of its dialog; after this time it still offers one, or never had any. */
const REVIEW_TIME = 2000;

/** What the customer thinks of the app goes to the store when it is good, and to customer care when it is not. */
export function useAppRating() {
  const { t } = useTranslation('RatingApp');
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { themeColor } = useAppTheme();
  const { contextMsisdn, publishEventRatingApp } = useEventPublisher();
  const hasHuaweiServices = useAppSelector(selectHasHuaweiServices);
  const isRatingApp = useAppSelector(selectIsRatingApp);

  // Asks for the dialog, waits two seconds and checks again whether a review action exists. If
  // not, it ends without an event or a stored rating, so the customer can be asked again.
  const askForReview = async () => {
    await requestReview();
    await new Promise((resolve) => setTimeout(resolve, REVIEW_TIME));
    if (!(await hasReviewAction())) return console.info('User did not interact with the review dialog.');
    publishEventRatingApp('rate_app_click', contextMsisdn, 'positive');
    console.info('User interacted with the review dialog.');
    dispatch(setIsRatingApp(true));
  };

  // Both answers are needed before the dialog is requested. The message is logged after
  // `askForReview` has finished, yet shows the answers from before it.
  const review = async () => {
    const [isAvailable, hasAction] = [await isReviewAvailable(), await hasReviewAction()];
    if (isAvailable && hasAction) await askForReview();
    console.info('Whether there is a review action available in the app store: ', isAvailable, hasAction);
  };

  // Runs only from the alert's send button, so a frown that is then cancelled publishes nothing.
  // The stored rating is left alone.
  const openForm = () => {
    publishEventRatingApp('rate_app_click', contextMsisdn, 'negative');
    const url = `${settings.contactCentreUrl}/tarvik-reviews/?theme=${themeColor}`;
    navigation.navigate('GenericWebView', selfClosingPage(url));
  };

  return {
    isRatingApp,
    // The stored rating is checked first, so whoever has rated already is thanked on either kind
    // of device and not sent to a store again.
    like: () => {
      if (isRatingApp) {
        showSystemAlert(t('Alert.AlreadyPostedRating.Title'), undefined, [
          { text: t('Alert.AlreadyPostedRating.Cancel'), style: 'cancel' },
        ]);
      } else if (hasHuaweiServices) {
        // The customer expects a page to open, so a failure is shown as well as logged. A failed
        // review request below is only logged.
        openUrl(appGalleryPage).catch((error: unknown) => {
          console.warn('An error occurred', error);
          showSystemAlert(t('Error'), t('Error'));
        });
      } else {
        review().catch((error: unknown) => console.warn('Error while rating the app store:', error));
      }
    },
    dislike: () =>
      showSystemAlert(t('Alert.Title'), t('Alert.Message'), [
        { text: t('Alert.Send'), onPress: openForm },
        { text: t('Alert.Cancel'), style: 'cancel' },
      ]),
  };
}
