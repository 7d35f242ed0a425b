import { api, DEFAULT_API_STALE_TIME, getFrom, topics, useApiQuery } from '@/core/api';

export interface PlanInstallment {
  sequenceNumber?: number;
  paid?: boolean;
  dueDate?: string;
  amount?: number;
}

export interface InstallmentPlan {
  /** That of the agreement. */
  id: string;
  billAccountCode?: string;
  msisdn?: string;
  salesDate?: string;
  /** "ACTIVE", "CANCELLED", "DUE" or "PAID_OFF". */
  status?: string;
  bankAccountNumber?: string;
  installments?: PlanInstallment[];
  products?: { name?: string; imageUrl?: string }[];
}

interface PlanFilter {
  billAccountCode: string;
  agreementId: string;
}

/** The instalment plans of one agreement, or of the customer. */
export const useInstallmentPlansQuery = (filter?: PlanFilter) =>
  useApiQuery<{ installmentPlans?: InstallmentPlan[] }>(
    [...topics.money, 'instalments', filter ? `${filter.billAccountCode}-${filter.agreementId}` : ''],
    getFrom(() => api`/api/v1/installment-plans?${{ ...filter }}`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );
