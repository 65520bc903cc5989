/*
 * Keeps the party ideas that match every chosen filter, in list order; a missing or empty choice
 * matches everything.
 */
import { PARTY_FILTERS } from '../../content/ideas/birthday-party-ideas.ts';
import { PARTY_IDEAS } from '../../content/ideas/partyIdeas.ts';

export type PartyChoices = { age?: string; theme?: string; budget?: string };

export const filterPartyIdeas = (choices: PartyChoices) =>
  PARTY_IDEAS.filter((idea) =>
    PARTY_FILTERS.every(({ key }) => !choices[key] || choices[key] === idea[key]),
  );
