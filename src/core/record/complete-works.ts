import { isRecord, type JsonRecord } from '../../platform/store/json';
import { withTitleOn } from '../letter-picture';
import { count, readNumber } from '../numbers';
import { asText, filler, proveFigures } from './fill';
import { type Project, projectDefaults } from './project';
import { type Song, songDefaults } from './song';
import type { CollabEntry } from './song-credits';

/** Gives a stored song what `makeSong` gives to a new one. */
export function completeSong(song: JsonRecord, career: JsonRecord): void {
  if (!Array.isArray(song.collabs) || !song.collabs.every(isGuest)) {
    song.collabs = listOf(song.collabs)
      .map((guest) => (typeof guest === 'string' ? { name: guest, price: 0 } : guest))
      .filter(isGuest);
  }
  // How the week before went was not always kept. Then nothing has changed since.
  song.prevWeeklyStreams ??= song.weeklyStreams;
  // Older careers know the last two weeks only.
  if (song.status === 'released') song.recentWeeks ??= [song.prevWeeklyStreams, song.weeklyStreams];
  song.recentWeeks = listOf(song.recentWeeks).map(count);
  song.genre ||= mainGenre(career);
  song.artist ||= career.name;
  fillSong(song, () => ({
    ...NO_SONG,
    ...songDefaults({
      genre: asText(song.genre) ?? mainGenre(career),
      artist: asText(song.artist) ?? String(career.name),
      theme: asText(song.theme),
      mainArtist: asText(song.mainArtist),
      collabs: song.collabs as CollabEntry[],
    }),
  }));
  nameCover(song);
  proveFigures(song.regionalStreams as JsonRecord);
  proveFigures(song.regionalWeekly as JsonRecord);
  proveOptionalFigures(song);
}

/** The same for a project. */
export function completeProject(project: JsonRecord, career: JsonRecord): void {
  project.songs = listOf(project.songs)
    .map((song) => (isRecord(song) ? song.id : song))
    .filter((id) => typeof id === 'number' || typeof id === 'string');
  const status = project.status === 'released' ? 'released' : undefined;
  // A drop that was held back kept the week it was planned for.
  if (status) project.releasedWeek = project.releaseWeek ?? project.releasedWeek;
  project.genre ||= mainGenre(career);
  fillProject(project, () => ({ ...NO_PROJECT, genre: mainGenre(career), ...projectDefaults({ status }) }));
  nameCover(project);
  proveOptionalFigures(project);
}

/** Covers that nobody chose used to carry a letter instead of the title. */
function nameCover(work: JsonRecord): void {
  work.coverArt = withTitleOn(work.coverArt, String(work.title));
}

const NO_SONG = { title: '', quality: 50, coverArt: null };
const NO_PROJECT = { title: '', type: 'Album', genre: '', coverArt: null };
const fillSong = filler({ ...NO_SONG, ...songDefaults({ genre: '', artist: '' }) });
const fillProject = filler({ ...NO_PROJECT, ...projectDefaults({}) });

/** Figures that only some works have. */
const OPTIONAL_FIGURES = [
  'releasedWeek',
  'releaseWeek',
  'scheduledReleaseWeek',
  'releaseYear',
  'artistFansAtRelease',
  'officialDebutStreams',
  'officialDebutWeek',
  'pitchedWeek',
  'reviewDueWeek',
  'rank',
  'currentRank',
  'lastRank',
  'peakRank',
  'certWeek',
  'createdWeek',

  'durationSeconds',
  'trackNumber',
  'leakDebutFactor',
  '_albumLaunchBoost',
  '_featureWeeklyFloor',
  '_socialCampaignStreamBonus',
  'teaserCount',
  'interviewPromoCount',
  'tiktokChallengeCount',
  'musicVideoCount',
  'blogPromoCount',
  'concertPromoCount',
  'polishCount',
  'influencerCount',
  'leakCount',
  'snippetPostCount',
  'snippetPeakViews',
  'danceChallengeCount',
  'videoTeaserCount',
  'videoCount',
  'cliptokPosts',
  'cliptokUses',
  'instapicPromoCount',
  'chirpTeaserCount',
  'chirpPromoCount',
  'radioSpins',
  'radioPlays',
  'focusTrackStreams',
  'playlistAddedWeek',
  'playlistBoostWeekly',
  'playlistBoostWeeksLeft',

  'creationCost',
  'recordingBudget',
  'budget',
  'marketingCost',
  'presaveStartWeek',
  'albumAnnouncementCount',
  'teaseTracklistCount',
  'pressRunCount',
  'albumTeaserCount',
  'focusTrackSetWeek',
  'focusCampaignStreams',
  '_lastFocusProcessedWeek',
  'preReleaseMarketing',
] as const satisfies readonly (keyof Song | keyof Project)[];

/** What can't be read as a number is as good as missing. */
function proveOptionalFigures(work: JsonRecord): void {
  for (const field of OPTIONAL_FIGURES) {
    const value = work[field];
    if (value !== undefined && value !== null && !Number.isFinite(value)) work[field] = readNumber(value);
  }
}

const mainGenre = ({ genre }: JsonRecord): string => (typeof genre === 'string' && genre) || 'Pop';
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isGuest = (guest: unknown): boolean => isRecord(guest) && typeof guest.name === 'string';
