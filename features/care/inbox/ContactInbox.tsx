import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { WebPage } from '@/platform/webPage';
import { LoadFailed } from '@/shell/screens';
import {
  Box,
  LoadingSpinner,
  LoadProblem,
  scrollContainerStyles,
  useAppTheme,
  WebViewSpinner,
} from '@/ui-kit';

import { useCustomerServiceInbox } from './useCustomerServiceInbox';

/** The contact centre's own page with its letters. */
export function ContactInbox({ title }: { title: string }) {
  const { t } = useTranslation('common');
  const { url, isLoading, hasFailed, retry } = useCustomerServiceInbox();
  // The address lets in once: the page keeps the colours that it came with when the phone turns dark.
  const [{ themeColor }] = useState(useAppTheme());
  const [isPageLoading, setPageLoading] = useState(true);

  if (isLoading) return <LoadingSpinner />;
  if (hasFailed) {
    return (
      <Box style={scrollContainerStyles.scrollView}>
        <LoadProblem onRetry={retry} />
      </Box>
    );
  }
  if (!url) return null;
  return (
    <Box flex={1}>
      <WebPage
        url={`${url}&theme=${themeColor}`}
        title={title}
        onLoadEnd={() => setPageLoading(false)}
        renderFailure={() => <LoadFailed onRetry={retry} />}
        downloadNotice={t('Downloading')}
        refusalNotice={t('DownloadRefused')}
      />
      {isPageLoading && <WebViewSpinner />}
    </Box>
  );
}
