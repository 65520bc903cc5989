/**
 * Where people come from who have no date yet: signing up, or a mail that asks for the first one.
 * Some land under a name of their own, and all but one find the cursor in the form.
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

/** What the dashboard's address says about how somebody came to it. */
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
    /** Goes along with what is recorded on the way to the first date. */
    origin: {
      utmSource: params.get('utm_source'),
      utmMedium: params.get('utm_medium'),
      utmCampaign: params.get('utm_campaign'),
      recipientLoopId: /^rl_[\w-]{20,80}$/.test(loop) ? loop : null,
    },
  };
}
