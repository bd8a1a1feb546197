import { atLuck } from '../../../core/chance';
import { isScheduled } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { launchLiftOf } from '../../../sim/model/album-plan';
import { campaignAhead, liftNow } from '../../../sim/model/label-campaign';
import { earlyCareerFactor } from '../../../sim/model/level-ceilings';
import { FRESH, isOwnSingle, recentSingles } from '../../../sim/model/recent-singles';
import { spamPenalty } from '../../../sim/week/begin-week';
import { projectAllTracks } from '../../catalog/tracks';
import { likelyWeek, type Scene } from '../likely-week';
import { attentionIn, type Rival } from './attention';
import { heardOnBestOf } from './best-of';
import { rivalsBefore } from './coming-albums';
import { levelAhead } from './level-ahead';
import { weeksLed } from './pre-saves';
import { buzzOfPreSaves, curiousAbout, demandPerTrack, promotionOf } from './release-album';
import { launchShares, type ReleaseTrack, releaseTracks } from './release-tracks';
import { rolloutOf } from './rollout';

interface Plan {
  /** The expected number of pre-saves. */
  preSaves?: number;
  /** Weeks until the release. */
  weeks?: number;
  /** The album's own songs. */
  own?: readonly Song[];
  /** The other singles that are still new by then. */
  singles?: number;
  /** The albums that come out before it. */
  rivals?: readonly Rival[];
}

/** The singles that are still new in so many weeks. Once a song is on an album, it no longer is one. */
function singlesBeside(weeks: number, own: readonly Song[] = []): number {
  const day = state.week + weeks;
  const isPlanned = (song: Song) => {
    const age = day - releaseWeekOf(song);
    return isScheduled(song) && isOwnSingle(song) && age >= 0 && age <= FRESH;
  };
  return [...recentSingles(weeks), ...state.songs.filter(isPlanned)].filter((song) => !own.includes(song))
    .length;
}

/** A forecast for the first week if the album were released today. Uses no random numbers and changes nothing. */
export const firstWeekOutlook = (project: Project, plan?: Plan): number =>
  tracksOutlook(project, plan).reduce((sum, streams) => sum + streams, 0);

/** The streams of each track. */
function tracksOutlook(project: Project, plan: Plan = {}): number[] {
  const { preSaves = project.presaveCount, weeks = 0, own, singles = singlesBeside(weeks, own) } = plan;
  const { rivals = rivalsBefore(project, weeks) } = plan;
  const tracks = releaseTracks(projectAllTracks(project, own)).map((track) =>
    track.isNew ? { ...track, quality: Math.min(100, track.quality + 5) } : track,
  );
  const attention = attentionIn(weeks, tracks, rivals);
  const rollout = rolloutOf(project, attention);
  const fans = state.fans + rollout.fans;
  const buzz = state.buzz + rollout.buzz + buzzOfPreSaves(preSaves * attention);
  const campaign = campaignAhead(tracks.filter(startsCampaign).length);
  const marketed = { ...project, marketing: Math.max(project.marketing, campaign.cost) };
  const shares = launchShares(tracks, { fans, buzz, promotion: promotionOf(marketed, preSaves) }, attention);
  const careerLevel = levelAhead(weeks, { fans, buzz });
  const launch: Launch = {
    album: project.id,
    fans,
    buzz,
    fame: earlyCareerFactor({ coming: tracks.filter(({ isNew }) => isNew).length, weeks, careerLevel }),
    spamPenalty: spamPenalty(singles),
    careerLevel,
    waiting: demandPerTrack({ ...project, presaveCount: preSaves }, tracks.length, attention),
    curious: (song) => curiousAbout(song, attention),
    lift: launchLiftOf(project, weeksLed(project) + weeks),
    campaign: campaign.lift,
  };
  return atLuck(0.5, () => tracks.map((track, place) => firstWeekOf(track, shares[place]!, launch)));
}

/** The player's own label promotes the singles on the album as well, unless it already does. */
const startsCampaign = ({ song }: ReleaseTrack): boolean => song !== null && liftNow(song) === 0;

interface Launch extends Scene {
  /** The id of the album, because its songs may not have it yet. */
  album: number;
  /** Streams for each track from people who have waited for the album. */
  waiting: number;
  /** How many people all over the world play a track because the artist is famous. */
  curious: (song: Song) => number;
  /** The factor that the album's plan gives new songs in their first week. */
  lift: number;
  /** What a campaign of the player's own label would add. */
  campaign: number;
}

/** The steps that the weekly simulation takes for each song, without lucky events. */
function firstWeekOf(track: ReleaseTrack, share: number, launch: Launch): number {
  const { listed, isNew, quality, streams, weeklyStreams } = track;
  const song = track.song ?? listed;
  if (!song) return weeklyStreams;
  const { album, waiting, curious, lift, campaign, ...scene } = launch;
  const debutStreams = isNew ? Math.max(song.debutStreams, waiting + curious(song)) : song.debutStreams;
  const heard = { ...song, quality, debutStreams, streams, project: listed ? song.project : album };
  const age = isNew ? 0 : state.week - releaseWeekOf(song);
  return likelyWeek(heard, age, scene, {
    push: listed ? heardOnBestOf(listed) : share,
    lift: isNew || song.pendingDebut ? lift : 1,
    campaign: startsCampaign(track) ? campaign : liftNow(song),
  });
}
