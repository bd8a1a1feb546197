import { albumCredit } from '../../common/credits';
import { formatCompact, formatMoney } from '../../core/format';
import { count } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { state } from '../../core/state';
import { percentOf } from '../../music/analytics/figures/percent-of';
import { chartRunFacts } from '../../music/analytics/figures/song-chart';
import { projectAllTracks, type TrackRow } from '../../music/catalog/tracks';
import { getHighestCertForItem } from '../../music/certifications/highest';
import { isHit } from '../../sim/model/hits';
import type { ListeningService } from '../../sim/model/listening';
import { pressOn, type Quote } from './press';
import { type Scored, scoreOf, starsFor, type Term, type Verdict, verdictOn } from './score';

export interface AlbumReport extends Scored {
  title: string;
  cover: string | null;
  artist: string;
  type: string;
  genre: string;
  year: number;
  /** What the artist has written about the album. */
  note: string;
  /** As on the plaque, such as "3x Platinum". */
  certification: string;
  /** The most streamed first. */
  tracks: ReportedTrack[];
  revenue: number;
  thisWeek: number;
  score: number;
  stars: number;
  verdict: Verdict;
  terms: Term[];
  press: Quote[];
  services: { name: string; colour: string; percent: number }[];
  /** The album is new, and some of its songs can't be hits or flops yet. */
  isEarly: boolean;
}

export interface ReportedTrack {
  row: TrackRow;
  /** Its share of the album's streams. */
  percent: number;
  score: number;
}

/** A song is judged when it has been out for this long. The report on an album is complete in the same week. */
export const JUDGED_AFTER = 5;
const UNKNOWN_QUALITY = 50;

export function reportOn(album: Project): AlbumReport {
  const ranked = projectAllTracks(album).sort((one, other) => count(other.streams) - count(one.streams));
  const sum = (figure: (row: TrackRow) => unknown) =>
    ranked.reduce((all, row) => all + count(figure(row)), 0);
  const streams = sum((row) => row.streams);
  const hits = ranked.filter(isJudgedHit);
  const figures: Scored = {
    streams,
    quality: ranked.length > 0 ? Math.round(sum(qualityOf) / ranked.length) : UNKNOWN_QUALITY,
    hits: hits.length,
    flops: ranked.filter(isFlop).length,
    peak: peakOf(ranked),
  };
  const { score, terms } = scoreOf(figures);
  return {
    ...figures,
    title: album.title,
    cover: album.coverArt,
    artist: albumCredit(album),
    type: album.albumMeta.albumType || album.type,
    genre: album.albumMeta.genre || album.genre || '—',
    year: album.releaseYear || state.date.getFullYear(),
    note: album.albumMeta.description ?? '',
    certification: getHighestCertForItem(album, 'project')?.label ?? '',
    tracks: ranked.map((row) => ({
      row,
      percent: percentOf(count(row.streams), streams),
      score: trackScore(row),
    })),
    revenue: sum((row) => row.earnings),
    thisWeek: sum((row) => row.weeklyStreams),
    score,
    stars: starsFor(score),
    verdict: verdictOn(score),
    terms,
    press: pressOn({ ...figures, hit: hits[0]?.title, tracks: ranked.length }),
    services: SERVICES.map(({ name, key, colour, usual }) => ({
      name,
      colour,
      percent: percentOf(
        sum((row) => playsOfSong(row.song ?? row, key, usual)),
        streams,
      ),
    })),
    isEarly: isYoung(album) && ranked.some(({ song }) => song && isYoung(song)),
  };
}

const isYoung = (work: Project | Song): boolean => state.week - releaseWeekOf(work) < JUDGED_AFTER;

const isJudgedHit = ({ song }: TrackRow): boolean => song !== null && !isYoung(song) && isHit(song);

/** A song with a slow start can still become a hit. */
const isFlop = (row: TrackRow): boolean => row.song?.releaseEvent === 'flop' && !isJudgedHit(row);

const qualityOf = ({ quality }: TrackRow): number => count(quality) || UNKNOWN_QUALITY;

function peakOf(rows: readonly TrackRow[]): number | null {
  const peaks = rows.flatMap(({ song }) => (song && chartRunFacts(song).peak) ?? []);
  return peaks.length > 0 ? Math.min(...peaks) : null;
}

function trackScore(row: TrackRow): number {
  const hitBonus = row.song?.releaseEvent === 'mega_hit' ? 35 : 25;
  const bonus = isJudgedHit(row) ? hitBonus : isFlop(row) ? -10 : 10;
  return Math.min(100, Math.round(qualityOf(row) * 0.6 + bonus));
}

/** `usual` is the percentage of streams for songs without figures from this service. */
const SERVICES: readonly { name: string; key: ListeningService; colour: string; usual: number }[] = [
  { name: 'Soundify', key: 'spotify', colour: '#1db954', usual: 40 },
  { name: 'Tunix', key: 'apple', colour: '#fc3c44', usual: 20 },
  { name: 'Pulse', key: 'pulse', colour: '#8b5cf6', usual: 15 },
  { name: 'Tixdal', key: 'tidal', colour: '#00b4d8', usual: 10 },
  { name: 'SoundWave', key: 'soundcloud', colour: '#f97316', usual: 15 },
];

const RULE = '━'.repeat(19);

/** The report as plain text, to send to friends. */
export function reportText(report: AlbumReport): string {
  const { title, artist, type, score, verdict, streams, revenue, hits, flops, peak } = report;
  return [
    `🎵 ${title} — Album Report Card`,
    `👤 ${artist}  ·  ${type}`,
    RULE,
    `⭐ Score    ${score}/100 — ${verdict.name}`,
    `▶  Streams  ${formatCompact(streams)}`,
    `💰 Revenue  ${formatMoney(revenue)}`,
    `🔥 Hits     ${hits}  ·  📉 Flops  ${flops}`,
    ...(peak === null ? [] : [`🏆 Peak     #${peak} Hot 100`]),
    RULE,
    '#CorvantaSimulator',
  ].join('\n');
}
