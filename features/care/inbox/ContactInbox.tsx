import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { WebPage } from '@/platform/webPage';
import { NothingToChoose } from '@/shell/context';
import { LoadFailed } from '@/shell/screens';
import {
  Box,
  LoadingSpinner,
  LoadProblem,
  scrollContainerStyles,
  useAppTheme,
  WebViewSpinner,
} from '@/ui-kit';

interface ContactInboxProps {
  title: string;
  url?: string;
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/** The contact centre's own page with its letters. */
export function ContactInbox({ title, url, isLoading, hasFailed, retry }: ContactInboxProps) {
  const { t } = useTranslation('common');
  const { themeColor } = useAppTheme();
  const [isPageLoading, setPageLoading] = useState(true);

  if (isLoading) return <LoadingSpinner />;
  if (hasFailed) {
    return (
      <Box style={scrollContainerStyles.scrollView}>
        <LoadProblem onRetry={retry} />
      </Box>
    );
  }
  if (!url) return <NothingToChoose />;
  return (
    <Box flex={1}>
      <WebPage
        url={`${url}&theme=${themeColor}`}
        title={title}
        onLoadEnd={() => setPageLoading(false)}
        renderFailure={(again) => <LoadFailed onRetry={again} />}
        downloadNotice={t('Downloading')}
        refusalNotice={t('DownloadRefused')}
      />
      {isPageLoading && <WebViewSpinner />}
    </Box>
  );
}
