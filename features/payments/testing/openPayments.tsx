import type { RouteName } from '@/shell/navigation';
import { openGroup } from '@/test/openGroup';

import { paymentsMainGroup } from '../overview/PaymentsMainGroup';
import { postpaidPaymentsGroup } from '../postpaid/PostpaidPaymentsGroup';

const elsewhere = ['PaymentMethodInfoView', 'GenericWebView', 'MainFlow', 'BillDetailsView'] as const;

/** Opens one of the payment screens among the others. `opened` hears where the customer goes from there. */
export const openPayments = (name: RouteName, setting: Parameters<typeof openGroup>[2]) =>
  openGroup([...paymentsMainGroup, ...postpaidPaymentsGroup], name, { elsewhere, ...setting });

const day = 24 * 60 * 60 * 1000;
export const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

/** A bill of a month of 2025 that is due in so many days. */
export const billOf = (month: number, totalAmount: number, dueIn: number, paid = 0) => {
  const billingPeriod = { from: `2025-0${month}-01`, to: `2025-0${month}-28` };
  return {
    billingPeriod,
    createDate: billingPeriod.to,
    paymentDate: inDays(dueIn),
    totalAmount,
    totalPaidAmount: paid,
  };
};
