import { type Price, pay } from '../../../common/price';
import { chance, uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { livingSong } from '../../../music/catalog/find';

/** The influencers that can be paid to use a song in their clips. */
export const TIERS = {
  micro: {
    title: 'Micro-Influencers',
    line: '10-20 small creators use your sound.',
    risk: 'Low Risk, Steady Growth.',
    cash: 1_000,
    reach: 10_000,
  },
  mega: {
    title: 'Celebrity Endorsement',
    line: 'A mega-star posts your song.',
    risk: 'Instant Virality Chance.',
    cash: 20_000,
    reach: 300_000,
  },
} as const;

export type Tier = keyof typeof TIERS;

/** The share of campaigns that hardly anybody sees. */
const FLOPS = 0.4;
const VIEWS_PER_FAN = 20_000;
const STREAMS_PER_VIEW = 0.01;
/** The services on which the streams are counted. The rest only counts for the song's total. */
const PLAYED_ON = { spotify: 0.4, apple: 0.2, pulse: 0.2 } as const;

export function campaignPrice(tier: Tier): Price & { cash: number } {
  const { cash } = TIERS[tier];
  return {
    cash,
    bookedAs: 'Promotion',
    activity: 'promotion',
    tooPoor: ['Broke', `Need $${formatCompact(cash)}`],
  };
}

export interface CampaignResult {
  isFlop: boolean;
  views: number;
  fans: number;
  streams: number;
}

function rollResult(tier: Tier): CampaignResult {
  const isFlop = chance(FLOPS);
  const reached = uniform(0.5, 2);
  const views = Math.floor(TIERS[tier].reach * (isFlop ? uniform(0.05, 0.2) : reached));
  return {
    isFlop,
    views,
    fans: Math.floor(views / VIEWS_PER_FAN),
    streams: isFlop ? 0 : Math.floor(views * STREAMS_PER_VIEW),
  };
}

/** A song only ever gets one campaign, even if it flops. */
export function refuseSecond({ tiktokPromoted }: Song, why = 'Campaign already run.'): void {
  if (tiktokPromoted) throw new Refusal('Already Promoted', why);
}

/**
 * Pays for a campaign and applies its result at once, so that nothing is lost if the game is closed before the player
 * sees it. Returns undefined for songs that aren't released.
 */
export function runTikTokCampaign(songId: number, tier: Tier): CampaignResult | undefined {
  const song = livingSong(songId);
  if (!song || !isReleased(song)) return;
  refuseSecond(song);
  const result = rollResult(tier);
  pay({ ...campaignPrice(tier), of: song.title });

  song.tiktokPromoted = true;
  state.fans += result.fans;
  state.buzz += Math.floor(result.fans / 100);
  song.streams += result.streams;
  for (const [service, share] of Object.entries(PLAYED_ON)) {
    song.platStreams[service as keyof typeof PLAYED_ON] += Math.floor(result.streams * share);
  }
  showToast('Campaign Live', 'Influencers are posting...', 'info');
  updateUI();
  return result;
}
