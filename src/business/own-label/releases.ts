import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { nextId } from '../../core/ids';
import { within } from '../../core/numbers';
import type { ChartSong } from '../../core/record/chart';
import type {
  FormatId,
  LabelProject,
  LabelRelease,
  OwnedLabel,
  RosterArtist,
} from '../../core/record/own-label';
import { state } from '../../core/state';
import { badgeForUnits, type CertificationBadge } from '../../music/certifications/highest';
import { albumUnits, songUnits } from '../../music/certifications/units';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { STANDARD_SPLIT } from './money';
import { lblSkill } from './staff';
import { lblGainXp, lblLevelOf, lblMgmt, lblTier, moveReputation, vibeOf } from './standing';
import { type LabelFormat, LBL_FORMATS } from './tables.data';
import { _lblTracks } from './titles';
import { upgradeLevel } from './upgrades';

export const formatOf = (id: FormatId): LabelFormat =>
  LBL_FORMATS.find((format) => format.id === id) ?? LBL_FORMATS[0];

/** How far the label's name carries a new record. */
const namePower = ({ reputation, xp }: OwnedLabel): number =>
  1 + reputation / 55 + Math.min(1.3, lblLevelOf(xp) * 0.1);

/** What its promotion adds in the first week. */
const promotionPower = (label: OwnedLabel): number =>
  Math.min(
    2.6,
    1 + lblSkill(label, 'promo') * 0.009 + upgradeLevel(label, 'marketing') * 0.07 + lblMgmt() * 0.002,
  );

/** What distribution adds in every later week. */
const distributionPower = (label: OwnedLabel): number =>
  Math.min(
    1.5,
    1 +
      lblSkill(label, 'dist') * 0.003 +
      upgradeLevel(label, 'network') * 0.03 +
      upgradeLevel(label, 'marketing') * 0.02,
  );

/** A well distributed record ages more slowly. */
function ageByReach(label: OwnedLabel, age: number): number {
  const support =
    lblSkill(label, 'dist') * 0.0035 +
    upgradeLevel(label, 'network') * 0.03 +
    upgradeLevel(label, 'marketing') * 0.02;
  return age * (1 - Math.min(0.6, support));
}

/** The share of its first week's streams that a record still has at this age in weeks. */
function shareAtAge(age: number): number {
  const x = Math.max(0, age);
  if (x <= 0.5) return 1;
  if (x <= 1.5) return 0.66;
  if (x <= 2.5) return 0.52;
  if (x <= 3.5) return 0.43;
  if (x <= 6) return 0.43 * 0.86 ** (x - 3);
  if (x <= 12) return 0.27 * 0.9 ** (x - 6);
  if (x <= 26) return 0.15 * 0.94 ** (x - 12);
  if (x <= 52) return 0.07 * 0.97 ** (x - 26);
  if (x <= 104) return 0.035 * 0.985 ** (x - 52);
  return 0.018 * 0.997 ** (x - 104);
}

/** The same with the label's reach, for a record of this label. */
export const lastingShare = (label: OwnedLabel, age: number): number =>
  shareAtAge(ageByReach(label, age)) * distributionPower(label) * vibeOf(label).reach;

/** The streams that a new label's team can push in four weeks, if it has one artist to push. */
const PUSH = 3_500_000;
export const TEAM_WEEKS = 4;
/** What each further artist adds to that. */
const MORE = 0.3;

/** Who has a record among those that the team has on its hands, in the weeks before one comes out. */
export const recentArtists = ({ releases }: OwnedLabel, weeks = 0): string[] =>
  releases.filter(({ week }) => state.week + weeks - week < TEAM_WEEKS).map(({ artistName }) => artistName);

/**
 * How much the team can push with records of so many artists, compared with one. Different artists have different
 * listeners, and the better known the label is, the more of them it can push side by side.
 */
export const pushFor = ({ reputation }: Pick<OwnedLabel, 'reputation'>, artists: number): number =>
  1 + MORE * (Math.min(artists, lblTier(reputation).team) - 1);

/** The label's artists are heard in the whole world, however well known its founder is. */
const WORLD_LEVEL = 8;

/** The streams of a record's first week. `names` has an artist for each record that the team has on its hands. */
export function lblDebutFor(
  label: OwnedLabel,
  artist: Pick<RosterArtist, 'weeklyStreams' | 'buzz'> | undefined,
  quality: number,
  format: FormatId,
  names: readonly string[],
): number {
  const world = getLevelCeilings(Math.max(WORLD_LEVEL, state.careerLevel)).streamPerSong;
  const push =
    (PUSH * namePower(label) * promotionPower(label) * pushFor(label, new Set(names).size)) / names.length;
  const pull = Math.max(0, artist?.weeklyStreams ?? 0) ** 0.62 * 12 + (artist?.buzz ?? 0) * 0.3;
  const debut = (push + pull) * (0.45 + (quality || 50) / 55) * formatOf(format).draw * uniform(0.75, 1.3);
  const most = world * (format === 'single' ? 0.85 : 1.6);
  return Math.max(1_200, Math.floor(debut > most ? most * uniform(0.75, 1) : debut));
}

