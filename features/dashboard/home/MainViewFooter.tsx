/*
 * Closes the home list with the button for customers logged in automatically, the SevraBoxFragment
 * and, if their flag is on, the recommended products. It takes no props and is memoised, so it
 * renders again only when something its hooks read has changed.
 */
import { memo } from 'react';

import { useAccounts } from '@/core/accounts';
import { useFeatureFlag } from '@/core/flags';
import { useTranslation } from '@/core/i18n';
import { SecondaryButton } from '@/ui-kit';

import { useDashboardNavigation } from '../useDashboardNavigation';
import { SevraBoxFragment } from '../pay-tv/SevraBoxFragment';
import { RecommendedProductsSection } from '../offers/RecommendedProductsSection';

/** Everything below the customer's numbers. */
export const MainViewFooter = memo(function MainViewFooter() {
  const { t } = useTranslation('MainView');
  // Just the automatic-login button waits for the accounts; the rest is drawn at once.
  const { isLoading } = useAccounts();
  const { showRecommendedProducts } = useFeatureFlag();
  const { isAutomaticLogin, navigateToAutomaticLoginInfo } = useDashboardNavigation();
  return (
    <>
      {isAutomaticLogin && !isLoading && (
        <SecondaryButton marginBottom={16} onPress={navigateToAutomaticLoginInfo}>
          {t('AutomaticLoginButton')}
        </SecondaryButton>
      )}
      <SevraBoxFragment />
      {showRecommendedProducts && <RecommendedProductsSection />}
    </>
  );
});
