import { isRecord, type JsonRecord } from '../../platform/store/json';
import { reprinted } from '../letter-picture';
import { count, readNumber } from '../numbers';
import { bestRankOf, shortenRun, wholeRun } from './chart-run';
import { asText, filler, proveFigures } from './fill';
import { type Project, projectDefaults } from './project';
import { certificationSteps } from './release';
import { type Song, songDefaults } from './song';
import type { CollabEntry } from './song-credits';

/** Adds whatever `makeSong` gives a new song and a stored one lacks. */
export function completeSong(song: JsonRecord, career: JsonRecord): void {
  if (!Array.isArray(song.collabs) || !song.collabs.every(isGuest)) {
    song.collabs = listOf(song.collabs)
      .map((guest) => (typeof guest === 'string' ? { name: guest, price: 0 } : guest))
      .filter(isGuest);
  }
  // Older songs didn't keep the week before. Take it as equal to this one.
  song.prevWeeklyStreams ??= song.weeklyStreams;
  // Older careers know only the last two weeks.
  if (song.status === 'released') song.recentWeeks ??= [song.prevWeeklyStreams, song.weeklyStreams];
  song.recentWeeks = listOf(song.recentWeeks).map(count);
  song.coverArt = reprinted(song.coverArt);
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
  shortenHistory(song as unknown as Song);
  proveFigures(song.regionalStreams as JsonRecord);
  proveFigures(song.regionalWeekly as JsonRecord);
  proveSomeFigures(song);
}

/** The same as `completeSong`, for a project. */
export function completeProject(project: JsonRecord, career: JsonRecord): void {
  project.songs = listOf(project.songs)
    .map((song) => (isRecord(song) ? song.id : song))
    .filter((id) => typeof id === 'number' || typeof id === 'string');
  const status = project.status === 'released' ? 'released' : undefined;
  // A release that was held back is still stored with the week it was planned for.
  if (status) project.releasedWeek = project.releaseWeek ?? project.releasedWeek;
  project.coverArt = reprinted(project.coverArt);
  fillProject(project, () => ({ ...NO_PROJECT, genre: mainGenre(career), ...projectDefaults({ status }) }));
  shortenHistory(project as unknown as Project);
  proveSomeFigures(project);
}

/** Careers of earlier versions store a long history in full. The week of a certification says its date. */
function shortenHistory(work: Song | Project): void {
  // Older careers only know the best rank from all weeks on the chart.
  work.bestRank ??= 'hitNumberOne' in work && work.hitNumberOne ? 1 : bestRankOf(wholeRun(work));
  shortenRun(work);
  if (work.miaaHistory.some((step) => 'units' in step)) {
    work.miaaHistory = work.miaaHistory.map(({ level, week, date, legacy }) =>
      week && !legacy ? { level, week } : { level, week, date, legacy },
    );
  }
  work.miaaHistory = certificationSteps(work.miaaHistory);
}

const NO_SONG = { title: '', quality: 50, coverArt: null };
const NO_PROJECT = { title: '', type: 'Album', genre: '', coverArt: null };
const fillSong = filler({ ...NO_SONG, ...songDefaults({ genre: '', artist: '' }) });
const fillProject = filler({ ...NO_PROJECT, ...projectDefaults({}) });

/** Names of the number fields that not every song or project has. */
type SomeFigure<Work> = {
  [Field in keyof Work]-?: Work[Field] extends number
    ? never
    : [NonNullable<Work[Field]>] extends [number]
      ? Exclude<Field, Id>
      : never;
}[keyof Work];

/** Ids are not figures: nobody adds them up, and some are text. */
type Id = `${string}Id` | 'project' | 'removedFromCompilation' | 'vinylExclusiveOf';

type WithoutThem<Work> = { [Field in SomeFigure<Work>]: null extends Work[Field] ? null : undefined };

