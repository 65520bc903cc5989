/** The visitor events that need no captcha token. */
export const PASSIVE_VISITOR_EVENTS = [
  'page_view',
  'cta_click',
  'template_message_intent',
  'utm_visit',
  'login_viewed',
  'login_submitted',
  'login_error',
  'login_success',
  'password_reset_requested',
  'first_date_viewed',
  'first_date_started',
  'first_date_submitted',
  'first_date_abandoned',
];
