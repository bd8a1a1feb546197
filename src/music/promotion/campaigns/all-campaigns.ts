import { count } from '../../../core/numbers';
import { state } from '../../../core/state';
import type { DanceChallenge, SnippetCampaign } from '../record';
import '../record';

export type Campaign = SnippetCampaign | DanceChallenge;

/** All campaigns, newest first. In the same week, snippets come before dances. */
export const allCampaigns = (): Campaign[] =>
  [...state.snippetCampaigns, ...state.danceChallenges].sort(
    (one, other) => count(other.week) - count(one.week),
  );
