import { useSSOContactDataMutation, type ContactDataQuestion } from '@/core/api';
import { isEmpty } from '@/core/format';
import { useAlert } from '@/shell/alerts';
import { useOnboardingActor, type OnboardingEvent } from '@/shell/machines';

/** Finds out where the one-time code can go. Without any contact the flow ends with the way to give one. */
export function useSsoContactData() {
  const [, send] = useOnboardingActor();
  const { showDefaultAlert } = useAlert();
  const { mutate, isLoading } = useSSOContactDataMutation();

  return {
    isLoading,
    offerContacts: (question: ContactDataQuestion, ...next: OnboardingEvent[]) =>
      mutate(question, {
        onSuccess: (contacts) =>
          isEmpty(contacts.phone) && isEmpty(contacts.email)
            ? send('MissingEmail')
            : send([{ type: 'SetSsoContactDataResponse', ssoContactDataResponse: contacts }, ...next]),
        onError: () => {
          send('Dismiss');
          showDefaultAlert();
        },
      }),
  };
}
