import { refuseOnBreak } from '../../../common/career-guard';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { ManagerTask } from '../../../core/record/manager';
import { state } from '../../../core/state';
import { raiseHype } from '../../../music/promotion/hype';
import type { ManagerProfile } from '../roster';
import { type CampaignTarget, releaseToPromote, tracksOf } from './campaign-target';
import { Unable } from './unable';

/** Managers raise hype up to this value. They never lower it. */
const MOST_HYPE = 10_000;

const NO_TRACKS = 'This album needs tracks before a campaign can run.';

/** Promotes a release for a week. Included in the salary. */
export function runCampaign({ data }: ManagerTask<'promotion'>, manager: ManagerProfile): string {
  refuseOnBreak('promotion');
  const target = releaseToPromote(data.target);
  const tracks = tracksOf(target);
  if (tracks.length === 0) throw new Unable(NO_TRACKS);

  const strength = campaignStrength(manager);
  const share = Math.floor(strength / tracks.length);
  let hype = 0;
  let demand = 0;
  for (const track of tracks) {
    const { song, hype: before, quality } = track;
    const added = roomFor(before, share);
    const growth = isReleased(track) ? 0 : Math.floor(share * (1 + count(quality) / 100));
    hype += added;
    demand += growth;
    if (!song) continue;
    raiseHype(song, added);
    song.preReleaseDemand = count(song.preReleaseDemand) + growth;
  }
  if (target.type === 'album') {
    const { work } = target;
    work.promoHype = count(work.promoHype) + roomFor(work.promoHype, strength);
    work.albumSocialDemand = count(work.albumSocialDemand) + demand;
  }
  state.management.results.hype += hype;
  state.management.results.demand += demand;
  const waiting = demand > 0 ? ` and +${demand} pre-release demand` : '';
  return `Campaign delivered +${hype} track hype${waiting}. Included in salary; streams and chart positions are not guaranteed.`;
}

/** The effect of one campaign, depending on the player's goal. */
export const campaignStrength = ({ lift }: ManagerProfile): number =>
  state.management.goal === 'hype' ? Math.floor((lift * 115) / 100) : lift;

/** Tells the player what the campaign would do. */
export function campaignForecast(target: CampaignTarget, manager: ManagerProfile): string {
  const tracks = tracksOf(target);
  if (tracks.length === 0) return NO_TRACKS;
  const share = Math.floor(campaignStrength(manager) / tracks.length);
  const hype = tracks.reduce((sum, track) => sum + roomFor(track.hype, share), 0);
  return hype > 0 ? `Up to +${formatCompact(hype)} hype.` : "A manager can't raise its hype any further.";
}

const roomFor = (hype: unknown, more: number): number =>
  Math.max(0, Math.min(MOST_HYPE, count(hype) + more) - count(hype));
