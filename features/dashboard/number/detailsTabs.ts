import { MsisdnDetailsTab } from './MsisdnDetailsTab';

interface Selection {
  isMsisdnContext: boolean;
  isAgreementContext: boolean;
}

const { INSTALLMENTS, SERVICES_PACKAGES, PAYMENTS } = MsisdnDetailsTab;

/** An agreement has instalments, a number has services, and both have payments. */
export const getTabs = ({ isMsisdnContext, isAgreementContext }: Selection): MsisdnDetailsTab[] => [
  ...(isAgreementContext ? [INSTALLMENTS] : []),
  ...(isMsisdnContext ? [SERVICES_PACKAGES] : []),
  PAYMENTS,
];

/** The tab to show when another one was left open for the previous selection. */
export function getShownTab(tab: MsisdnDetailsTab, { isMsisdnContext, isAgreementContext }: Selection) {
  if (tab === INSTALLMENTS && isMsisdnContext) return SERVICES_PACKAGES;
  if (tab === SERVICES_PACKAGES && isAgreementContext) return INSTALLMENTS;
  return tab;
}
