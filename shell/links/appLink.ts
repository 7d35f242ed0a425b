import { toppedUpTypes, type ClientAccount } from '@/core/api';
import { formatMsisdnWithPrefix } from '@/core/format';
import { hasWebHost } from '@/platform/webPage/pageUrl';

import type { RouteTarget } from '../navigation/routes';

/** No link of the operator is longer. Anybody can send one, and parsing a huge text would freeze the app. */
const LONGEST_LINK = 4_000;
const START = 'app://';

export const isWebLink = (link: string) => hasWebHost(link) && link.length <= LONGEST_LINK;

export interface AppLink {
  name: string;
  /** As they stand in the link, encoded or not. */
  parameters: Record<string, string>;
}

/** Reads "app://name?key=value&…". */
export function readAppLink(link: string): AppLink | undefined {
  if (!link.startsWith(START) || link.length > LONGEST_LINK) return undefined;
  const pairs = [...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]);
  return {
    name: link.slice(START.length).split('?')[0] ?? '',
    parameters: Object.fromEntries(pairs) as Record<string, string>,
  };
}

export interface LinkDestination {
  target: RouteTarget;
  /**
   * Present where the screen works on a number: which one the link names, what accounts it may belong to, and whether an
   * instalment agreement will do as well.
   */
  number?: { msisdn?: string; types?: readonly string[]; orAgreement?: boolean };
}

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Where a link leads; nothing for a name that this version of the app does not know. */
export function destinationOf({ name, parameters }: AppLink): LinkDestination | undefined {
  const { msisdn: given, msisdnFilter, ...data } = parameters;
  const msisdn = given && formatMsisdnWithPrefix(given);
  const types = msisdnFilter ? [capitalized(msisdnFilter)] : undefined;
  const number = { msisdn, types, orAgreement: !types };

  switch (name) {
    case 'product':
    case 'products':
      return { target: ['DeeplinkProductsView', { data }], number: { msisdn, types } };
    case 'top_up':
      return {
        target: ['MsisdnDetailsView', { initialTab: 'Payments' }],
        number: { msisdn, types: toppedUpTypes },
      };
    case 'change_tariff':
      return { target: ['AvailableTariffPlansView'], number: { msisdn, types: ['Prepaid'] } };
    case 'help_lead_form':
      return { target: ['LeadFormView', { leadId: 'pomoc', formType: '' }], number };
    case 'lead':
      return { target: ['LeadFormView', { leadId: data.id, formType: '' }], number };
    case 'consents_list':
      return { target: ['ManageConsentsGroup', {}], number };
    case 'personal_data_email':
      return { target: ['PersonalDataGroup', { shows: 'emails' }] };
    case 'personal_data_correspondence_address':
      return { target: ['PersonalDataGroup', { shows: 'addresses' }] };
    case 'home':
      return { target: ['AuthenticatedHomeView', { screen: 'MainFlow' }] };
    default:
      return undefined;
  }
}

/** Whether the app can do anything with a link. */
export function leadsSomewhere(link: string) {
  const appLink = readAppLink(link);
  return isWebLink(link) || Boolean(appLink && destinationOf(appLink));
}

/** The numbers that a link may be about. */
export const findCandidates = (
  accounts: readonly Pick<ClientAccount, 'type' | 'subscriptions'>[],
  { types }: NonNullable<LinkDestination['number']>,
) =>
  accounts
    .filter(({ type }) => !types || types.includes(type))
    .flatMap(({ subscriptions }) => subscriptions.map(({ msisdn }) => msisdn));

/** The link's number, or the only one that fits. Otherwise the customer chooses, or learns that none does. */
export function findNumber(candidates: readonly string[], msisdn?: string) {
  if (msisdn !== undefined && candidates.includes(msisdn)) return msisdn;
  return candidates.length === 1 ? candidates[0] : undefined;
}
