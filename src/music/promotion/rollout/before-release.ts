/*
 * Raises interest in an album before it is released, by a track list post, a press run, a pre-save
 * campaign or a teaser. Each action finds the album, takes any payment, turns a score for the
 * tracks into hype, demand and pre-saves, and hands these to applyProjectImpact. Checks and
 * payment come before the first change, so a refused action leaves the career as it was. Teases,
 * press runs and teasers are counted on the album but not limited.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { albumAhead, projectWith } from '../../catalog/find';
import { projectAllTracks } from '../../catalog/tracks';
import { isPaidFor, PRESAVE_CAMPAIGN, switchCampaign } from '../../release/album/pre-saves';
import { applyProjectImpact, scoreFor, trackLines } from '../album-campaign';

/** The magazine that writes about albums with a lot of hype. */
const MAGAZINE = 'VOLUME';
export const PRESS_RUN = {
  cash: 5_000,
  tooPoor: ['Broke', 'You need $5,000 for a press run.'],
  bookedAs: 'Press Run',
  activity: 'promotion',
} satisfies Price;

export function albumTeaseTracklist(id: number): void {
  const album = albumAhead(id);
  if (!album) return;
  // This action is free and never reaches pay, so it has to check for a career break itself.
  refuseOnBreak('promotion');
  const tracks = projectAllTracks(album);
  if (tracks.length === 0) throw new Refusal('No Tracklist', 'Add songs before teasing the tracklist.');
  const score = scoreFor(tracks, 16);
  // At a score of 50 and without fans, demand is 900 + 2,100 = 3,000, and pre-saves are 3,000 *
  // (0.12 + 0.0714), rounded down to 574.
  const demand = Math.floor(900 + score * 42 + count(state.fans) * 0.004);
  const presaves = Math.floor(demand * (0.12 + score / 700));
  const hype = 1_800 + score * 16;

  album.teaseTracklistCount = count(album.teaseTracklistCount) + 1;
  applyProjectImpact(album, tracks, { hype, demand, presaves, score });
  state.buzz += Math.floor(5 + score / 18);
  const text = sentence`A look at the tracklist for “${album.title}”.\n\n${trackLines(tracks)}`;
  addPostToFeed(state.name, text, { byHand: 'shared' });
  showToast(
    'Tracklist Teased',
    sentence`+${formatCompact(demand)} album demand · ${formatCompact(presaves)} pre-saves. (${album.teaseTracklistCount}/∞)`,
    'info',
  );
  updateUI();
}

const PRESS_LUCK = 24;

export function albumPressRun(id: number): void {
  const album = albumAhead(id);
  if (!album) return;
  pay({ ...PRESS_RUN, of: album.title });
  const tracks = projectAllTracks(album);
  const score = scoreFor(tracks, PRESS_LUCK);
  // The square root lets new fans grow much more slowly than the existing crowd: at a score of 50,
  // nobody becomes 1,827 and a million fans bring about 29,300 more.
  const fans = Math.floor(1_800 + Math.sqrt(count(state.fans) + 1) * score * 0.55);
  // Builds on the fans just won, not on the total: 4,000 + 6,250 + 1,827 * 1.8 gives 13,538.
  // Pre-saves are then 28% of it, 3,790.
  const demand = Math.floor(4_000 + score * 125 + fans * 1.8);
  const presaves = Math.floor(demand * (0.18 + score / 500));

  state.fans += fans;
  state.buzz += Math.floor(10 + score / 8);
  album.pressRunCount = count(album.pressRunCount) + 1;
  album.promoSettings.press = true;
  applyProjectImpact(album, tracks, {
    hype: 5_000 + score * 40,
    demand,
    presaves,
    score,
  });
  writeAbout(album, score);
  showToast(
    'Press Run Complete',
    sentence`+${formatCompact(demand)} demand · +${formatCompact(fans)} fans. (${album.pressRunCount}/∞)`,
    'info',
  );
  updateUI();
}

function writeAbout({ title }: Project, score: number): void {
  const { name } = state;
  addPostToFeed(
    SPECIAL_ACCOUNTS.popbase.name,
    sentence`${name} begins a major press run for “${title}”. Early reactions praise the project’s strongest moments.`,
  );
  // A score of 71 still gets the first post only; from 72 the magazine writes as well.
  if (score < 72) return;
  addPostToFeed(MAGAZINE, sentence`Inside ${name}’s new era: “${title}” arrives with serious momentum.`, {
    verified: true,
  });
}

/** Starts a pre-save campaign for an album without a release date. An album can only have one campaign. */
export function albumPresavesCampaign(id: number): void {
  const album = albumAhead(id);
  if (!album) return;
  // The release setup can begin the same campaign, so this also keeps the player from paying again
  // for one begun there.
  if (isPaidFor(album)) {
    showToast('Already Live', 'This album’s pre-save campaign is active.', 'info');
    return;
  }
  pay({
    ...PRESAVE_CAMPAIGN,
    tooPoor: ['Broke', 'You need $3,000 for the campaign.'],
    of: album.title,
  });
  const tracks = projectAllTracks(album);
  const score = scoreFor(tracks, 18);
  const { fans, buzz } = state;
  const first = count(fans) * (0.012 + score / 5_500) + count(buzz) * 2 + uniform(0, 3_500);
  // At least 500 people join, however unknown the artist is. With a score of 50 those 500 make a
  // demand of 500 * (1.8 + 1.11), which is 1,455.
  const presaves = Math.max(500, Math.floor(first));
  const demand = Math.floor(presaves * (1.8 + score / 45));

  // Marks the campaign as running, which isPaidFor finds at the next tap. It must follow the
  // payment, or a refused one would leave a free campaign.
  switchCampaign(album, true);
  album.presaveStartWeek = state.week;
  applyProjectImpact(album, tracks, { hype: 6_500 + score * 35, demand, presaves, score });
  addPostToFeed(state.name, sentence`Pre-saves are live for “${album.title}”. Save it now on Soundify.`);
  showToast(
    'Pre-Save Live',
    sentence`+${formatCompact(presaves)} pre-saves now. The count will grow every game week.`,
    'info',
  );
  updateUI();
}

/** Adds the effect of an album teaser. Call this after the video was accepted, either published or scheduled. */
export function albumTeaserTaken(projectId: number): void {
  // Unlike the other actions this looks the album up with projectWith and charges nothing. At a
  // score of 50 it adds 2,400 hype, 4,450 demand and 580 pre-saves.
  const album = projectWith(projectId);
  if (!album) return;
  album.albumTeaserCount = count(album.albumTeaserCount) + 1;
  const tracks = projectAllTracks(album);
  const score = scoreFor(tracks, 14);
  applyProjectImpact(album, tracks, {
    hype: 1_300 + score * 22,
    demand: 1_200 + score * 65,
    presaves: 180 + score * 8,
    score,
  });
  updateUI();
}
