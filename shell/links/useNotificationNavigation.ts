import { CommonActions, StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { contextOfMsisdn, useAccounts } from '@/core/accounts';
import {
  selectContext,
  selectMainFlowNavigator,
  setDestinationScreenDeeplink,
  store,
  useAppDispatch,
} from '@/core/store';
import { openUrl } from '@/platform/appLinks';

import { whenFree } from '../navigation/heldScreen';
import { chooseForNext } from '../navigation/homeChoice';
import { type RouteTarget, useAppNavigation } from '../navigation/routes';
import {
  destinationOf,
  findCandidates,
  findNumber,
  isWebLink,
  type LinkDestination,
  readAppLink,
} from './appLink';

/** Nothing else of a link may reach the log, and a name only when it is one. */
const nameForLog = (name: string) => (/^[a-z_]{1,50}$/.test(name) ? name : '(not a name)');

const isHomeShown = () => selectMainFlowNavigator(store.getState());

/** Of the links that wait for the accounts, wherever they were pressed, only the last is still wanted. */
let lastToWait: LinkDestination | undefined;

/** Follows the links of push messages and banners. */
export function useNotificationNavigation() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { authorizedAccounts, data, forceReload } = useAccounts();
  const hasAccounts = data !== undefined;
  const waiting = useRef<LinkDestination>(undefined);

  const isHome = ([name]: RouteTarget) => name === 'AuthenticatedHomeView';
  // There is one home: a link to it goes back there, and does not open another.
  const open = (target: RouteTarget) => {
    const [name, params] = target;
    navigation.dispatch(CommonActions.navigate(name, params, { pop: isHome(target) }));
  };
  const openAbove = (target: RouteTarget) => {
    const [name, params] = target;
    navigation.dispatch(StackActions.push(name, params));
    // A web page or an article in front lies above the whole signed-in area, and would hide it.
    open(target);
  };

  const openFor = (number: NonNullable<LinkDestination['number']>, target: RouteTarget) => {
    const candidates = findCandidates(authorizedAccounts, number);
    const msisdn = findNumber(candidates, number.msisdn);
    if (msisdn) {
      const isAnother = selectContext(store.getState()).msisdn !== msisdn;
      chooseForNext(contextOfMsisdn(data, msisdn));
      return isAnother ? openAbove(target) : open(target);
    }
    chooseForNext();
    const choice = { msisdns: candidates, onlyMsisdns: !number.orAgreement };
    open(['SelectContextView', { ...choice, destinationScreen: target }]);
  };

  const follow = ({ target, number }: LinkDestination) => {
    if (number) openFor(number, target);
    else if (isHome(target)) open(target);
    // What is in front may be the same form, half filled in.
    else openAbove(target);
  };

  const followWaiting = useEffectEvent(() => {
    const destination = waiting.current;
    waiting.current = undefined;
    // After a failure the accounts may come much later, when the customer is paying for something.
    if (destination && destination === lastToWait && isHomeShown()) whenFree(() => follow(destination));
  });
  useEffect(() => {
    if (hasAccounts) followWaiting();
  }, [hasAccounts]);

  const navigateToScreen = (
    link: string,
    name: string,
    parameters: Record<string, string>,
    hasWaited: boolean,
  ) => {
    console.info('[Push deeplink] Navigating to screen', nameForLog(name));
    const destination = destinationOf({ name, parameters });
    // Home would close the outcome that the link has waited for, unread.
    if (!destination || (hasWaited && isHome(destination.target))) return;
    // Before that, sign-in and the steps after it have the screen: the first dashboard follows the link.
    if (!isHomeShown()) return void dispatch(setDestinationScreenDeeplink(link));
    if (destination.number && !hasAccounts) {
      waiting.current = lastToWait = destination;
      void forceReload();
    } else follow(destination);
    console.info('[Push deeplink] Navigated to screen', name);
  };

  const handleDeeplink = (link: string, hasWaited: boolean) => {
    console.info('[Push deeplink] Handling deeplink');
    dispatch(setDestinationScreenDeeplink(''));
    if (isWebLink(link)) return void openUrl(link).catch(() => undefined);
    const appLink = readAppLink(link);
    if (appLink) navigateToScreen(link, appLink.name, appLink.parameters, hasWaited);
  };

  return {
    handleDeeplink: (link: string) => whenFree((hasWaited) => handleDeeplink(link, hasWaited)),
    navigateToScreen: (link: string, name: string, parameters: Record<string, string>) =>
      whenFree((hasWaited) => navigateToScreen(link, name, parameters, hasWaited)),
  };
}
