import { count } from '../../../core/numbers';
import type { DanceChallenge, SnippetCampaign } from '../../../core/record/campaigns';
import { state } from '../../../core/state';

export type Campaign = SnippetCampaign | DanceChallenge;

/** All campaigns, newest first. In the same week, snippets come before dances. */
export const allCampaigns = (): Campaign[] =>
  [...state.snippetCampaigns, ...state.danceChallenges].sort(
    (one, other) => count(other.week) - count(one.week),
  );
