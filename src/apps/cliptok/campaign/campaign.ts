import { ownShare, type Price, pay } from '../../../common/price';
import { atLuck, chance, uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { livingSong } from '../../../music/catalog/find';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { likelyStreams, queuePostReleasePromo } from '../../../music/promotion/post-release-push';
import { viewsWith } from '../seen';

/** The influencers that can be paid to use a song in their clips. */
export const TIERS = {
  micro: {
    title: 'Micro-Influencers',
    line: '10-20 small creators use your sound.',
    cash: 1_000,
    reach: 10_000,
  },
  mega: {
    title: 'Celebrity Endorsement',
    line: 'A mega-star posts your song.',
    cash: 20_000,
    reach: 300_000,
  },
} as const;

export type Tier = keyof typeof TIERS;

/** The share of campaigns that hardly anybody sees. */
const FLOPS = 0.4;
const REACHED_PER_FAN = 200;
/** Promotion is measured in effort, which all its kinds share. This many people reached are worth one point of it. */
const REACHED_PER_EFFORT = 10;
/** Songs store their promotion under this name, so it never changes. */
const PUSH = 'clip campaign';

export function campaignPrice(tier: Tier): Price & { cash: number } {
  const { cash } = TIERS[tier];
  const price = { cash, bookedAs: 'Promotion', activity: 'promotion', onLabel: true } as const;
  // If the label pays a part, the player only needs the rest.
  return { ...price, tooPoor: ['Broke', `Need $${formatCompact(ownShare(price))}`] };
}

export interface CampaignResult {
  isFlop: boolean;
  views: number;
  fans: number;
  /** A forecast for the three weeks after the campaign. */
  streams: number;
}

function campaignWorth(song: Song, tier: Tier): CampaignResult & { effort: number } {
  const isFlop = chance(FLOPS);
  const reach = Math.floor(TIERS[tier].reach * (isFlop ? uniform(0.05, 0.2) : uniform(0.5, 2)));
  const effort = reach / REACHED_PER_EFFORT;
  const streams = isFlop ? 0 : likelyStreams(song, PUSH, effort);
  return {
    isFlop,
    views: viewsWith(streams, reach),
    fans: Math.floor(reach / REACHED_PER_FAN),
    streams,
    effort,
  };
}

/** The result of a successful campaign at average luck. */
export const campaignOutlook = (song: Song, tier: Tier): CampaignResult =>
  atLuck(0.5, () => campaignWorth(song, tier));

/** How many of ten campaigns succeed. */
export const CATCH_ON = Math.round(10 * (1 - FLOPS));

/** A song only ever gets one campaign, even if it flops. */
export function refuseSecond({ tiktokPromoted }: Song, why = 'Campaign already run.'): void {
  if (tiktokPromoted) throw new Refusal('Already Promoted', why);
}

/**
 * Pays for a campaign and applies its result at once, so that nothing is lost if the game is closed before the player
 * sees it. Returns undefined for songs that aren't released, or that another artist leads.
 */
export function runTikTokCampaign(songId: number, tier: Tier): CampaignResult | undefined {
  const song = livingSong(songId);
  if (!song || !isReleased(song) || !isLedByPlayer(song)) return;
  refuseSecond(song);
  const { effort, ...result } = campaignWorth(song, tier);
  pay({ ...campaignPrice(tier), of: song.title });

  song.tiktokPromoted = true;
  state.fans += result.fans;
  state.buzz += Math.floor(result.fans / 100);
  if (!result.isFlop) queuePostReleasePromo(song, PUSH, effort);
  showToast('Campaign Live', 'Influencers are posting...', 'info');
  updateUI();
  return result;
}
