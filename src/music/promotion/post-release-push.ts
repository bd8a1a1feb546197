import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import type { DiscoveryPush } from '../../core/record/song-promotion';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { pushLift, strengthIn } from '../../sim/week/songs/campaigns';

/**
 * Promotes a song that is out. Nothing happens at once: the week after this one is the first that hears of it. Answers
 * how strong the push is, in streams; the caller saves.
 */
export function queuePostReleasePromo(song: Song, type: string, effort: number): number {
  const strength = strengthOf(song, effort);
  const sameWeek = song.postReleaseCampaigns.find(
    (push) => push.type === type && push.startWeek === state.week,
  );
  if (sameWeek) join(sameWeek, strength);
  else {
    const whole = { weeklyBoost: strength, rawBoost: strength, peakBoost: strength };
    song.postReleaseCampaigns.push({ type, startWeek: state.week, ...whole, actions: 1 });
  }
  return strength;
}

function strengthOf({ quality }: Song, effort: number): number {
  const raw = (count(quality) || 50) * 100 + Math.sqrt(count(state.fans)) * 42 + count(effort) * 12;
  return Math.floor(Math.min(2_500_000, Math.max(500, raw)));
}

/** People who hear the same thing twice in a week are not twice as curious. */
function join(push: DiscoveryPush, strength: number): void {
  push.actions = (count(push.actions) || 1) + 1;
  push.rawBoost = count(push.rawBoost ?? push.weeklyBoost) + strength;
  push.peakBoost = Math.max(count(push.peakBoost), strength);
  push.weeklyBoost = Math.floor(Math.sqrt(push.rawBoost * push.peakBoost));
}

/** About how many streams one more push of this effort would add in all, as the song is doing now. */
export const likelyStreams = (song: Song, effort: number): number =>
  streamsOfPush(song, strengthOf(song, effort));

/** The same for one of this strength. */
export function streamsOfPush({ weeklyStreams }: Song, weeklyBoost: number): number {
  const { streamPerSong } = getLevelCeilings();
  const push = { startWeek: 0, weeklyBoost };
  return [1, 2, 3].reduce(
    (sum, week) => sum + pushLift(strengthIn(week, push), count(weeklyStreams), streamPerSong),
    0,
  );
}
