import { dashboardTexts } from './texts/dashboard';
import { documentsAndTopUpsTexts } from './texts/documentsAndTopUps';
import { esimTexts } from './texts/esim';
import { helpAndDevicesTexts } from './texts/helpAndDevices';
import { leadsAndTariffsTexts } from './texts/leadsAndTariffs';
import { managedNumbersTexts } from './texts/managedNumbers';
import { numberDetailsTexts } from './texts/numberDetails';
import { personalDataTexts } from './texts/personalData';
import { profileAndProductsTexts } from './texts/profileAndProducts';
import { registrationTexts } from './texts/registration';
import { sharedTexts } from './texts/shared';
import { sharingNumbersTexts } from './texts/sharingNumbers';
import { signInTexts } from './texts/signIn';
import { tariffDetailsTexts } from './texts/tariffDetails';

/** Every Polish text, by namespace and key. Points in a key only structure its name. */
export const TranslationResources = {
  ...sharedTexts,
  ...sharingNumbersTexts,
  ...signInTexts,
  ...dashboardTexts,
  ...profileAndProductsTexts,
  ...numberDetailsTexts,
  ...helpAndDevicesTexts,
  ...registrationTexts,
  ...documentsAndTopUpsTexts,
  ...leadsAndTariffsTexts,
  ...personalDataTexts,
  ...tariffDetailsTexts,
  ...managedNumbersTexts,
  ...esimTexts,
};
