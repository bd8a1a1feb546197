import { atLuck } from '../../../core/chance';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { earlyCareerFactor, getLevelCeilings } from '../../../sim/model/level-ceilings';
import { buzzMultiplier, difficultyFactor } from '../../../sim/week/begin-week';
import { naturalStreams } from '../../../sim/week/songs/natural-streams';
import { capForNewcomer } from '../../../sim/week/songs/newcomer-cap';
import { projectAllTracks } from '../../projects/tracks';
import { albumLaunch } from './launch-model';
import { CAMPAIGN_PUSH, newPreSaves, openingCount } from './pre-saves';
import { buzzOfPreSaves, demandPerTrack, promotionOf } from './release-album';
import { type ReleaseTrack, releaseTracks } from './release-tracks';
import { rolloutOf } from './rollout';

/**
 * The streams that an album will likely have in its first week if it comes out as the artist stands today, with so many
 * who saved it ahead, in so many weeks. Nothing is rolled or written.
 */
export function firstWeekOutlook(project: Project, preSaves = project.presaveCount, weeks = 0): number {
  const tracks = releaseTracks(projectAllTracks(project)).map((track) =>
    track.isNew ? { ...track, quality: Math.min(100, track.quality + 5) } : track,
  );
  const rollout = rolloutOf(project);
  const fans = state.fans + rollout.fans;
  const buzz = state.buzz + rollout.buzz + buzzOfPreSaves(preSaves);
  const { shares } = albumLaunch(tracks, { fans, buzz, promotion: promotionOf(project, preSaves) });
  const waiting = demandPerTrack({ ...project, presaveCount: preSaves }, tracks.length);
  const reach = { fans, buzz, fame: earlyCareerFactor(tracks.filter(({ isNew }) => isNew).length, weeks) };
  return atLuck(0.5, () =>
    tracks.reduce((sum, track, place) => sum + firstWeekOf(track, shares[place]!, waiting, reach), 0),
  );
}

interface Reach {
  fans: number;
  buzz: number;
  /** How far the artist has come from being nobody, from 0 to 1. */
  fame: number;
}

/** The road that the week takes with each song, without what only luck could add. */
function firstWeekOf(track: ReleaseTrack, share: number, waiting: number, reach: Reach): number {
  const { song, isNew, quality, streams, weeklyStreams } = track;
  if (!song) return weeklyStreams;
  const debutStreams = isNew ? Math.max(song.debutStreams, waiting) : song.debutStreams;
  const age = isNew ? 0 : state.week - releaseWeekOf(song);
  const week = { buzzMult: buzzMultiplier(reach.buzz), spamPenalty: 1, diffMod: difficultyFactor() };
  const { destinyFactor, project } = song;
  const played = naturalStreams({ quality, debutStreams, destinyFactor, project }, age, reach, week) + share;
  const { streamPerSong } = getLevelCeilings();
  const capped = capForNewcomer(played, { debutStreams, streams }, age, reach.fame, streamPerSong);
  return Math.floor(Math.min(capped, streamPerSong));
}

/** What a campaign for pre-saves will likely have gathered by the time the album comes out, and what that is good for. */
export function campaignOutlook(project: Project, weeks: number): { preSaves: number; streams: number } {
  const preSaves = atLuck(0.5, () => {
    let count = project.presaveCount || openingCount();
    for (let left = weeks - 1; left > 0; left--) count += newPreSaves(left);
    return count;
  });
  const { promoHype, marketing } = project;
  const pushed = { ...project, promoHype: promoHype + CAMPAIGN_PUSH, marketing: marketing + CAMPAIGN_PUSH };
  return { preSaves, streams: firstWeekOutlook(pushed, preSaves, weeks) };
}
