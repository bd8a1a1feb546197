import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { state } from '../../../core/state';
import { songsOnAlbum } from '../../../sim/model/album-songs';

/** The share of streams by country. It is the same for all releases. */
export const MARKETS = [
  { market: 'USA', flag: '🇺🇸', percent: 40 },
  { market: 'UK', flag: '🇬🇧', percent: 15 },
  { market: 'Brazil', flag: '🇧🇷', percent: 12 },
  { market: 'Japan', flag: '🇯🇵', percent: 8 },
  { market: 'Germany', flag: '🇩🇪', percent: 6 },
  { market: 'Canada', flag: '🇨🇦', percent: 5 },
] as const;

/** The share of streams by service. The highest column is full. */
export const SERVICE_COLUMNS = [
  { service: 'Soundify', percent: 60, height: 1, colour: 'var(--color-app-soundify)' },
  { service: 'Tunix', percent: 30, height: 0.5, colour: 'var(--color-app-tunix)' },
  { service: 'VidTube', percent: 10, height: 0.2, colour: 'var(--color-app-vidtube)' },
] as const;

export type ReportKind = 'project' | 'song';

export interface Report {
  title: string;
  streams: number;
  revenue: number;
}

/** The figures of a release. For an album, those of its songs are added up. */
export function reportOn(kind: ReportKind, id: number): Report | null {
  const works = kind === 'project' ? state.projects : state.songs;
  const work = works.find((each) => sameId(each.id, id));
  if (!work) return null;
  const songs = kind === 'project' ? songsOnAlbum(id) : state.songs.filter((song) => sameId(song.id, id));
  return {
    title: work.title,
    streams: songs.reduce((sum, song) => sum + count(song.streams), 0),
    revenue: songs.reduce((sum, song) => sum + count(song.earnings), 0),
  };
}

export const streamsIn = (streams: number, percent: number): number => Math.floor((streams * percent) / 100);
