import { addNewest } from '../../core/add-newest';
import { chance, pick, whole } from '../../core/chance';
import { bothForms, nextId, sameId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import type { CareerEvolution, Resurgence } from '../../core/record/career-evolution';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { remember } from './history';
import { cvtEnsureCareerEvolution } from './record';
import { REASONS, type ResurgenceSource } from './resurgences.data';

const isActive = ({ endWeek }: Resurgence): boolean => endWeek >= state.week;

/** The current comeback of this song, if there is one. */
export const resurgenceOf = ({ id }: Pick<Song, 'id'>): Resurgence | undefined =>
  cvtEnsureCareerEvolution().resurgences.find((each) => isActive(each) && sameId(each.songId, id));

/** The ids of all songs that are popular again. */
export const resurging = (): ReadonlySet<string> =>
  new Set(
    cvtEnsureCareerEvolution()
      .resurgences.filter(isActive)
      .map(({ songId }) => String(songId)),
  );

/** The songs that are popular again and can still be heard. */
export const comebacksNow = (): { resurgence: Resurgence; song: Song }[] =>
  cvtEnsureCareerEvolution()
    .resurgences.filter(isActive)
    .flatMap((resurgence) => {
      const song = state.songs.find(({ id }) => sameId(id, resurgence.songId));
      return song && isReleased(song) ? [{ resurgence, song }] : [];
    });

/** Makes an old song popular again. Undefined if it is already. */
export function ceStartResurgence(
  song: Pick<Song, 'id' | 'title'>,
  source: ResurgenceSource,
): Resurgence | undefined {
  if (resurging().has(String(song.id))) return;
  const { week } = state;
  const { name: reason, multiplier, icon, campaign, weeks = 4 + whole(0, 3) } = source;
  const started: Resurgence = {
    id: `${campaign ? 'campaign' : 'rev'}_${nextId()}`,
    songId: song.id,
    title: song.title,
    reason,
    icon,
    multiplier,
    startWeek: week,
    endWeek: week + weeks - 1,
    peakBoost: 0,
    ...(campaign && { campaign }),
  };
  addNewest('careerEvolution.resurgences', started);
  remember({ type: 'resurgence', week, title: song.title, detail: reason });
  return started;
}

/** From this age in weeks, a song can become popular again. */
const OLD = 12;

/** Sometimes picks one of the best old songs. */
export function letOneReturn(released: readonly Song[], log: WeeklyEventLog): void {
  const heard = new Set<unknown>([...resurging()].flatMap(bothForms));
  const candidates = released.filter(
    (song) => state.week - releaseWeekOf(song) >= OLD && song.streams > 0 && !heard.has(song.id),
  );
  if (candidates.length === 0 || !chance(Math.min(0.13, 0.035 + 0.0015 * candidates.length))) return;
  const best = candidates.sort((one, other) => other.quality - one.quality).slice(0, 20);
  const song = pick(best)!;
  const reason = pick(REASONS)!;
  if (!ceStartResurgence(song, reason)) return;
  log.push({
    kind: 'hype',
    parts: sentence`${reason.icon} ${{ bold: song.title }} is resurging through ${reason.name}.`,
  });
}

/** Dollars for each stream. */
const ROYALTY = 0.0035;

/** Adds streams to a song after the week has been counted. Returns the income. Its first week keeps its own figure. */
export function playMore(song: Song, streams: number): number {
  song.weeklyStreams += streams;
  song.streams += streams;
  song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
  song.recentWeeks = [...song.recentWeeks.slice(0, -1), song.weeklyStreams];
  return streams * ROYALTY;
}

/** Adds the extra streams of these songs, once a week, and returns the income in dollars. */
export function playResurgences({ resurgences }: CareerEvolution, released: readonly Song[]): number {
  let royalties = 0;
  for (const resurgence of resurgences.filter(isActive)) {
    const song = released.find(({ id }) => sameId(id, resurgence.songId));
    if (!song) continue;
    const streams = boostOf(resurgence, song, state.week - resurgence.startWeek);
    resurgence.peakBoost = Math.max(resurgence.peakBoost, streams);
    const earned = Math.floor(playMore(song, streams));
    song.earnings += earned;
    royalties += earned;
    if (resurgence.startWeek === state.week) {
      state.buzz += Math.max(8, Math.floor(5 * Math.log10(streams + 10)));
    }
  }
  return royalties;
}

/** The extra streams of a song in a certain week of its comeback. */
function boostOf(
  { multiplier }: Pick<Resurgence, 'multiplier'>,
  { weeklyStreams, streams }: Pick<Song, 'weeklyStreams' | 'streams'>,
  weeks: number,
): number {
  const base = Math.max(weeklyStreams, Math.floor(streams * 0.001), 250);
  const decay = Math.max(0.3, 1 - 0.13 * weeks);
  return Math.floor(base * Math.max(orZero(multiplier) - 1, 0.1) * decay);
}
