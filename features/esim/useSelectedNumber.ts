import { selectSelectedSubscription, useAppSelector } from '@/core/store';

/** The number whose card is exchanged, as the operator writes it. */
export const useSelectedNumber = () => useAppSelector(selectSelectedSubscription)?.msisdn ?? '';
