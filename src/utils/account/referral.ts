import { cleanInviteCode } from '#rules/textForms.ts';
import { storedText } from '../browser/storage.ts';

/** The code of the invite link that brought a visitor, until they have signed up. */
export const referral = storedText('tivalune_referral', 'local');

export function rememberReferral(code: string) {
  const clean = cleanInviteCode(code);
  if (clean) referral.set(clean);
}
