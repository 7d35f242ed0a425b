import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/core/store';

import type { FlowServices } from '../machines/flowMachines';

/** No customer finds another's half-filled form; the same one goes on where the flow stood. */
export function useFlowsOfCustomer({ loginService: _login, setupService: _setup, ...flows }: FlowServices) {
  const customer = useAppSelector(({ auth }) => auth.loggedID);
  const lastCustomer = useRef(customer);
  const restart = useEffectEvent(() => Object.values(flows).forEach((flow) => flow.restart()));

  useEffect(() => {
    if (lastCustomer.current && lastCustomer.current !== customer) restart();
    lastCustomer.current = customer;
  }, [customer]);
}
