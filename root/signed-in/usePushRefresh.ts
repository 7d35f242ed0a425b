import { useQueryClient } from '@tanstack/react-query';

import { makeStale, touchedBy } from '@/core/api';
import { useMessageHandler } from '@/shell/inbox';

/** A push message about a payment or a changed product makes what is shown of them stale. */
export function usePushRefresh() {
  const cache = useQueryClient();
  useMessageHandler(({ data }) => {
    console.info('Trying to handle message: ');
    if (data?.['operation'] === 'payment') makeStale(cache, touchedBy.money);
    if (data?.['operation'] === 'product_change') makeStale(cache, touchedBy.products);
  });
}
