/*
 * Turns a finished project into a release and works out its streams from then on. putOut draws the
 * debut, files the release, removes the project, enters the charts and then rewards artist and
 * label. playRelease later derives each week from that debut and the record's age, not from the
 * week before, so luck doesn't pile up. It leaves the charts alone: chartSyncs has to run
 * afterwards to copy the new figures into CHART_DATA, where songs are matched by `labelRelId`.
 */
import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { nextId } from '../../core/ids';
import type { ChartSong } from '../../core/record/chart';
import type {
  FormatId,
  LabelProject,
  LabelRelease,
  OwnedLabel,
  RosterArtist,
} from '../../core/record/own-label';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { STANDARD_SPLIT } from './money';
import { lblSkill } from './staff';
import { lblGainXp, lblLevelOf, lblMgmt, moveReputation, vibeOf } from './standing';
import { type LabelFormat, LBL_FORMATS } from './tables.data';
import { _lblTracks } from './titles';
import { upgradeLevel } from './upgrades';

/**
 * An id that isn't in the table gets the first format, so callers never have to handle undefined.
 */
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
  // With dist skill 40, network level 2 and marketing level 1 this is 0.14 + 0.06 + 0.02 = 0.22,
  // so a record 10 weeks old fades like one of 7.8.
  const support =
    lblSkill(label, 'dist') * 0.0035 +
    upgradeLevel(label, 'network') * 0.03 +
    upgradeLevel(label, 'marketing') * 0.02;
  return age * (1 - Math.min(0.6, support));
}

/** The share of its first week's streams that a record still has at this age in weeks. */
function shareAtAge(age: number): number {
  // Ages may be fractions after ageByReach, hence the bounds at half weeks: week 2 with a support
  // of 0.25 counts as 1.5 and keeps 0.66 instead of 0.52.
  const x = Math.max(0, age);
  if (x <= 0.5) return 1;
  if (x <= 1.5) return 0.66;
  if (x <= 2.5) return 0.52;
  if (x <= 3.5) return 0.43;
  // From here on the share shrinks by a fixed factor per week, more slowly in each later branch.
  // Each starts about where the last one ends: 0.43 * 0.86 ** 3 is roughly 0.27 at week 6.
  if (x <= 6) return 0.43 * 0.86 ** (x - 3);
  if (x <= 12) return 0.27 * 0.9 ** (x - 6);
  if (x <= 26) return 0.15 * 0.94 ** (x - 12);
  if (x <= 52) return 0.07 * 0.97 ** (x - 26);
  if (x <= 104) return 0.035 * 0.985 ** (x - 52);
  return 0.018 * 0.997 ** (x - 104);
}

/** The same with the label's reach, for a record of this label. */
const lastingShare = (label: OwnedLabel, age: number): number =>
  shareAtAge(ageByReach(label, age)) * distributionPower(label) * vibeOf(label).reach;

/** The streams of a record's first week. */
export function lblDebutFor(
  label: OwnedLabel,
  artist: Pick<RosterArtist, 'weeklyStreams' | 'buzz'> | undefined,
  quality: number,
  format: FormatId,
): number {
  const world = getLevelCeilings().streamPerSong;
  // Name and promotion are squared together, so doubling their product brings four times the push.
  const push = world * 0.00012 * (namePower(label) * promotionPower(label)) ** 2;
  // The artist's own streams count less than proportionally: 10,000 a week bring about 3,600.
  // Without an artist on the roster the pull is 0 and the label's push carries the record.
  const pull = Math.max(0, artist?.weeklyStreams ?? 0) ** 0.62 * 12 + (artist?.buzz ?? 0) * 0.3;
  const debut = (push + pull) * (0.45 + (quality || 50) / 55) * formatOf(format).draw * uniform(0.75, 1.3);
  const most = world * (format === 'single' ? 0.85 : 1.6);
  // A debut over the limit is drawn anew from just below it, so that big hits don't all get the
  // same number. With a limit of 850,000 it lands between 637,500 and 850,000.
  return Math.max(1_200, Math.floor(debut > most ? most * uniform(0.75, 1) : debut));
}

