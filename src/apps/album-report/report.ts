/*
 * Turns an album into one object holding everything a report card shows. The songs are gathered
 * first, with those of a released later edition added, and totals, hits, flops and peak are worked
 * out over that one list. These figures then feed the score and the press quotes and are also
 * copied into the report, so all three rest on the same numbers. Stars and verdict follow from the
 * finished score.
 */
import { albumCredit } from '../../common/credits';
import { sameId } from '../../core/ids';
import { count } from '../../core/numbers';
import { bestPlaceOf } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { cameOutAsHit, type Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { state } from '../../core/state';
import { percentOf } from '../../music/analytics/figures/percent-of';
import { ownSongsOf } from '../../music/catalog/tracks';
import { getHighestCertForItem } from '../../music/certifications/highest';
import type { ListeningService } from '../../sim/model/listening';
import { pressOn, type Quote } from './press';
import { type Scored, scoreOf, starsFor, type Term, type Verdict, verdictOn } from './score';

export interface AlbumReport extends Scored {
  title: string;
  cover: string | null;
  artist: string;
  type: string;
  genre: string;
  /**
   * Falls back to the current year of the game when the album has no release year, or 0.
   */
  year: number;
  /** What the artist has written about the album. */
  note: string;
  /** As on the plaque, such as "3x Platinum". */
  certification: string;
  /** The most streamed first, and then those of a later edition. */
  tracks: ReportedTrack[];
  revenue: number;
  thisWeek: number;
  score: number;
  stars: number;
  verdict: Verdict;
  terms: Term[];
  press: Quote[];
  services: { name: string; colour: string; percent: number }[];
}

export interface ReportedTrack {
  song: Song;
  /** Its share of the album's streams. */
  percent: number;
  /**
   * Comes from `trackScore`, which weighs things differently from the score of the album.
   */
  score: number;
}

/**
 * Used for a song whose quality is missing or 0, and for an album without songs. Such an empty
 * album still gets a score: 50 * 0.45 = 22.5, rounded to 23, which is one star.
 */
const UNKNOWN_QUALITY = 50;

export function reportOn(album: Project): AlbumReport {
  const songs = songsOf(album);
  // Adds up one figure over all songs. Each value goes through `count` first, so callers can hand
  // over raw fields. Without songs the total is 0.
  const sum = (figure: (song: Song) => unknown) => songs.reduce((all, song) => all + count(figure(song)), 0);
  const streams = sum((song) => song.streams);
  // Keeps the order of `songs`, and the press is given the title of the first hit. That is the
  // album's own most streamed hit, or one from the edition if the album itself has none.
  const hits = songs.filter(cameOutAsHit);
  const figures: Scored = {
    streams,
    quality: songs.length > 0 ? Math.round(sum(qualityOf) / songs.length) : UNKNOWN_QUALITY,
    hits: hits.length,
    flops: songs.filter(isFlop).length,
    peak: peakOf(songs),
  };
  const { score, terms } = scoreOf(figures);
  return {
    ...figures,
    title: album.title,
    cover: album.coverArt,
    artist: albumCredit(album),
    type: album.albumMeta.albumType || album.type,
    genre: album.albumMeta.genre || '—',
    year: album.releaseYear || state.date.getFullYear(),
    note: album.albumMeta.description ?? '',
    certification: getHighestCertForItem(album, 'project')?.label ?? '',
    tracks: songs.map((song) => ({
      song,
      percent: percentOf(count(song.streams), streams),
      score: trackScore(song),
    })),
    revenue: sum((song) => song.earnings),
    thisWeek: sum((song) => song.weeklyStreams),
    score,
    stars: starsFor(score),
    verdict: verdictOn(score),
    terms,
    press: pressOn({ ...figures, hit: hits[0]?.title, tracks: songs.length }),
    services: SERVICES.map(({ name, key, colour, usual }) => ({
      name,
      colour,
      percent: percentOf(
        sum((song) => playsOfSong(song, key, usual)),
        streams,
      ),
    })),
  };
}

/**
 * The order matters to the callers: the album's own songs come first, sorted by streams, and the
 * edition's follow in the order they arrive.
 */
function songsOf(album: Project): Song[] {
  // Only the first released edition in `state.projects` counts, even if there are more. The check
  // for undefined comes first because most projects need not have a parent to compare.
  const edition = state.projects.find(
    (each) => isReleased(each) && each.parentId !== undefined && sameId(each.parentId, album.id),
  );
  const own = ownSongsOf(album).sort((one, other) => count(other.streams) - count(one.streams));
  return edition ? [...own, ...ownSongsOf(edition)] : own;
}

const isFlop = ({ releaseEvent }: Song): boolean => releaseEvent === 'flop';

/**
 * With `||` a quality of 0 becomes 50 as well, not only a missing one.
 */
const qualityOf = ({ quality }: Song): number => count(quality) || UNKNOWN_QUALITY;

/**
 * The best place is the lowest number. Songs without one drop out through the empty array, so
 * places 12, none and 4 leave [12, 4] and give 4. The null for an empty list is needed because
 * `Math.min()` without arguments returns Infinity.
 */
function peakOf(songs: readonly Song[]): number | null {
  const peaks = songs.flatMap((song) => bestPlaceOf(song) ?? []);
  return peaks.length > 0 ? Math.min(...peaks) : null;
}

/**
 * Takes 60% of the quality and adds a bonus for how the release went. With quality 80 that is 48,
 * so a flop gets 38, an ordinary song 58, a hit 73 and a mega hit 83.
 */
function trackScore(song: Song): number {
  const hitBonus = song.releaseEvent === 'mega_hit' ? 35 : 25;
  // The hit test comes first, so `hitBonus` has no effect on a song that `cameOutAsHit` turns
  // down.
  const bonus = cameOutAsHit(song) ? hitBonus : isFlop(song) ? -10 : 10;
  return Math.min(100, Math.round(qualityOf(song) * 0.6 + bonus));
}

/** `usual` is the percentage of streams for songs without figures from this service. */
const SERVICES: readonly { name: string; key: ListeningService; colour: string; usual: number }[] = [
  { name: 'Soundify', key: 'spotify', colour: '#1db954', usual: 40 },
  { name: 'Tunix', key: 'apple', colour: '#fc3c44', usual: 20 },
  { name: 'Pulse', key: 'pulse', colour: '#8b5cf6', usual: 15 },
  { name: 'Tixdal', key: 'tidal', colour: '#00b4d8', usual: 10 },
  { name: 'Soundwave', key: 'soundcloud', colour: '#f97316', usual: 15 },
];
