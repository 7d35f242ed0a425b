import { useSSOContactDataMutation, type ContactDataQuestion } from '@/core/api';
import { isEmpty } from '@/core/format';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor, type OnboardingEvent } from '@/shell/machines';

interface Wish {
  question: ContactDataQuestion;
  /** Where the flow goes on when there is a contact. */
  next: OnboardingEvent[];
}

/** Finds out where the one-time code can go. Without any contact the flow ends with the way to give one. */
export function useSsoContactData() {
  const [, send] = useOnboardingActor();
  const { showDefaultAlert } = useAlert();
  const { key, run: ask } = useSSOContactDataMutation();
  const { submit, isSubmitting } = useSubmission(
    { key, run: ({ question }: Wish) => ask(question) },
    {
      onDone: (contacts, { next }) =>
        isEmpty(contacts.phone) && isEmpty(contacts.email)
          ? send('MissingEmail')
          : send([{ type: 'SetSsoContactDataResponse', ssoContactDataResponse: contacts }, ...next]),
      onFailed: () => {
        send('Dismiss');
        showDefaultAlert();
      },
    },
  );

  return {
    isLoading: isSubmitting,
    offerContacts: (question: ContactDataQuestion, ...next: OnboardingEvent[]) => submit({ question, next }),
  };
}
