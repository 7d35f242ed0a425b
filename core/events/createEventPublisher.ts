/*
 * Builds usage events from what screens pass in and hands them to the given send function. All
 * builders end in publishEvent, which drops a failed send, so callers get no result and need no
 * catch. Fields that go through given disappear when they are falsy. The others are passed on as
 * they stand, and an undefined one is lost only when the event is written as JSON.
 */
import type { EventType, TopUpTapSource, UsageEvent } from './eventTypes';

/**
 * Lets callers pass null, which UsageEvent does not allow; the filter takes it out before the
 * cast.
 */
type Given<T> = { [K in keyof T]?: T[K] | null };

/** Leaves out what says nothing: absent and empty values, 0 and false. */
const given = (fields: Given<UsageEvent>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<UsageEvent>;

type Text = string | null;

/** One builder for each shape of event. None tells how sending went. */
export function createEventPublisher(send: (event: UsageEvent) => Promise<unknown>, contextMsisdn: string) {
  const publishEvent = (event: UsageEvent) => {
    // Without the catch a failed request would end as an unhandled rejection. It covers only a
    // rejected promise, not a send that throws at once.
    send(event).catch(() => undefined);
  };

  return {
    contextMsisdn,
    publishEvent,
    publishEventBasic: (eventType: EventType, msisdn?: Text) =>
      publishEvent({ eventType, ...given({ msisdn }) }),
    publishEventRatingApp: (eventType: EventType, msisdn: Text, rating: UsageEvent['rating']) =>
      publishEvent({ eventType, ...given({ msisdn, rating }) }),
    publishEventTariffChangeOrBanner: (eventType: EventType, tariffId?: Text, bannerId?: Text) =>
      publishEvent({ eventType, ...given({ tariffId, bannerId }) }),
    // An empty list is truthy, so it stays in the event, unlike an empty text.
    publishEventWitchBillAccountCodes: (eventType: EventType, billAccountCodes?: string[]) =>
      publishEvent({ eventType, ...given({ billAccountCodes }) }),
    // An amount of 0 is left out, just like a missing one.
    publishMsisdnDetailsEvent: (eventType: EventType, msisdn?: Text, brand?: Text, amount?: number) =>
      publishEvent({ eventType, ...given({ msisdn, brand, amount }) }),
    publishProductsAndServicesEvent: (
      eventType: EventType,
      msisdn?: Text,
      productId?: Text,
      productName?: Text,
      sourceView?: Text,
      targetView?: Text,
    ) => publishEvent({ eventType, ...given({ msisdn, productId, productName, sourceView, targetView }) }),
    publishNotificationsEvent: (eventType: EventType, action?: UsageEvent['action'], source?: Text) =>
      publishEvent({ eventType, ...given({ action, source }) }),
    // The form type and source bypass the filter, so an empty text in them is sent.
    publishEventLeadForms: (
      eventType: EventType,
      formType: string | undefined,
      sourceId: string | undefined,
      msisdn?: Text,
      brand?: Text,
    ) => publishEvent({ eventType, formType, sourceId, ...given({ msisdn, brand }) }),
    publishPushNotificationButtonEvent: (eventType: EventType, action?: UsageEvent['action']) =>
      publishEvent({ eventType, ...given({ action }) }),
    /** Callers hold personal ids and typed codes beside these fields: they must not get into an event. */
    publishSsoAccountAuthorizationEvent: ({
      eventType,
      actionResult,
      ssoAuthorizationType,
      msisdn,
    }: UsageEvent) => publishEvent({ eventType, actionResult, ssoAuthorizationType, msisdn }),
    publishTopUpEvent: (eventType: EventType, topUpTapSource?: TopUpTapSource, msisdn?: Text) =>
      publishEvent({ eventType, topUpTapSource, ...given({ msisdn }) }),
    publishPaymentEvent: (
      eventType: EventType,
      paymentTapSource?: string,
      billAccountCodes?: string[],
      ammount?: number,
      providerName?: Text,
    ) => publishEvent({ eventType, paymentTapSource, billAccountCodes, ...given({ ammount, providerName }) }),
    // Picks the fields by name, so whatever else the caller's object holds stays behind.
    publishPushNotificationClickEvent: ({
      eventType,
      clickSource,
      notificationTitle,
      redirectType,
      msisdn,
      redirectPath,
    }: UsageEvent) =>
      publishEvent({ eventType, clickSource, notificationTitle, redirectType, msisdn, redirectPath }),
  };
}

export type EventPublisher = ReturnType<typeof createEventPublisher>;
