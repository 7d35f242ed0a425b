/*
 * Sends the typed cards for registration once the form finds nothing wrong with them, and puts the
 * same cards into the store. When sending fails the stored cards are emptied. A failed card
 * validation is then written back onto the cards of the form, while other failures open an error
 * screen whose button returns and submits the same value again.
 */
import { readApiError } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { setSimCardData, useAppDispatch } from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { confirmDone } from '@/ui-kit';

import { useESimRegistrationMutation } from './api';
import type { CardForm } from './useCardForm';

/** Has the typed cards registered. */
export function useESimCardData({ cards, validate, refuse }: CardForm) {
  const { t } = useTranslation('ESimCardDataView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showDefaultAlert } = useAlert();

  const { submit, isSubmitting } = useSubmission(useESimRegistrationMutation(), {
    onDone: () => confirmDone(t('Registered')),
    onFailed: (error, value) => {
      dispatch(setSimCardData([]));
      const { code, details = {} } = readApiError(error);
      if (code === 'sim_card_validation_failed') {
        refuse(details);
        // Reasons that match none of the sent numbers would mark no card, so the customer gets a
        // general alert instead of silence.
        if (!value.cardsData.some(({ cardNumber }) => details[cardNumber])) showDefaultAlert();
        return;
      }
      const tryAgain = () => {
        navigation.goBack();
        submit(value);
      };
      navigation.navigate('DataLoadErrorView', { onPress: tryAgain });
    },
  });

  return {
    isLoading: isSubmitting,
    onNext: () => {
      if (!validate()) return;
      // Leaves behind the ids, errors and refusals, which matter to the form alone.
      const cardsData = cards.map(({ msisdn, cardNumber }) => ({ msisdn, cardNumber }));
      dispatch(setSimCardData(cardsData));
      submit({ cardsData });
    },
  };
}
