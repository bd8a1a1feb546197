import { atLuck } from '../../core/chance';
import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import type { DiscoveryPush } from '../../core/record/song-promotion';
import { state } from '../../core/state';
import { getLevelCeilings, viralCeilingOf } from '../../sim/model/level-ceilings';
import { pushLift, strengthIn } from '../../sim/week/songs/campaigns';
import { likelyWeek, sceneIn } from '../release/likely-week';

/**
 * Promotes a released song. The streams only rise from next week on. Returns the strength of the push in streams; the
 * caller has to save. `part` is less than 1 if people have just seen the artist promote other songs.
 */
export function queuePostReleasePromo(song: Song, type: string, effort: number, part = 1): number {
  const strength = strengthOf(song, effort, part);
  song.postReleaseCampaigns = withPush(song.postReleaseCampaigns, type, strength);
  return strength;
}

type Pushes = readonly DiscoveryPush[];

/** Combined with other promotion of the same type in the same week. */
function withPush(pushes: Pushes, type: string, strength: number): DiscoveryPush[] {
  const startWeek = state.week;
  const isJoined = (push: DiscoveryPush) => push.type === type && push.startWeek === startWeek;
  if (pushes.some(isJoined)) return pushes.map((push) => (isJoined(push) ? joined(push, strength) : push));
  const whole = { weeklyBoost: strength, rawBoost: strength, peakBoost: strength };
  return [...pushes, { type, startWeek, ...whole, actions: 1 }];
}

function strengthOf({ quality }: Song, effort: number, part: number): number {
  const raw = (count(quality) || 50) * 100 + Math.sqrt(count(state.fans)) * 42 + count(effort) * 12;
  return Math.floor(Math.min(2_500_000, Math.max(500, raw)) * part);
}

/** Repeating the same promotion in one week has less and less effect. */
function joined(push: DiscoveryPush, strength: number): DiscoveryPush {
  const rawBoost = count(push.rawBoost ?? push.weeklyBoost) + strength;
  const peakBoost = Math.max(count(push.peakBoost), strength);
  const weeklyBoost = Math.floor(Math.sqrt(rawBoost * peakBoost));
  return { ...push, actions: (count(push.actions) || 1) + 1, rawBoost, peakBoost, weeklyBoost };
}

/** The weeks in which promotion bought now can have an effect, counted from this one. */
const AHEAD = [0, 1, 2, 3];

/** Estimates how many streams one more push of this effort would add in all, judging by the song's current streams. */
export function likelyStreams(song: Song, type: string, effort: number, part = 1): number {
  const pushes = song.postReleaseCampaigns;
  const more = withPush(pushes, type, strengthOf(song, effort, part));
  return AHEAD.reduce((sum, weeks) => sum + liftIn(weeks, song, more) - liftIn(weeks, song, pushes), 0);
}

/** How much this promotion adds to the streams of the coming weeks. All promotions of a song share a common limit. */
export function streamsOfPush(song: Song, push: DiscoveryPush): number {
  const pushes = song.postReleaseCampaigns;
  return AHEAD.reduce((sum, weeks) => {
    const part = strengthIn(state.week + weeks, push) / (strengthOfAll(weeks, pushes) || 1);
    return sum + Math.floor(part * liftIn(weeks, song, pushes));
  }, 0);
}

const strengthOfAll = (weeks: number, pushes: Pushes): number =>
  pushes.reduce((sum, push) => sum + strengthIn(state.week + weeks, push), 0);

/** The streams that promotion adds in a week. The limit of the player's level also applies here. */
function liftIn(weeks: number, song: Song, pushes: Pushes): number {
  const { streamPerSong } = getLevelCeilings();
  const streams = streamsByItself(weeks, song);
  const room = Math.max(0, Math.floor(viralCeilingOf(song, streamPerSong) - streams));
  return Math.min(room, pushLift(strengthOfAll(weeks, pushes), streams, streamPerSong));
}

/** The streams of a week without promotion: as many as last week or, for a new song, the forecast. */
function streamsByItself(weeks: number, song: Song): number {
  const { weeklyStreams, pushResult, pendingDebut } = song;
  if (pendingDebut) return atLuck(0.5, () => likelyWeek(song, weeks, sceneIn(weeks)));
  const brought = pushResult?.week === state.week - 1 ? pushResult.streams : 0;
  return Math.max(0, count(weeklyStreams) - brought);
}
