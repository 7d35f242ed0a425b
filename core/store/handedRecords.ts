/**
 * Records that one screen hands to another as the API delivered them. Whoever reads such an answer names its type here:
 * `declare module '@/core/store/handedRecords' { interface HandedRecords { product: Product } }`
 */
export interface HandedRecords {}

type Name = 'product' | 'bill' | 'invoice' | 'duplicateInvoice' | 'tariff' | 'simSubscription' | 'simCard';

export type Handed<N extends Name> = N extends keyof HandedRecords ? HandedRecords[N] : unknown;
