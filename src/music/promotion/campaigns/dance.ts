/*
 * Holds the rules of a dance challenge: its price, its chances, its hashtag and its launch. Draft
 * and song give a base chance, which the studio shows as it is and danceWorth turns into a score,
 * a tier, views and dancers by adding luck. Launching checks first, then draws the results, pays,
 * and books them on the song, the career and the posts. The stored challenge then has four weeks
 * to live.
 */
import { gainClipTokFollowers } from '../../../common/clip-followers';
import { checkPrice, type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { formatMoney } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { livingSong } from '../../catalog/find';
import { raiseHype } from '../hype';
import type { DanceChallenge, DanceDifficulty, DanceSeed } from '../record';
import { APPS, audience, divideViews } from './audience';
import { coverOf, newId, postWave } from './first-wave';
import { isViral, potential, type Tier, tier } from './score';

export const DANCE_ENERGY = 25;

/**
 * Harder moves need more views for each dancer: 9,000 views at the start bring 14 dancers for
 * Easy, but only 6 for Technical.
 */
interface Difficulty {
  /** Points added to the score. */
  bonus: number;
  /** How many people see the dance for each person who joins in, at the start and later. */
  viewsPerUse: { launch: number; weekly: number };
}

export const DIFFICULTIES: Record<DanceDifficulty, Difficulty> = {
  Easy: { bonus: 6, viewsPerUse: { launch: 620, weekly: 560 } },
  Moderate: { bonus: 3, viewsPerUse: { launch: 900, weekly: 850 } },
  Technical: { bonus: -2, viewsPerUse: { launch: 1_350, weekly: 1_250 } },
};

/** Who dances first, and their price. */
export const SEEDS: Record<DanceSeed, { bonus: number; price: number }> = {
  Organic: { bonus: 0, price: 0 },
  Micro: { bonus: 5, price: 5_000 },
  Major: { bonus: 10, price: 25_000 },
};

/** The price of the challenge, including whoever is paid to start it. */
export function dancePrice(seed: DanceSeed): Price & { cash: number; energy: number } {
  const { price: cash } = SEEDS[seed];
  return {
    cash,
    bookedAs: 'Promotion',
    activity: 'promotion',
    energy: DANCE_ENERGY,
    tooPoor: ['Not enough cash', sentence`You need ${formatMoney(cash)} to seed these creators.`],
    tooTired: ['Tired', sentence`You need ${DANCE_ENERGY} energy.`],
  };
}

/**
 * An empty hashtag is valid and means that the tag is made from the song's title.
 */
export interface DanceDraft {
  songId: number;
  difficulty: DanceDifficulty;
  seed: DanceSeed;
  hashtag: string;
}

/** Not stored in the career, because the player can repeat these four choices quickly. */
export const danceDraft = careerMemory<DanceDraft | null>(() => null);

export const newDance = ({ id }: Song): DanceDraft => ({
  songId: id,
  difficulty: 'Easy',
  seed: 'Organic',
  hashtag: '',
});

/**
 * Left without limits on purpose of the sum: 94 plus 6 for Easy and 10 for Major is 110, so even
 * the worst luck of -11 still ends at 99. Callers must limit the result themselves.
 */
const chancesOf = (song: Song, { difficulty, seed }: DanceDraft): number =>
  potential(song, 'dance') + DIFFICULTIES[difficulty].bonus + SEEDS[seed].bonus;

/** The score shown in the studio, without luck and skills. */
export const dancePotential = (song: Song, draft: DanceDraft): number =>
  within(1, Math.round(chancesOf(song, draft)), 99);

export function hashtagOf({ hashtag }: DanceDraft, { title }: Song): string {
  // Drops spaces, punctuation and accented letters, but keeps "#" and underscores, so "move it!"
  // becomes "moveit".
  const typed = hashtag.replace(/[^#\w]/g, '');
  // A lone "#" is no hashtag.
  const tag = /\w/.test(typed) ? typed : `${title.replace(/[^a-z\d]/gi, '')}Challenge`;
  // A "#" typed at the start isn't doubled.
  return tag.startsWith('#') ? tag : `#${tag}`;
}

export const challengeText = (hashtag: string): string => sentence`Can you do this move? ${hashtag}`;

/**
 * Completed dances stay in the list, so the status has to be checked as well as the song.
 */
export const liveDance = (song: Song): DanceChallenge | undefined =>
  state.danceChallenges.find(({ songId, status }) => status === 'active' && sameId(songId, song.id));

interface DanceWorth {
  score: number;
  tier: Tier;
  views: number;
  uses: number;
}

/** The results of the challenge if it started now. Uses luck but changes nothing. */
export function danceWorth(song: Song, draft: DanceDraft): DanceWorth {
  const { difficulty } = draft;
  // Performance counts up to 100 and adds at most 8 points. A skill of 25 makes up for the -2 of a
  // Technical move.
  const skill = difficulty === 'Technical' ? within(0, count(state.skills.performance), 100) * 0.08 : 0;
  const score = within(5, Math.round(chancesOf(song, draft) + uniform(-11, 21) + skill), 99);
  const reached = tier(score);
  // An artist without any audience still has a base: a song of quality 50 gives 900 + 3,750 =
  // 4,650 before luck.
  const base = 900 + audience() * 0.035 + count(song.quality) * 75;
  const views = Math.floor(within(400, base * uniform(...reached.spread), 350_000_000));
  // At least 4 dancers, however few views there are.
  const uses = Math.max(4, Math.floor(views / DIFFICULTIES[difficulty].viewsPerUse.launch));
  return { score, tier: reached, views, uses };
}

/**
 * Refuses if the player can't start a challenge. If both energy and money are missing, the message is about the energy.
 */
export function checkDance(song: Song, draft: DanceDraft): void {
  const price = dancePrice(draft.seed);
  // Checking with no cash first lets only missing energy refuse, which puts that message ahead of
  // the one about money.
  checkPrice({ ...price, cash: 0 });
  checkPrice(price);
  if (liveDance(song)) throw new Refusal('Already active', 'This song already has a live challenge.');
}

/** Starts a dance challenge for a song, released or not. */
export function launchDanceChallenge(draft: DanceDraft): DanceChallenge | undefined {
  const song = livingSong(draft.songId);
  if (!song) return;
  // Throws before anything is paid or stored, so a refused launch leaves no trace.
  checkDance(song, draft);

  // Drawn before buzz and followers grow below, so a challenge doesn't profit from its own
  // success. The luck is new, so the result can differ from the forecast.
  const { score, tier: reached, views, uses } = danceWorth(song, draft);
  const { difficulty, seed } = draft;
  const challenge: DanceChallenge = {
    id: newId('dance'),
    type: 'dance',
    songId: song.id,
    songTitle: song.title,
    week: state.week,
    hashtag: hashtagOf(draft, song),
    difficulty,
    seed,
    score,
    tier: reached.key,
    tierLabel: reached.label,
    totalViews: views,
    uses,
    peakUses: uses,
    momentum: within(0.12, score / 100, 1),
    platforms: divideViews(views, APPS, 20),
    weeksRemaining: 4,
    status: 'active',
  };

  pay(dancePrice(seed));
  song.danceChallengeCount = count(song.danceChallengeCount) + 1;
  song.socialViralScore = Math.max(song.socialViralScore, score);
  song.cliptokUses = count(song.cliptokUses) + uses;
  // A score of 50 gives 900 hype. Scores of 16 or less get the minimum of 300.
  raiseHype(song, within(300, score * 18, 1_800));
  // For a released song the challenge has no preSaves field at all, and its streams start with the
  // first weekly update.
  if (!isReleased(song)) {
    const preSaves = Math.floor(views * (isViral(score) ? 0.025 : 0.009));
    challenge.preSaves = preSaves;
    song.preReleasePreSaves += preSaves;
    song.preReleaseDemand += Math.floor(preSaves * (1.4 + score / 45) + views * 0.003);
  }
  state.buzz += Math.floor(score / 3);
  gainClipTokFollowers(views * 0.0012);
  postWave({
    campaignId: challenge.id,
    song,
    text: challengeText(challenge.hashtag),
    cover: coverOf(song),
    views: challenge.platforms,
    clip: {
      concept: 'Dance challenge',
      duration: 15,
      visualStyle: difficulty,
      engagement: 15.2,
      campaignId: challenge.id,
      danceChallengeId: challenge.id,
      snippetCampaignId: null,
    },
    isNamed: true,
  });
  // Added at the front, because allCampaigns keeps the stored order among dances of the same week.
  state.danceChallenges.unshift(challenge);
  updateUI();
  return challenge;
}
