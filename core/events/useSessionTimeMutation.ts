import { api, loggingFetch, useApiMutation, withToken } from '@/core/api';
import type { TokenData } from '@/core/store';

import type { UsageEvent } from './eventTypes';
import { formatSessionTime } from './formatSessionTime';

interface EndedSession {
  token: TokenData;
  seconds: number;
}

/** Tells the operator how long a session was. Unlike other events, the one who sends it hears how that went. */
export const useSessionTimeMutation = () =>
  useApiMutation<EndedSession>(
    ['session-time'],
    (_context, { token, seconds }, headers) => {
      const event: UsageEvent = { eventType: 'user_active_time', timeSpentInApp: formatSessionTime(seconds) };
      return loggingFetch(api`/api/v2/event`, {
        method: 'POST',
        headers: withToken(headers, token),
        body: JSON.stringify(event),
      });
    },
    { ensureAuthenticated: false },
  );