/** The value for works without such a figure. The compiler complains if a field is missing here. */
const SOME_FIGURES: WithoutThem<Song> & WithoutThem<Project> = {
  releasedWeek: null,
  releaseWeek: null,
  scheduledReleaseWeek: null,
  heldWeek: undefined,
  heldSince: undefined,
  releaseYear: undefined,
  artistFansAtRelease: undefined,
  officialDebutStreams: undefined,
  officialDebutWeek: undefined,
  pitchedWeek: undefined,
  reviewDueWeek: undefined,
  _mateApprovalWeek: undefined,
  rank: null,
  currentRank: null,
  lastRank: null,
  peakRank: undefined,
  bestRank: undefined,
  certWeek: undefined,
  createdWeek: undefined,
  physicalReleaseWeek: null,
  physicalFirstSalesWeek: undefined,
  physicalDebutSales: undefined,
  vinylRevenue: undefined,
  quality: undefined,
  royaltySplit: undefined,

  durationSeconds: undefined,
  trackNumber: undefined,
  liveDebuts: undefined,
  firstReviewsWeek: undefined,
  leakDebutFactor: undefined,
  albumDebutContribution: undefined,
  _albumLaunchBoost: undefined,
  _featureWeeklyFloor: undefined,
  _lastForceBoost: undefined,
  _mogulCampaignStreams: undefined,
  _mogulPromoCaptureDepth: undefined,
  _mogulPromotionFloor: undefined,
  _socialCampaignStreamBonus: undefined,
  teaserCount: undefined,
  interviewPromoCount: undefined,
  tiktokChallengeCount: undefined,
  musicVideoCount: undefined,
  blogPromoCount: undefined,
  concertPromoCount: undefined,
  polishCount: undefined,
  influencerCount: undefined,
  leakCount: undefined,
  snippetPostCount: undefined,
  snippetPeakViews: undefined,
  danceChallengeCount: undefined,
  videoTeaserCount: undefined,
  videoCount: undefined,
  cliptokPosts: undefined,
  cliptokUses: undefined,
  instapicPromoCount: undefined,
  chirpTeaserCount: undefined,
  chirpPromoCount: undefined,
  radioSpins: undefined,
  focusTrackStreams: undefined,
  playlistAddedWeek: undefined,
  playlistBoostWeekly: undefined,
  playlistBoostWeeksLeft: undefined,

  creationCost: undefined,
  recordingBudget: undefined,
  budget: undefined,
  marketingCost: undefined,
  marketingBoost: undefined,
  distributorInfluence: undefined,
  distributorBoost: undefined,
  distributionReachMultiplier: undefined,
  revenueMultiplier: undefined,
  rolloutWeeks: undefined,
  rolloutBoost: undefined,
  rolloutBuzzBoost: undefined,
  albumStrength: undefined,
  averageQuality: undefined,
  genreCohesion: undefined,
  yourShare: undefined,
  timerTotalWeeks: null,
  presaveStartWeek: null,
  projectedFirstWeekStreams: undefined,
  chartPeak: undefined,
  albumAnnouncementCount: undefined,
  teaseTracklistCount: undefined,
  pressRunCount: undefined,
  albumTeaserCount: undefined,
  focusTrackSetWeek: undefined,
  focusCampaignStreams: undefined,
  mogulCampaignStreams: undefined,
  promoHype: undefined,
  preReleaseDemand: undefined,
  _lastFocusProcessedWeek: undefined,
  preReleaseMarketing: undefined,
};
const someFigures = Object.entries(SOME_FIGURES);

/** A figure that can't be read as a number becomes the value for "none". */
function proveSomeFigures(work: JsonRecord): void {
  for (const [field, without] of someFigures) {
    const value = work[field];
    if (value === undefined || value === without || Number.isFinite(value)) continue;
    const figure = readNumber(value) ?? without;
    if (figure === undefined) delete work[field];
    else work[field] = figure;
  }
}

const mainGenre = ({ genre }: JsonRecord): string => (typeof genre === 'string' && genre) || 'Pop';
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
/** In older careers, some guests have no name. */
const isGuest = (guest: unknown): boolean =>
  isRecord(guest) && typeof guest.name === 'string' && guest.name !== '';
