/*
 * Contains the rules for snippets: the choices and their points, the draft, the calculation of the
 * results and the launch. snippetWorth does the arithmetic without touching the state, so the
 * studio can use it for forecasts and the launch for the final numbers. launchSnippetCampaign
 * checks first, draws the results once, and then pays, updates the song, posts to the apps and
 * stores the campaign.
 */
import { checkPrice, type Price, pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { uniform } from '../../../core/chance';
import { sameId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import { count, within } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { livingSong } from '../../catalog/find';
import { raiseHype } from '../hype';
import type { SnippetCampaign, SnippetHook, SnippetVisual, SocialApp } from '../record';
import { APPS, divideViews, followers, reachOf } from './audience';
import { coverOf, newId, postWave } from './first-wave';
import { isViral, potential, type Tier, tier } from './score';

/**
 * The check, the payment and the forecast all use this one price. The text repeats the energy, so
 * both numbers have to change together.
 */
export const SNIPPET = {
  activity: 'promotion',
  energy: 20,
  tooTired: ['Tired', 'You need 20 energy.'],
} satisfies Price;
/** Each earlier snippet of the song lowers the score by this. */
const WORN_OUT = 5;

/** Points that each choice adds to the score. */
export const HOOKS: Record<SnippetHook, number> = { Chorus: 5, 'Beat Drop': 7, Verse: 0, Bridge: 2 };
export const VISUALS: Record<SnippetVisual, number> = { Raw: 2, Cinematic: 5, 'Studio Diary': 1, Lyrics: 3 };
/** In seconds. */
export const LENGTHS = [10, 15, 30, 45] as const;

export interface SnippetDraft {
  songId: number;
  hook: SnippetHook;
  length: number;
  visual: SnippetVisual;
  apps: readonly SocialApp[];
  /** Null for the cover of the song. */
  cover: string | null;
  caption: string;
}

/** The snippet that the player is preparing. It is cleared when it is posted, so that a second tap does nothing. */
export const snippetDraft = inWork<SnippetDraft>();

/**
 * Starts with all apps chosen. The list is the shared APPS itself, so a change has to put a new
 * list into the draft and not edit this one.
 */
export const newSnippet = ({ id: songId }: Pick<Song, 'id'>): SnippetDraft => ({
  songId,
  hook: 'Chorus',
  length: 15,
  visual: 'Raw',
  apps: APPS,
  cover: null,
  caption: '',
});

export const clipCover = ({ cover }: SnippetDraft, song: Song): string | null => cover || coverOf(song);

/**
 * The draft keeps its caption blank, and the default is filled in whenever the text is needed. The
 * preview, the placeholder and the posts therefore agree.
 */
export const captionOf = ({ caption }: SnippetDraft, { title }: Song): string =>
  typedOr(caption, sentence`Should I drop ${title}?`);

/** The score shown in the studio, without luck and the effect of earlier snippets. */
export const snippetPotential = (song: Song, { hook, visual }: SnippetDraft): number =>
  within(1, potential(song, 'snippet') + HOOKS[hook] + VISUALS[visual], 99);

interface SnippetWorth {
  score: number;
  tier: Tier;
  views: number;
  preSaves: number;
  demand: number;
  hype: number;
}

/** The results of the snippet if it were posted now. Uses luck but changes nothing. */
export function snippetWorth(song: Song, draft: SnippetDraft): SnippetWorth {
  // Counts the stored campaigns of this song, finished ones included, so the wear doesn't pass
  // with time.
  const heard = state.snippetCampaigns.filter(({ songId }) => sameId(songId, song.id)).length;
  const quality = count(song.quality);
  const chances = potential(song, 'snippet') + HOOKS[draft.hook] + VISUALS[draft.visual];
  // For example, a potential of 60 with Beat Drop (7) and Cinematic (5) gives 72. After one
  // earlier snippet the score lies between 57 and 87, so luck decides between building, trending
  // and viral.
  const score = within(5, Math.round(chances + uniform(-10, 20) - WORN_OUT * heard), 99);
  const reached = tier(score);

  // Quality weighs most for a small artist: 10,000 fans, 4,000 followers and quality 80 give 1,200
  // + 250 + 200 + 7,200 = 8,850. A trending score multiplies this by 4 to 11, and the reach of the
  // chosen apps is applied after that.
  const base = 1_200 + count(state.fans) * 0.025 + followers() * 0.05 + quality * 90;
  const views = Math.floor(within(200, base * uniform(...reached.spread) * reachOf(draft.apps), 300_000_000));
  // Quality 45 leaves the rate of the level unchanged (0.75 + 0.25). With quality 80, 10,000 views
  // at the trending rate of 0.018 become 215 pre-saves.
  const preSaves = Math.floor(views * reached.preSaveRate * (0.75 + quality / 180));
  // Grows with the score twice, through the pre-saves and through the views. With those 215
  // pre-saves, 10,000 views and a score of 62, it comes to 619.5 + 48.2, rounded down to 667.
  const demand = Math.floor(preSaves * (1.25 + score / 38) + views * (0.002 + score / 22_000));
  // The logarithm keeps huge view counts from running away: 10,000 views give 970, and ten times
  // as many add about 180. A viral score adds a fixed 650.
  const hype = Math.floor(
    within(250, 250 + Math.log10(views + 10) * 180 + (isViral(score) ? 650 : 0), 2_600),
  );
  return { score, tier: reached, views, preSaves, demand, hype };
}

/** Refuses if the player can't post a snippet now. */
export function checkSnippet({ songId, apps }: SnippetDraft): void {
  // The checks run in this order, and the first one that fails gives the reason that the player
  // sees. The price comes last, so a missing platform is named before missing energy.
  const song = livingSong(songId);
  if (!song || isReleased(song)) {
    throw new Refusal('Unavailable', 'Only unreleased songs can use snippets.');
  }
  if (apps.length === 0) throw new Refusal('Choose a platform', 'Select at least one place to post.');
  checkPrice(SNIPPET);
}

/** Posts a snippet of an unreleased song, and returns the new campaign. */
export function launchSnippetCampaign(draft: SnippetDraft): SnippetCampaign {
  // Has to come before any change, because a refusal thrown here must leave the energy, the song
  // and the state untouched. It also guarantees the living song that the next line relies on.
  checkSnippet(draft);
  const song = livingSong(draft.songId)!;

  // Luck is drawn once, and all numbers below come from this one result. A second call would give
  // views and pre-saves that don't belong together.
  const { score, tier: reached, views, preSaves, demand, hype } = snippetWorth(song, draft);
  const platforms = divideViews(views, draft.apps, 20);
  const { hook, length, visual } = draft;
  // platformViews is a separate copy of platforms, so changing one later doesn't change the other.
  const campaign: SnippetCampaign = {
    id: newId('snippet'),
    type: 'snippet',
    songId: song.id,
    songTitle: song.title,
    week: state.week,
    hook,
    length,
    visual,
    cover: clipCover(draft, song),
    platforms,
    platformViews: { ...platforms },
    reachShare: reachOf(draft.apps),
    score,
    tier: reached.key,
    tierLabel: reached.label,
    totalViews: views,
    preSaves,
    hypeGain: hype,
    weeksRemaining: 3,
    status: 'active',
  };

  pay(SNIPPET);
  song.snippetPostCount = count(song.snippetPostCount) + 1;
  song.preReleasePreSaves += preSaves;
  song.preReleaseDemand += demand;
  // The score and the views are records and keep their highest value, while pre-saves and demand
  // above add up over all snippets of the song.
  song.socialViralScore = Math.max(song.socialViralScore, score);
  song.snippetPeakViews = Math.max(count(song.snippetPeakViews), views);
  raiseHype(song, hype);
  // A hype of 970 adds 21 buzz. The results were drawn before this, so a snippet doesn't profit
  // from its own buzz.
  state.buzz += Math.floor(hype / 45);
  postWave({
    campaignId: campaign.id,
    song,
    text: captionOf(draft, song),
    cover: campaign.cover,
    views: platforms,
    clip: { concept: 'Snippet', duration: length, visualStyle: visual, snippetCampaignId: campaign.id },
  });
  // Stored after the results were drawn, so that the snippet doesn't count as an earlier one and
  // lower its own score. The newest campaign comes first.
  state.snippetCampaigns.unshift(campaign);
  updateUI();
  return campaign;
}
