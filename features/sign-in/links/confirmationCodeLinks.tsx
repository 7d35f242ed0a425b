import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { isTimestampBeforeNow } from '@/core/format';
import {
  CompanyContext,
  saveContext,
  saveEmail,
  saveRegistrationEmail,
  selectLoggedIn,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useLoginActor } from '@/shell/machines';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { LoadingSpinner, ScrollContainer } from '@/ui-kit';

/** Whatever the link's query holds: texts, or lists of them where a name stands twice. */
export type ConfirmationCodeDeepLinkParams = Partial<Record<'email' | 'expiredDate' | 'context', unknown>>;

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** A link that does not say until when it holds is tried: the operator knows. */
function isExpired(expiredDate: unknown) {
  const milliseconds = parseInt(textOf(expiredDate), 10);
  return Number.isFinite(milliseconds) && isTimestampBeforeNow(milliseconds);
}

/** Runs once, and puts the sign-in in the place of the link's own screen. */
function useEmailLink(lead: () => void) {
  const navigation = useAppNavigation();
  const loggedIn = useAppSelector(selectLoggedIn);
  const [, , { restart }] = useLoginActor();

  const follow = useEffectEvent(() => {
    if (loggedIn) return navigation.goBack();
    navigation.dispatch(StackActions.popTo('LoginNavigator'));
    // The mobile network may have begun to sign them in while the link opened.
    restart();
    lead();
  });
  useEffect(() => follow(), []);
}

/** Whether a link can still confirm a new account or password. Without an address it only leads to a form. */
export const canConfirm = ({ email, expiredDate }: ConfirmationCodeDeepLinkParams = {}) =>
  textOf(email) !== '' && !isExpired(expiredDate);

const Waiting = () => (
  <ScrollContainer safeAreView>
    <LoadingSpinner />
  </ScrollContainer>
);

/** "Confirm your new account": leads to the entry of the code. */
export function RegisterAccountConfirmationCodeDeeplink({
  route,
}: ScreenProps<'RegisterAccountConfirmationCodeDeeplink'>) {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const { email, expiredDate } = route.params ?? {};
  useEmailLink(() => {
    if (isExpired(expiredDate)) return send(['RegisterAccount', 'CodeExpired']);
    // Nobody knows whose code it would be.
    if (!textOf(email)) return send('RegisterAccountSSO');
    dispatch(saveRegistrationEmail({ email: textOf(email) }));
    send(['RegisterAccount', 'OtpRequired']);
  });
  return <Waiting />;
}

/** "Set a new password": leads to the entry of the code, too. */
export function ForgotPasswordConfirmationCodeDeeplink({
  route,
}: ScreenProps<'ForgotPasswordConfirmationCodeDeeplink'>) {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const { email, expiredDate, context } = route.params ?? {};
  useEmailLink(() => {
    const company = Object.values(CompanyContext).find((known) => known === context) ?? CompanyContext.MRN;
    dispatch(saveContext({ context: company }));
    dispatch(saveEmail({ email: textOf(email) }));
    if (isExpired(expiredDate)) return send(['ForgotPassword', 'ExpiredLink']);
    if (!textOf(email)) return send('ForgotPassword');
    send(['ForgotPassword', 'OtpRequired']);
  });
  return <Waiting />;
}