/** Puts a finished record out. What it does to the artist depends on who decided it. */
export function putOut(
  label: OwnedLabel,
  project: LabelProject,
  { byStaff = false }: { byStaff?: boolean } = {},
): LabelRelease {
  // Takes out what only matters during the work, so that `about` carries just the lasting details
  // into the release.
  const { id, stage: _stage, progress: _progress, work: _work, quality = 50, ...about } = project;
  const artist = label.roster.find(({ name }) => name === project.artistName);
  const format = formatOf(project.format);
  // Must come before the artist's weekly streams are raised below, or the debut would feed on
  // itself.
  const debut = lblDebutFor(label, artist, quality, format.id);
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
  // Drops an older entry with the same id first, so that the front page doesn't show a release
  // twice.
  label.recent = label.recent.filter((entry) => entry.id !== release.id);
  const { title, artistName, week } = release;
  addNewest('ownedLabel.recent', { type: 'release', id: release.id, title, artistName, week });
  chartSyncs([release], label);

  // An artist who has left gets nothing, but the record still comes out and counts for the label.
  if (artist) {
    artist.weeklyStreams += debut;
    artist.releaseCount += 1;
    artist.mood = Math.min(100, artist.mood + (byStaff ? 8 : 14));
    artist.lastReleaseWeek = state.week;
    artist.idleWeeks = 0;
    if (byStaff) artist.totalStreams += debut;
  }
  const press = 1 + lblSkill(label, 'pr') * 0.01;
  // Quality 55 is the neutral point; anything lower costs reputation. With a quality of 79 and pr
  // skill 20, the player's release moves it by 24 / 12 * 1.2 = 2.4 times the format's `repMul`.
  moveReputation(label, ((quality - 55) / (byStaff ? 14 : 12)) * format.repMul * press);
  lblGainXp(label, format.xp + Math.floor(quality / 2));
  return release;
}

/** The label has plaques of its own, which ask for fewer streams than those of the industry. */
const PLAQUES = [
  [10_000_000, 'Diamond', '#9be7ff'],
  [3_000_000, '3x Platinum', '#e5e5e5'],
  [1_000_000, 'Platinum', '#e5e5e5'],
  [500_000, 'Gold', '#FFD700'],
  [100_000, 'Silver', '#c0c0c0'],
] as const;

export function plaqueOf({
  totalStreams,
}: Pick<LabelRelease, 'totalStreams'>): { name: string; color: string } | null {
  // Relies on PLAQUES running from the highest bound to the lowest, since the first match wins:
  // 1,200,000 streams give Platinum. Below 100,000 there is no plaque.
  const plaque = PLAQUES.find(([streams]) => totalStreams >= streams);
  return plaque ? { name: plaque[1], color: plaque[2] } : null;
}

/** Moves a record on by one week. */
export function playRelease(label: OwnedLabel, release: LabelRelease): void {
  const age = Math.max(0, state.week - release.week);
  // Without a debut figure the current weekly streams serve as the base, and 1,000 if those are
  // missing too.
  const anchor = release.debutStreams || release.weeklyStreams || 1_000;
  // Old records never fall silent. A debut of 100,000 at reputation 60 keeps at least 100,000 *
  // 0.004 * 2 = 800 streams a week.
  const least = Math.max(150, Math.floor(anchor * 0.004 * (1 + label.reputation / 60)));
  release.weeklyStreams = Math.max(least, Math.floor(anchor * lastingShare(label, age) * uniform(0.9, 1.1)));
  release.totalStreams += release.weeklyStreams;
  const { trackList } = release;
  // A lone track takes the release's total as it is, so the two always agree.
  if (trackList.length === 1) {
    trackList[0]!.streams = release.totalStreams;
    return;
  }
  // Each track gets its own luck around an even share, so the tracks needn't add up to the
  // release's total.
  const each = release.weeklyStreams / Math.max(1, trackList.length);
  for (const track of trackList) {
    track.streams = Math.floor(track.streams + each * uniform(0.55, 1.45));
  }
}

/** Tells the charts how the label's records do. Those that the charts have dropped compete again. */
export function chartSyncs(releases: readonly LabelRelease[], { name }: Pick<OwnedLabel, 'name'>): void {
  // Indexes the chart songs by release id once, instead of searching the list for each release.
  // Songs without such an id are passed over.
  const known = new Map(
    CHART_DATA.songs.flatMap((song) => (song.labelRelId ? [[song.labelRelId, song]] : [])),
  );
  for (const release of releases) {
    const { weeklyStreams, totalStreams, cover, quality } = release;
    const figures = { weeklyStreams, streams: totalStreams, chartScore: weeklyStreams, cover, quality };
    const song = known.get(release.id);
    // Changes the song in place and touches only these figures, so its peak and weeks on the chart
    // survive.
    if (song) Object.assign(song, figures);
    else CHART_DATA.songs.push({ ...entryOf(release, name), ...figures });
  }
}

/**
 * The figures are left out of the type because chartSyncs adds them. The chart history starts
 * blank, so a record that comes back after being dropped doesn't regain its earlier peak or weeks.
 */
const entryOf = (
  release: LabelRelease,
  labelName: string,
): Omit<ChartSong, 'cover' | 'weeklyStreams' | 'streams' | 'chartScore'> => ({
  title: release.title,
  artist: release.artistName,
  artistName: release.artistName,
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
