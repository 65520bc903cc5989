/**
 * Sources of visits without a date yet: sign-up, or an e-mail that asks for the first one.
 * Some are logged under their own name, and all but one focus the form.
 */
const activationSources: Record<string, { landsAs?: string; focuses?: false }> = {
  post_signup_activation: {},
  day14_activation_rescue: { landsAs: 'day14_activation_rescue_landed' },
  activation_nudge: { landsAs: 'activation_nudge_landed' },
  traction_charter_needs_activation: { focuses: false },
  scheduled_reactivation_no_activation: { landsAs: 'scheduled_reactivation_no_activation_landed' },
  recipient_loop: {},
};

export type Visit = ReturnType<typeof readVisit>;

/** What the dashboard's URL says about how the user arrived. */
export function readVisit(query: string) {
  const params = new URLSearchParams(query);
  const named = params.get('source') ?? '';
  const known = Object.hasOwn(activationSources, named) ? activationSources[named] : undefined;
  const isActivation = known !== undefined || params.get('welcome') === '1';
  const source = known ? named : 'post_signup_activation';
  const loop = params.get('rl') ?? '';
  return {
    isActivation,
    source: isActivation ? source : 'dashboard_zero_state',
    landsAs: known?.landsAs ?? 'post_signup_activation_landed',
    focusesForm: known !== undefined && known.focuses !== false,
    promptsFirstDate: isActivation || named === 'zero_state_activation',
    /** The URL's own values, recorded with each saved date. */
    link: { source: params.get('source'), focus: params.get('focus') },
    /** Added to the analytics events of the first-date flow. */
    origin: {
      utmSource: params.get('utm_source'),
      utmMedium: params.get('utm_medium'),
      utmCampaign: params.get('utm_campaign'),
      recipientLoopId: /^rl_[\w-]{20,80}$/.test(loop) ? loop : null,
    },
  };
}
