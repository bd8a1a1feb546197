import { isBuzzFrozen } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { receive } from '../../../common/price';
import { monthAndYear } from '../../../core/calendar';
import { uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { open, showToast, updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { noStreams } from '../../../core/record/streams';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { albumCoverOf } from '../../catalog/album-facts';
import { projectWith } from '../../catalog/find';
import { refuseLiveAlbumAtHome } from '../../catalog/live-album';
import { mogulRepairProjectTracks } from '../../catalog/track-order';
import { projectAllTracks } from '../../catalog/tracks';
import { beforeRelease, onWorkReleased } from '../moments';
import { streamsBeforeRelease } from '../streams-before';
import { albumLaunch, type ReleaseTrack, releaseTracks } from './launch-model';
import { albumToRelease, missingFor, refuseUnlessSignedOff } from './readiness';
import { payRollout } from './rollout';

/** The message to the player after the release of an album. */
export interface ReleaseNews {
  id: number;
  buzzGain: number;
  /** Copies that were ordered in advance. */
  presales: number;
  /** The steps of the rollout that had an effect, and their buzz. */
  beats: number;
  beatsBuzz: number;
}

/**
 * Releases an album, whether the player, its date or a leak asks for it. The release week has no streams; the debut is
 * counted in the next week. If it refuses, nothing has changed.
 */
export function confirmReleaseProject(id: number | string): void {
  const found = projectWith(id);
  if (found) mogulRepairProjectTracks(found);
  const project = albumToRelease(id);
  refuseUnready(project);
  refuseUnread();

  const { tracks, presales } = bringOutAlbum(project);
  const { beats, buzz: beatsBuzz } = payRollout(project, tracks);
  applyAlbumLaunchMomentum(project, tracks);
  const buzzGain = winFans(tracks.length);
  announce(project);
  // During a break, buzz can't change, so the celebration shows none.
  const talk = isBuzzFrozen() ? { buzzGain: 0, beatsBuzz: 0 } : { buzzGain, beatsBuzz };
  open('releaseSuccessful', { id: project.id, presales, beats, ...talk });
  updateUI();
}

/** Makes the album and its tracks available, without deciding how they will do. Returns the copies ordered in advance. */
function bringOutAlbum(project: Project): { tracks: ReleaseTrack[]; presales: number } {
  const tracks = releaseTracks(projectAllTracks(project));
  const songs = tracks.flatMap(({ song }) => song ?? []);
  project.coverArt = albumCoverOf(project);
  project.hasDigital ??= true;
  project.hasPhysical ??= project.distribution === 'physical';
  beforeRelease.run(songs, project);

  stamp(project);
  pleaseLabel(project);
  for (const track of tracks) if (track.isNew) bringOut(track, project, tracks.length);
  // An album is judged by its finished tracks.
  onWorkReleased.run(project);
  return { tracks, presales: convertPreSaves(project) };
}

function refuseUnready(project: Project): void {
  refuseLiveAlbumAtHome(project);
  refuseUnlessSignedOff(project);
  const missing = missingFor(project);
  if (missing) throw new Refusal('Cannot Release', `Missing: ${missing}.`);
}

function stamp(project: Project): void {
  project.artistFansAtRelease ??= Math.max(0, state.fans);
  Object.assign(project, {
    ...releaseDay(),
    releaseWeek: state.week,
    albumStatus: 'Released',
    scheduledReleaseWeek: null,
    timerTotalWeeks: null,
    _timerWarned: false,
  });
}

const releaseDay = () => ({
  status: 'released' as const,
  releasedWeek: state.week,
  releaseDate: monthAndYear(state.date),
  releaseYear: state.date.getFullYear(),
});

/** Any album counts towards the contract with the label. Those with label mates counted when they were recorded. */
function pleaseLabel({ labelCollab }: Project): void {
  const { label } = state;
  if (!label.signed || label.albumsLeft <= 0) return;
  if (!labelCollab) label.albumsLeft -= 1;
  label.relationship = Math.min(100, label.relationship + 15);
  showToast('Label Happy', 'Contract obligation met!', 'success');
}

/** Releases a track. New ones get better, because finishing an album also means polishing its songs. */
function bringOut(track: ReleaseTrack, project: Project, trackCount: number): void {
  track.quality = Math.min(100, track.quality + 5);
  track.streams = track.weeklyStreams = 0;
  const { song } = track;
  if (!song) return;
  Object.assign(song, {
    ...releaseDay(),
    physicalOnly: false,
    hasDigital: project.hasDigital,
    hasPhysical: project.hasPhysical,
    quality: track.quality,
    streams: streamsBeforeRelease(song),
    weeklyStreams: 0,
    platStreams: noStreams(),
    pendingDebut: true,
  });
  onWorkReleased.run(song);
  shareDemand(song, project, trackCount);
}

/** Divides the people who have waited for the album among its tracks. */
function shareDemand(song: Song, project: Project, trackCount: number): void {
  const { albumSocialDemand, presaveCount, socialViralScore } = project;
  const demand = Math.floor((albumSocialDemand + presaveCount * 0.8) / trackCount);
  if (demand <= 0) return;
  song.debutStreams = Math.max(song.debutStreams, demand);
  song.preReleasePreSaves += Math.floor(presaveCount / trackCount);
  song.preReleaseDemand += demand;
  song.socialViralScore = Math.max(song.socialViralScore, socialViralScore);
}

/** Dollars for each copy that was ordered in advance. */
export const PRESALE_PRICE = 0.99;

/** Turns the pre-saves into buzz and sales, once for each album. Returns the number of sales. */
function convertPreSaves(project: Project): number {
  const { presaveCount, presaveConverted, hasDigital } = project;
  if (presaveCount <= 0 || presaveConverted) return 0;
  project.presaveConverted = true;
  state.buzz += Math.min(4_000, Math.floor(presaveCount / 25));
  if (!hasDigital) return 0;
  const sales = Math.floor(presaveCount * uniform(0.08, 0.15));
  project.itunesBuys += sales;
  state.itunesSales += sales;
  receive({ cash: sales * PRESALE_PRICE, bookedAs: 'nowhere' });
  if (sales > 500)
    showToast('Presale Converted', sentence`${formatCompact(sales)} presale units sold`, 'success');
  return sales;
}

/** Divides the extra streams of the launch among the tracks, once. They are added in the next week. */
function applyAlbumLaunchMomentum(project: Project, tracks: readonly ReleaseTrack[]): void {
  if (tracks.length === 0 || project._launchMomentumApplied) return;
  project._launchMomentumApplied = true;
  const { fans, buzz } = state;
  const { shares } = albumLaunch(tracks, { fans, buzz, promotion: promotionOf(project) });
  for (const [place, { song, isProven }] of tracks.entries()) {
    if (!song) continue;
    song._albumLaunchBoost = (song._albumLaunchBoost ?? 0) + shares[place]!;
    if (!isProven) song.pendingDebut = true;
  }
}

const promotionOf = ({ marketing, budget = 0, promoHype, presaveCount }: Project): number =>
  marketing + budget + promoHype + presaveCount * 3;

const GAINS: Record<string, number> = { extreme: 0.16, hard: 0.3, easy: 1.5 };

/** Adds new fans and returns the buzz from the release. */
function winFans(trackCount: number): number {
  const factor = GAINS[state.difficulty] ?? 1;
  const buzz = Math.floor((1 + trackCount * 0.2) * factor);
  state.fans += Math.floor((state.buzz * 0.05 + trackCount * 5) * factor);
  state.buzz += buzz;
  return buzz;
}

function announce({ title, participatingArtists: artists }: Project): void {
  const { name } = state;
  for (const guest of artists.length > 1 ? artists : []) {
    if (guest === name) continue;
    addPostToFeed(guest, sentence`"${title}" is out now — honoured to be on this project with ${name}.`);
  }
  addPostToFeed(name, sentence`My new project "${title}" is OUT NOW! Stream it everywhere!`);
}
