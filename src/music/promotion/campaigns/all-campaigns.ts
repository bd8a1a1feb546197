import { count } from '../../../core/numbers';
import type { DanceChallenge, SnippetCampaign } from '../../../core/record/campaigns';
import { state } from '../../../core/state';

export type Campaign = SnippetCampaign | DanceChallenge;

/** Everything that was launched, the newest first; snippets before the dances of their week. */
export const allCampaigns = (): Campaign[] =>
  [...state.snippetCampaigns, ...state.danceChallenges].sort(
    (one, other) => count(other.week) - count(one.week),
  );
