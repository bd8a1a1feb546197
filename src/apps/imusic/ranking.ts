import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import type { ChartArtist } from '../../core/record/chart';
import type { Song } from '../../core/record/song';
import { artistOf } from '../../music/catalog/song-facts';
import { generateNPCDiscography } from '../../world/artists/discography';
import { bestFirst, pictureOfOthers, priceLabel } from './song-facts';

export interface Ranked {
  key: string;
  title: string;
  artist: string;
  cover: string | null;
  weeklyStreams: number;
  isExplicit?: boolean;
  /** The song in the player's career. Songs of the industry have none, but a price of their own. */
  song?: Song;
  price?: string;
}

const ARTISTS = 40;
const SINGLES = 2;

/** The player's songs and the greatest singles of the industry, the most streamed of this week first. */
export function storeRanking(): Ranked[] {
  const titles = new Map(
    CHART_DATA.songs
      .filter(({ isPlayer }) => !isPlayer)
      .toReversed()
      .map((song) => [`${song.artist}\n${song.title}`, song.weeklyStreams]),
  );
  const others = CHART_DATA.artists
    .filter(({ isPlayer }) => !isPlayer)
    .slice(0, ARTISTS)
    .flatMap((artist, rank) =>
      generateNPCDiscography(artist.name)
        .singles.slice(0, SINGLES)
        .map(
          ({ id, title, explicit }, place): Ranked => ({
            key: id,
            title,
            artist: artist.name,
            cover: pictureOfOthers(artist.name, place),
            weeklyStreams: titles.get(`${artist.name}\n${title}`) || expectedStreams(artist, place),
            isExplicit: explicit,
            price: priceLabel((rank + place) % 3 === 1 ? 0.99 : 1.29),
          }),
        ),
    );
  return [...bestFirst().map(rowOf), ...others].sort((one, other) => other.weeklyStreams - one.weeklyStreams);
}

const rowOf = (song: Song): Ranked => ({
  key: String(song.id),
  title: song.title,
  artist: artistOf(song),
  cover: song.coverArt,
  weeklyStreams: count(song.weeklyStreams),
  isExplicit: song.explicit,
  song,
});

const REACH = { superstar: 40_000_000, major: 16_000_000, mid: 5_000_000, indie: 5_000_000 };

/** For singles that aren't on the charts. The second one has half as many as the first. */
export function expectedStreams(
  { name, tier = 'indie' }: Pick<ChartArtist, 'name' | 'tier'>,
  place: number,
): number {
  const luck = (name.charCodeAt(2) || 0) % 40;
  return (REACH[tier] * (0.65 + luck / 100)) / (place + 1);
}