/** Puts a finished record out. What it does to the artist depends on who decided it. */
export function putOut(
  label: OwnedLabel,
  project: LabelProject,
  { byStaff = false }: { byStaff?: boolean } = {},
): LabelRelease {
  const { id, stage: _stage, progress: _progress, work: _work, quality = 50, ...about } = project;
  const artist = label.roster.find(({ name }) => name === project.artistName);
  const format = formatOf(project.format);
  const debut = lblDebutFor(label, artist, quality, format.id, [...recentArtists(label), project.artistName]);
  const release: LabelRelease = {
    ...about,
    id: byStaff ? `lr${nextId()}` : id,
    quality,
    week: state.week,
    debutStreams: debut,
    weeklyStreams: debut,
    totalStreams: debut,
    artistSplit: artist?.split || STANDARD_SPLIT,
    trackList: _lblTracks(project.title, project.tracks, debut),
    ...(byStaff && { autonomous: true }),
  };
  label.releases.push(release);
  label.projects = label.projects.filter((each) => each !== project);
  label.recent = label.recent.filter((entry) => entry.id !== release.id);
  const { title, artistName, week } = release;
  addNewest('ownedLabel.recent', { type: 'release', id: release.id, title, artistName, week });
  chartSyncs([release], label);

  if (artist) {
    artist.weeklyStreams += debut;
    artist.releaseCount += 1;
    artist.mood = Math.min(100, artist.mood + (byStaff ? 8 : 14));
    artist.lastReleaseWeek = state.week;
    artist.idleWeeks = 0;
    if (byStaff) artist.totalStreams += debut;
  }
  const press = 1 + lblSkill(label, 'pr') * 0.01;
  moveReputation(label, ((quality - 55) / (byStaff ? 14 : 12)) * format.repMul * press);
  lblGainXp(label, format.xp + Math.floor(quality / 2));
  return release;
}

/** The plaque of a record, by the same rules as for the player's own music. */
export function plaqueOf({ format, totalStreams }: LabelRelease): CertificationBadge | null {
  const figures = { streams: totalStreams, sales: 0 };
  return badgeForUnits(format === 'single' ? songUnits(figures) : albumUnits(figures, 0));
}

/** Moves a record on by one week. */
export function playRelease(label: OwnedLabel, release: LabelRelease): void {
  const age = Math.max(0, state.week - release.week);
  const anchor = release.debutStreams || release.weeklyStreams || 1_000;
  const least = Math.max(150, Math.floor(anchor * 0.004 * (1 + label.reputation / 60)));
  release.weeklyStreams = Math.max(least, Math.floor(anchor * lastingShare(label, age) * uniform(0.9, 1.1)));
  release.totalStreams += release.weeklyStreams;
  const each = release.weeklyStreams / Math.max(1, release.trackList.length);
  for (const track of release.trackList) {
    track.streams = Math.floor(track.streams + each * uniform(0.55, 1.45));
  }
}

/** The charts drop whatever has fewer streams in a week. */
const HEARD = 30_000;

/**
 * Tells the charts how the label's records do. A record is there with its most played track, because songs and whole
 * albums can't be compared.
 */
export function chartSyncs(releases: readonly LabelRelease[], { name }: Pick<OwnedLabel, 'name'>): void {
  const known = new Map(
    CHART_DATA.songs.flatMap((song) => (song.labelRelId ? [[song.labelRelId, song]] : [])),
  );
  for (const release of releases) {
    const { title, streams, share } = strongestTrack(release);
    const weeklyStreams = Math.floor(release.weeklyStreams * share);
    const song = known.get(release.id);
    const figures = {
      // The artist may have a new name.
      artist: release.artistName,
      artistName: release.artistName,
      weeklyStreams,
      streams,
      chartScore: weeklyStreams,
      cover: release.cover,
      quality: release.quality,
    };
    if (song) Object.assign(song, figures, { title });
    else if (weeklyStreams > HEARD) CHART_DATA.songs.push({ ...entryOf(release, name), ...figures, title });
  }
}

/** The track that people know the record for. */
function strongestTrack({ title, trackList, totalStreams }: LabelRelease) {
  const [first, ...others] = trackList;
  if (!first || others.length === 0) return { title, streams: totalStreams, share: 1 };
  const best = others.reduce((most, track) => (track.streams > most.streams ? track : most), first);
  const all = trackList.reduce((sum, track) => sum + track.streams, 0);
  return { ...best, share: within(0, best.streams / Math.max(1, all), 1) };
}

const entryOf = (
  release: LabelRelease,
  labelName: string,
): Omit<ChartSong, 'title' | 'artist' | 'cover' | 'weeklyStreams' | 'streams' | 'chartScore'> => ({
  labelOwned: true,
  labelRelId: release.id,
  labelName,
  releasedWeek: release.week,
  debutStreams: release.debutStreams,
  peak: 0,
  rank: null,
  lastRank: null,
  peakRank: 101,
  weeksOnChart: 0,
});
