import { useQueryClient } from '@tanstack/react-query';

import { refreshMoney } from '@/core/api';
import { productsOfNumber } from '@/core/products';
import { useMessageHandler } from '@/shell/inbox';

/** A push message about a payment or a changed product makes what is shown of them stale. */
export function usePushRefresh() {
  const cache = useQueryClient();
  useMessageHandler(({ data }) => {
    console.info('Trying to handle message: ');
    const { operation, subscription } = data ?? {};
    if (operation !== 'payment' && operation !== 'product_change') return;
    void refreshMoney(cache);
    if (operation === 'product_change' && subscription)
      void cache.invalidateQueries({ queryKey: productsOfNumber(String(subscription)) });
  });
}
