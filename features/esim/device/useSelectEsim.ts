import { openUrl } from '@/platform/appLinks';

import { useEsimArticleLink } from './api';

/** The operator's list of devices that take an eSIM. */
export function useSelectEsim() {
  const { data, isLoading } = useEsimArticleLink();
  const openDevicesLink = async () => {
    if (!data?.url) return console.error('No esim article link');
    await openUrl(data.url).catch(() => undefined);
  };
  return { linkIsLoading: isLoading, openDevicesLink: () => void openDevicesLink() };
}
