/*
 * Describes the events that go to the operator as one flat shape in which only the event type is
 * required. The compiler therefore does not check which fields belong to which event; the builders
 * in createEventPublisher settle that.
 */
import type { PendingNotificationClickEvent, SsoAuthorizationType } from '@/core/store';

type ActionType =
  | 'rate_app_click'
  | 'dashboard_banner_click'
  | 'installments_banner_click'
  | 'payments_click'
  | 'bills_click'
  | 'contact_form_selection'
  | 'push_notifications_change'
  | 'push_notifications_after_button_click'
  | 'payment_click'
  | 'view_change'
  | 'top_up'
  | 'user_active_time'
  | 'push_notification_click'
  | 'sso_account_authorization';

type ViewType =
  | 'added_numbers_list_view'
  | 'bills_payments_view'
  | 'consents_list_view'
  | 'dashboard_balance_view'
  | 'dashboard_payment_view'
  | 'dashboard_services_view'
  | 'help_view'
  | 'msisdn_services_view'
  | 'product_view'
  | 'topup_screen_view'
  | 'installments_tab_view'
  | 'tariff_change_screen_view'
  | 'correspondence_data_view'
  | 'email_data_view'
  | 'account_payments_view'
  | 'payment_details_view'
  | 'payment_summary_view'
  | 'premium_rate_limit_view'
  | 'google_play_limit_view'
  | 'inbox_view'
  | 'packages_services_view'
  | 'product_activation_view'
  | 'product_details_view';

export type EventType = ActionType | ViewType;

/** How an account authorisation ended. */
export interface AuthorizationResult {
  /**
   * Only a failure can be expressed; a success has no value here.
   */
  result: 'failure';
  error?: { code?: string; type?: string; title?: string; description?: string };
  status?: number;
  trace_id?: string;
}

/**
 * Derived from the store's pending click, so a stored click source fits an event without
 * conversion.
 */
export type ClickSource = PendingNotificationClickEvent['clickSource'];
export type TopUpTapSource = 'prepaid_details' | 'dashboard' | 'payments_bottom_navigation';

/**
 * The field names go out unchanged as JSON keys, so renaming one changes the request body.
 */
export interface UsageEvent {
  eventType: EventType;
  msisdn?: string;
  rating?: 'positive' | 'negative';
  tariffId?: string;
  bannerId?: string;
  billAccountCodes?: string[];
  brand?: string;
  amount?: number;
  productId?: string;
  productName?: string;
  sourceView?: string;
  targetView?: string;
  action?: 'enabled' | 'disabled';
  source?: string;
  formType?: string;
  sourceId?: string;
  actionResult?: AuthorizationResult;
  ssoAuthorizationType?: SsoAuthorizationType;
  topUpTapSource?: TopUpTapSource;
  /**
   * Free text, while the source of a top-up is limited to the values of TopUpTapSource.
   */
  paymentTapSource?: string;
  /** The API spells it so. */
  ammount?: number;
  providerName?: string;
  clickSource?: ClickSource;
  notificationTitle?: string;
  redirectType?: 'app' | 'web';
  redirectPath?: string;
  /**
   * Text from formatSessionTime, such as "62m i 5s" for 3725 seconds, not a number.
   */
  timeSpentInApp?: string;
}
