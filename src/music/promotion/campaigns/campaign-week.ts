/*
 * Moves every active campaign on by one week and books the result on its song. Last week's stream
 * bonuses are cleared first, then snippets and dances each pass through the same gate, which finds
 * the song, runs the week and counts it down. Both kinds end in the same two helpers, one for
 * released songs and one for unreleased ones, so several campaigns can add to one song in the same
 * week.
 */
import { gainClipTokFollowers } from '../../../common/clip-followers';
import { chance, uniform } from '../../../core/chance';
import { count, within } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { livingSong } from '../../catalog/find';
import type { DanceChallenge, SnippetCampaign } from '../record';
import '../record';
import type { Campaign } from './all-campaigns';
import { DIFFICULTIES } from './dance';
import { isViral, tier } from './score';

/**
 * Works out one week of all campaigns: snippets fade, dances may grow. Released songs gain streams, unreleased ones
 * gain hype and pre-saves.
 */
export function cvtProcessViralCampaignWeek(log?: WeeklyEventLog): void {
  // Must run before the campaigns, which add to this bonus. Without it, last week's streams would
  // count again, also for songs whose campaigns are over.
  for (const song of state.songs) {
    if (song._socialCampaignStreamBonus) song._socialCampaignStreamBonus = 0;
  }
  for (const campaign of state.snippetCampaigns) live(campaign, (song) => spread(campaign, song));
  for (const challenge of state.danceChallenges) live(challenge, (song) => dance(challenge, song, log));
  // The mark isn't checked here: each call plays a full week, even if state.week hasn't moved.
  state._viralCampaignProcessedWeek = state.week;
}

/** Plays one week of a campaign, unless it has ended or its song is gone. */
function live(campaign: Campaign, act: (song: Song) => void): void {
  if (campaign.status !== 'active' || campaign.weeksRemaining <= 0) return;
  const song = livingSong(campaign.songId);
  if (song) {
    act(song);
    // Counted down after the week is played, so a new dance sees 4, 3, 2 and 1. If the song is
    // gone, the campaign ends with its remaining weeks untouched.
    campaign.weeksRemaining -= 1;
  }
  if (!song || campaign.weeksRemaining <= 0) campaign.status = 'completed';
}

/** The share of a snippet's first views in its last three weeks, the final one first. */
const LEFT = [0.18, 0.32, 0.52] as const;

function spread(campaign: SnippetCampaign, song: Song): void {
  const { score, weeksRemaining } = campaign;
  // With 3 weeks left this picks 0.52, with 2 left 0.32, with 1 left 0.18. More than 3 weeks count
  // as 3.
  const left = LEFT[Math.min(3, weeksRemaining) - 1] ?? LEFT[0];
  const views = Math.floor(campaign.totalViews * left * uniform(0.72, 1.17));
  campaign.totalViews += views;
  if (isReleased(song)) {
    // The pre-saves collected before the release pay out 8% in every remaining week, not just
    // once.
    addStreams(campaign, song, views * (0.009 + score / 5_000) + campaign.preSaves * 0.08);
    return;
  }
  const preSaves = Math.floor(views * (isViral(score) ? 0.012 : 0.004));
  addPreSaves(campaign, song, preSaves, preSaves * 1.7);
}

function dance(challenge: DanceChallenge, song: Song, log?: WeeklyEventLog): void {
  const { momentum, weeksRemaining, difficulty } = challenge;
  const stage = weeksRemaining >= 4 ? 1 : weeksRemaining === 3 ? 0.82 : 0.55;
  let growth = (0.38 + momentum * 0.95) * stage * uniform(0.72, 1.3);
  if (chance(0.025 + challenge.score / 2_200)) {
    growth *= uniform(2.3, 5.3);
    breakOut(challenge, log);
  }
  // Read only now, because a breakout may just have raised the score.
  const { score } = challenge;

  const views = Math.floor(challenge.totalViews * growth);
  const { viewsPerUse } = DIFFICULTIES[difficulty] ?? DIFFICULTIES.Technical;
  // At least one person joins in, even when there are no new views.
  const uses = Math.max(1, Math.floor(views / viewsPerUse.weekly));
  challenge.totalViews += views;
  challenge.uses += uses;
  challenge.peakUses = Math.max(challenge.peakUses, uses);
  challenge.momentum = within(0.08, momentum * uniform(0.86, 1.04), 1.35);

  song.cliptokUses = count(song.cliptokUses) + uses;
  song.socialViralScore = Math.max(song.socialViralScore, score);
  gainClipTokFollowers(views * 0.00075);
  // Adding 10 keeps the logarithm at 1 or more, so a week without views still brings 2 buzz, and
  // 100,000 views bring 10.
  state.buzz += Math.floor(Math.log10(views + 10) * 2);
  if (isReleased(song)) {
    addStreams(challenge, song, views * (0.012 + score / 2_700) + uses * 4);
    return;
  }
  const preSaves = Math.floor(views * (0.004 + score / 14_000));
  addPreSaves(challenge, song, preSaves, preSaves * (1.25 + score / 70) + views * 0.0025);
}

function breakOut(challenge: DanceChallenge, log?: WeeklyEventLog): void {
  // Six points more, but never above 99: a score of 98 becomes 99. The tier is stored on the
  // challenge, so it has to be refreshed along with the score.
  challenge.score = Math.min(99, challenge.score + 6);
  const reached = tier(challenge.score);
  Object.assign(challenge, { tier: reached.key, tierLabel: reached.label });
  log?.push({
    kind: 'social',
    strong: true,
    parts: [sentence`💃 ${challenge.hashtag} exploded on ClipTok!`],
  });
}

/**
 * Goes into the weekly bonus and the campaign's own total, and leaves song.streams alone.
 */
function addStreams(campaign: Campaign, song: Song, streams: number): void {
  const more = Math.floor(streams);
  song._socialCampaignStreamBonus = count(song._socialCampaignStreamBonus) + more;
  campaign.streamsAdded = count(campaign.streamsAdded) + more;
}

function addPreSaves(campaign: Campaign, song: Song, preSaves: number, demand: number): void {
  campaign.preSaves = count(campaign.preSaves) + preSaves;
  song.preReleasePreSaves += preSaves;
  song.preReleaseDemand += Math.floor(demand);
}
