/*
 * Lets the customer choose between two sign-in forms with a segmented control. The choice is kept
 * in the store, so it outlasts this screen. Only the chosen form is mounted, so switching drops
 * the local state of the other.
 */
import { useTranslation } from '@/core/i18n';
import {
  selectSsoLoginSubtype,
  SSOLoginSubtype,
  switchSsoLoginSubtype,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { ScrollContainer, SegmentedControl } from '@/ui-kit';

import { SsoBusinessForm } from './SsoBusinessForm';
import { SsoIndividualForm } from './SsoIndividualForm';

/** Signing in to an account, as a private person or as a business. */
export function SSOLoginView() {
  const { t } = useTranslation('SSOLoginView');
  const dispatch = useAppDispatch();
  const subtype = useAppSelector(selectSsoLoginSubtype);
  // Each enum value serves as the control's index, as part of the translation key and as the
  // stored subtype, so these must change together.
  const segments = [SSOLoginSubtype.INDIVIDUAL, SSOLoginSubtype.BUSINESS].map((index) => ({
    index,
    translation: t(`SsoLoginSubtype.${index}`),
  }));
  return (
    <ScrollContainer>
      <SegmentedControl
        marginBottom={48}
        items={segments}
        activeIndex={subtype}
        onSetIndex={(index) => dispatch(switchSsoLoginSubtype(index))}
      />
      {subtype === SSOLoginSubtype.INDIVIDUAL ? <SsoIndividualForm /> : <SsoBusinessForm />}
    </ScrollContainer>
  );
}
