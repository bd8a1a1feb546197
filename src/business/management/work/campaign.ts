/*
 * Runs a week's campaign for a song or an album and reports the hype and demand it added.
 * runCampaign splits the manager's strength among the tracks, changes them one by one and adds the
 * sums to the management results. Every refusal comes before the first change, so a refused
 * campaign leaves no partial effect.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { raiseHype } from '../../../music/promotion/hype';
import type { ManagerTask } from '../record';
import type { ManagerProfile } from '../roster';
import { releaseToPromote, tracksOf } from './campaign-target';
import { Unable } from './unable';

/** Managers raise hype up to this value. They never lower it. */
const MOST_HYPE = 10_000;

/** Promotes a release for a week. Included in the salary. */
export function runCampaign({ data }: ManagerTask<'promotion'>, manager: ManagerProfile): string {
  refuseOnBreak('promotion');
  const target = releaseToPromote(data.target);
  const tracks = tracksOf(target);
  if (tracks.length === 0) throw new Unable('This album needs tracks before a campaign can run.');

  const strength = campaignStrength(manager);
  // A strength of 1200 on an album of four tracks gives 300 each. A remainder is dropped.
  const share = Math.floor(strength / tracks.length);
  let hype = 0;
  let demand = 0;
  for (const track of tracks) {
    const { song, hype: before, quality } = track;
    const added = roomFor(before, share);
    // Only music that isn't out gains demand. A share of 300 at quality 50 gives 300 × 1.5 = 450,
    // and the limit on hype doesn't reduce it.
    const growth = isReleased(track) ? 0 : Math.floor(share * (1 + count(quality) / 100));
    hype += added;
    demand += growth;
    // A track without a song is already in the sums, but there is nothing to change.
    if (!song) continue;
    raiseHype(song, added);
    song.preReleaseDemand = count(song.preReleaseDemand) + growth;
  }
  if (target.type === 'album') {
    const { work } = target;
    // The album itself gets the full strength and not a share, up to the same limit.
    work.promoHype = count(work.promoHype) + roomFor(work.promoHype, strength);
    work.albumSocialDemand = count(work.albumSocialDemand) + demand;
  }
  state.management.results.hype += hype;
  state.management.results.demand += demand;
  const gain = Math.round(hype);
  const delivered =
    demand > 0
      ? `Campaign delivered +${gain} track hype and +${demand} pre-release demand.`
      : `Campaign delivered +${gain} track hype.`;
  return [delivered, 'Included in salary; streams and chart positions are not guaranteed.'].join(' ');
}

/** The effect of one campaign, depending on the player's goal. */
const campaignStrength = ({ lift }: ManagerProfile): number =>
  state.management.goal === 'hype' ? (lift * 115) / 100 : lift;

/**
 * With 1200 more, a hype of 9950 has room for 50. At 14000 the difference is negative and becomes
 * 0, so existing hype stays.
 */
const roomFor = (hype: unknown, more: number): number =>
  Math.max(0, Math.min(MOST_HYPE, count(hype) + more) - count(hype));
