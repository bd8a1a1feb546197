import { isRecord, type JsonRecord } from '../../platform/store/json';
import { count, readNumber } from '../numbers';
import type { Career } from '../record/career';
import { noReach } from '../record/chirp';
import { type Project, projectDefaults } from '../record/project';
import { type Song, songDefaults } from '../record/song';
import type { CollabEntry } from '../record/song-credits';
import { completeCommunity } from './complete-community';
import { completePost } from './complete-post';

/** Gives the records of a stored career what their makers give to new ones, and proves their figures. */
export function completeRecords(career: JsonRecord): void {
  for (const song of career.songs as JsonRecord[]) completeSong(song, career);
  for (const project of career.projects as JsonRecord[]) completeProject(project, career);
  for (const { list, least, fill } of OTHERS) {
    for (const record of career[list] as JsonRecord[]) fill(record, least);
  }
  for (const post of career.posts as JsonRecord[]) completePost(post);
  career.myCommunity = completeCommunity(career.myCommunity);
  // Two figures that may be below 0.
  for (const entry of career.transactions as JsonRecord[]) entry.amount = readNumber(entry.amount) ?? 0;
  for (const leak of career.leakIncidents as JsonRecord[]) leak.hypeChange = readNumber(leak.hypeChange) ?? 0;
  proveFigures(career._recentSoundifyStreams as JsonRecord);
}

function completeSong(song: JsonRecord, career: JsonRecord): void {
  if (!Array.isArray(song.collabs) || !song.collabs.every(isGuest)) {
    song.collabs = listOf(song.collabs)
      .map((guest) => (typeof guest === 'string' ? { name: guest, price: 0 } : guest))
      .filter(isGuest);
  }
  // How the week before went was not always kept. Then nothing has changed since.
  song.prevWeeklyStreams ??= song.weeklyStreams;
  song.genre ||= mainGenre(career);
  song.artist ||= career.name;
  fillSong(song, () => ({
    ...NO_SONG,
    ...songDefaults({
      genre: text(song.genre) ?? mainGenre(career),
      artist: text(song.artist) ?? String(career.name),
      theme: text(song.theme),
      mainArtist: text(song.mainArtist),
      collabs: song.collabs as CollabEntry[],
    }),
  }));
  proveFigures(song.regionalStreams as JsonRecord);
  proveFigures(song.regionalWeekly as JsonRecord);
  proveOptionalFigures(song);
}

function completeProject(project: JsonRecord, career: JsonRecord): void {
  project.songs = listOf(project.songs)
    .map((song) => (isRecord(song) ? song.id : song))
    .filter((id) => typeof id === 'number' || typeof id === 'string');
  const status = project.status === 'released' ? 'released' : undefined;
  // A drop that was held back kept the week it was planned for.
  if (status) project.releasedWeek = project.releaseWeek ?? project.releasedWeek;
  project.genre ||= mainGenre(career);
  fillProject(project, () => ({ ...NO_PROJECT, genre: mainGenre(career), ...projectDefaults({ status }) }));
  for (const track of listOf(project.labelTracks).filter(isRecord)) fillTrack(track, rosterTrack);
  proveOptionalFigures(project);
}

const NO_SONG = { title: '', quality: 50, coverArt: null };
const NO_PROJECT = { title: '', type: 'Album', genre: '', coverArt: null };
const fillSong = filler({ ...NO_SONG, ...songDefaults({ genre: '', artist: '' }) });
const fillProject = filler({ ...NO_PROJECT, ...projectDefaults({}) });

const rosterTrack = () => ({ title: '', artist: '', quality: 50, streams: 0, weeklyStreams: 0 });
const fillTrack = filler(rosterTrack());

const noViews = () => ({ cliptok: 0, instapic: 0, chirp: 0 });
const campaign = () => ({
  songTitle: '',
  week: 0,
  score: 5,
  totalViews: 0,
  weeksRemaining: 0,
  platforms: noViews(),
});

/** What the records of the other lists have at least. */
const LEAST = {
  videos: () => ({ title: '', views: 0, likes: 0, comments: [], revenue: 0, releasedWeek: 0 }),
  merch: () => ({ type: '', name: '', price: 0, revenue: 0, lastWeekProfit: 0, salesHistory: [] }),
  posts: () => ({ user: '', handle: '', text: '', stats: noReach() }),
  scheduledChirps: () => ({ text: '', tag: '', publishWeek: 0, createdWeek: 0 }),
  instapicPosts: () => ({ caption: '', likes: 0, views: 0 }),
  tiktokVideos: () => ({ caption: '', views: 0, likes: 0, comments: 0, shares: 0 }),
  snippetCampaigns: () => ({ ...campaign(), preSaves: 0, hypeGain: 0 }),
  danceChallenges: () => ({ ...campaign(), hashtag: '#Challenge', uses: 0, peakUses: 0, momentum: 0.5 }),
  emails: () => ({ sender: '', subject: '', body: '', type: 'info', time: '' }),
  fanReviews: () => ({ text: '', rating: 0, likes: 0 }),
  leakIncidents: () => ({
    title: '',
    date: '',
    source: '',
    trackIds: [],
    history: [],
    reach: 0,
    plays: 0,
    mentions: 0,
    sentiment: 0,
  }),
  soundifyUserPlaylists: () => ({ name: '', songs: [], coverSongId: null, customCover: null }),
  ytAnalyticsHistory: () => ({ week: 0, views: 0, revenue: 0, subs: 0 }),
} satisfies { [list in keyof Career]?: () => JsonRecord };

const OTHERS = Object.entries(LEAST).map(([list, least]) => ({ list, least, fill: filler(least()) }));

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

function proveFigures(figures: JsonRecord): void {
  for (const key in figures) {
    if (!isCount(figures[key])) figures[key] = count(figures[key]);
  }
}

type Fill = (record: JsonRecord, defaults: () => JsonRecord) => void;

/**
 * Fills records of one kind: every field becomes what the example has there, a number, a text, a list or a record. A
 * career has thousands of records, and most of them lack nothing: defaults are only made for one that does.
 */
function filler(example: JsonRecord): Fill {
  const fields = Object.entries(example).map(([field, like]) => ({
    field,
    like,
    fill: isRecord(like) ? filler(like) : null,
  }));
  return (record, defaults) => {
    let made: JsonRecord | undefined;
    const fallback = () => (made ??= defaults());
    for (const { field, like, fill } of fields) {
      const value = record[field];
      if (!isLike(value, like)) record[field] = readAs(value, like) ?? fallback()[field];
      else fill?.(value as JsonRecord, () => fallback()[field] as JsonRecord);
    }
  };
}

function isLike(value: unknown, like: unknown): boolean {
  if (like === null) return value !== undefined;
  if (typeof like === 'number') return isCount(value);
  return typeof value === typeof like && value !== null && Array.isArray(value) === Array.isArray(like);
}

function readAs(value: unknown, like: unknown): number | string | null | undefined {
  if (typeof like === 'string') return text(value);
  return typeof like === 'number' && readNumber(value) !== null ? count(value) : undefined;
}

/** Streams, copies, people and dollars earned are never below 0. */
const isCount = (value: unknown): boolean => Number.isFinite(value) && Number(value) >= 0;
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isGuest = (guest: unknown): boolean => isRecord(guest) && typeof guest.name === 'string';
const text = (value: unknown): string | undefined =>
  typeof value === 'string' ? value : readNumber(value)?.toString();
const mainGenre = ({ genre }: JsonRecord): string => text(genre) || 'Pop';
