/** What an amount was for; bills, histories and limits are sums of some kinds. */
export type EntryKind =
  /** The customer's money. */
  | 'payment'
  | 'topUp'
  | 'correction'
  /** Taken from a balance, or put on the next bill. */
  | 'fee'
  | 'calls'
  | 'premiumRate'
  | 'appStore'
  | 'purchase'
  | 'topUpOfOther'
  | 'instalment'
  | 'inactivity'
  /** Paid with a card, past the balance. */
  | 'cardCharge';

/** One movement of money: above zero what comes in, below zero what is charged. */
export interface Entry {
  day: string;
  amount: number;
  kind: EntryKind;
  description: string;
  msisdn?: string;
  /** A top-up that brought something extra. */
  hasBonus?: boolean;
  /** The instalment that is billed. */
  instalment?: { planId: string; sequenceNumber: number };
}

export interface Period {
  from: string;
  to: string;
}

export interface BillDates {
  billingPeriod: Period;
  createDate: string;
  paymentDate: string;
}

interface FinancialDocument {
  documentId: string;
  documentType: string;
  reprintStatus?: 'available' | 'pending' | 'ready' | null;
}

export interface Invoice extends FinancialDocument, BillDates {
  amount: number;
  paidAmount: number;
  corrections: { documentId: string; documentType: string; amount: number }[] | null;
  files: { id: string; name: string; fullFilename: string }[];
  relatedDocuments?: FinancialDocument[] | null;
}

export interface Bill extends BillDates {
  totalAmount: number;
  totalPaidAmount: number;
  overdueAmount: number;
  invoices: Invoice[];
  installments: { planId: string; sequenceNumber: number; paid: boolean; amount: number }[] | null;
}
