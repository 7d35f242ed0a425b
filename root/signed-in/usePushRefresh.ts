import { useQueryClient } from '@tanstack/react-query';

import { useMessageHandler } from '@/shell/push';

/** A push message about a payment or a changed product makes what is shown of them stale. */
export function usePushRefresh() {
  const cache = useQueryClient();
  const refresh = (...queryKey: string[]) => void cache.invalidateQueries({ queryKey });

  useMessageHandler(({ data }) => {
    console.info('Trying to handle message: ');
    const { operation, billAccountCode, subscription } = data ?? {};
    if (operation !== 'payment' && operation !== 'product_change') return;
    refresh('client-balance');
    if (billAccountCode) refresh('sso/accounts', String(billAccountCode));
    if (operation === 'product_change' && subscription) refresh('useProductsQuery', String(subscription));
  });
}
