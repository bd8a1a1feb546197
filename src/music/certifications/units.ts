/*
 * Turns the streams and copies of a song or an album into the units that awards are measured in.
 * Raw fields are first rounded down into a Figures pair, then divided by the streams that make a
 * unit. For an album, the figures of its own songs are summed, and the copies of the album itself
 * are added after the division.
 */
import { count } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { ownSongsOf } from '../catalog/tracks';

/** Streams and copies that count towards one award. */
export interface Figures {
  streams: number;
  sales: number;
}

const STREAMS_A_UNIT = 150;
/** An album counts as much as ten songs. */
const TRACKS_AN_ALBUM = 10;

type Sold = Partial<Pick<Song, 'digitalSales' | 'physicalSales' | 'itunesBuys'>>;

/**
 * Rounds down, so part of a stream or copy counts for nothing.
 */
const whole = (value: unknown): number => Math.floor(count(value));

export const _miaaSongSales = ({ digitalSales, physicalSales, itunesBuys }: Sold): number =>
  whole(digitalSales) + whole(physicalSales) + whole(itunesBuys);

export const figuresOf = (song: Sold & Pick<Song, 'streams'>): Figures => ({
  streams: whole(song.streams),
  sales: _miaaSongSales(song),
});

/**
 * 299 streams and 2 copies give 1 + 2 = 3 units.
 */
export const songUnits = ({ streams, sales }: Figures): number =>
  Math.floor(streams / STREAMS_A_UNIT) + Math.floor(sales);

/** Add up all tracks before dividing, to avoid rounding errors. */
export const albumUnits = (tracks: Figures, albumSales: number): number =>
  Math.floor(tracks.streams / (STREAMS_A_UNIT * TRACKS_AN_ALBUM)) +
  Math.floor(tracks.sales / TRACKS_AN_ALBUM) +
  Math.floor(albumSales);

export const _miaaSongUnits = (song: Sold & Pick<Song, 'streams'>): number => songUnits(figuresOf(song));

export const _miaaAlbumUnits = (album: Sold & Pick<Project, 'id'>): number =>
  albumUnits(sumOf(ownSongsOf(album)), _miaaSongSales(album));

/**
 * Two songs with 750 streams each add up to 1,500, which is one album unit. No songs give zeros.
 */
export function sumOf(songs: readonly Song[]): Figures {
  const sum = { streams: 0, sales: 0 };
  for (const song of songs) {
    sum.streams += whole(song.streams);
    sum.sales += _miaaSongSales(song);
  }
  return sum;
}
