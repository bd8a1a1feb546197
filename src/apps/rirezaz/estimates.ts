/*
 * Turns the weekly figures of the charts into estimates for single services, countries and videos,
 * and adds up the player's saved streams per service. An estimate multiplies a song's figure by
 * the service's share, a fixed affinity and a market weight. Nothing here is random, so the same
 * chart gives the same estimates on each render. `platformTotals` is different: it reads recorded
 * streams and estimates nothing.
 */
import { count, sumOf } from '../../core/numbers';
import type { PlatformStreams } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { type ChartCountry, COUNTRY_DATA } from '../../data/countries';
import type { Entry, Ranking } from './catalogue';

/** Each service's share of a song's streams. These are estimates and don't have to add up to 1. */
export const SERVICES = [
  { name: 'Soundify', key: 'spotify', share: 0.4 },
  { name: 'Tunix', key: 'apple', share: 0.22 },
  { name: 'iMusic', key: 'itunes', share: 0.14 },
  { name: 'VidTube', key: 'youtube', share: 0.18 },
  { name: 'SoundWave', key: 'soundcloud', share: 0.1 },
  { name: 'Tixdal', key: 'tidal', share: 0.07 },
] as const;

type Service = (typeof SERVICES)[number];

/** How popular a song is on a service. Always the same for the same song and service. */
export function affinity({ artist, name }: Pick<Entry, 'artist' | 'name'>, key: string): number {
  const text = `${artist}:${name}:${key}`;
  let hash = 0;
  // The remainder keeps the hash below 2 ** 32, so multiplying by 31 stays within the integers
  // that a number holds exactly.
  for (let place = 0; place < text.length; place++) hash = (hash * 31 + text.charCodeAt(place)) % 2 ** 32;
  // Maps the last three digits of the hash to a factor from 0.55 to 2.15. A remainder of 0 gives
  // 0.55, 500 about 1.35 and 999 gives 2.15.
  return 0.55 + ((hash % 1_000) / 999) * 1.6;
}

interface Leader {
  song: Pick<Entry, 'id' | 'name' | 'artist' | 'isMine'>;
  plays: number;
}

/** The top songs of a service, worldwide or in one country. */
export function leaders(songs: readonly Entry[], { key, share }: Service, country?: ChartCountry): Leader[] {
  // Only the first 100 songs compete, in the order they come in. A song with 1,000,000 weekly
  // streams, a share of 0.4 and an affinity of 1.35 gets about 540,000 plays worldwide. `map`
  // makes a new array, so sorting leaves `songs` as it was.
  return songs
    .slice(0, 100)
    .map((song) => ({
      song,
      plays: Math.floor(song.figure * share * affinity(song, key) * marketWeight(song.artist, country)),
    }))
    .sort((one, other) => other.plays - one.plays);
}

export function marketWeight(artist: string, country?: Pick<ChartCountry, 'nativeArtists' | 'weight'>) {
  if (!country) return 1;
  // Native artists get a fixed 2.7, others a factor that grows with the country's weight: 0.1
  // gives 0.95. A weight of 0 or none counts as 0.05 and gives 0.75.
  return country.nativeArtists.includes(artist) ? 2.7 : 0.55 + 4 * (country.weight || 0.05);
}

type Market = ChartCountry & { code: string };

export const markets = (): Market[] =>
  Object.entries(COUNTRY_DATA)
    .slice(0, 40)
    .map(([code, country]) => ({ code, ...country }));

interface Video {
  id: string;
  title: string;
  artist: string;
  views: number;
  isMine: boolean;
}

/** The player's videos, ranked among invented videos for the industry's songs. */
export function videoChart(songs: readonly Entry[], order: 'trending' | 'latest'): Video[] {
  // The prefix keeps the ids of own videos apart from those of rivals, which are song ids.
  const mine = state.videos.map(
    ({ id, title, songTitle, views }): Video => ({
      id: `own ${id}`,
      title: title || songTitle || 'Music video',
      artist: state.name,
      views: count(views),
      isMine: true,
    }),
  );
  // Takes the first 70 songs of other artists and counts 15% of their weekly figure as views:
  // 2,000,000 streams make 300,000 views.
  const rivals = songs
    .filter(({ isMine }) => !isMine)
    .slice(0, 70)
    .map(
      ({ id, name, artist, figure }): Video => ({
        id,
        title: name,
        artist,
        views: Math.floor(figure * 0.15),
        isMine: false,
      }),
    );
  const byViews = (one: Video, other: Video) => other.views - one.views;
  // For `latest`, own videos stand before all rivals, and each group is sorted by views. Otherwise
  // views alone decide.
  const videos =
    order === 'latest'
      ? [...mine.sort(byViews), ...rivals.sort(byViews)]
      : [...mine, ...rivals].sort(byViews);
  // Cuts after merging, so own videos take places from rivals, and in `trending` a weak own video
  // can drop out.
  return videos.slice(0, 70);
}

const PLATFORMS: readonly [keyof PlatformStreams, string][] = [
  ['spotify', 'Soundify'],
  ['apple', 'Tunix'],
  ['youtube', 'VidTube'],
  ['soundcloud', 'SoundWave'],
  ['tidal', 'Tixdal'],
  ['pulse', 'Pulse'],
];

/** The lifetime streams of the player's work on each service. Other artists have none. */
export function platformTotals(
  ranking: Ranking,
  { id, isMine }: Entry,
): [service: string, streams: number][] {
  if (!isMine) return [];
  // An album gathers the songs whose `project` is its id. For artists the key isn't used, as all
  // released songs count.
  const key = ranking === 'albums' ? 'project' : 'id';
  const songs = releasedSongs().filter((song) => ranking === 'artists' || String(song[key]) === id);
  if (songs.length === 0) return [];
  return PLATFORMS.map(([key, name]) => [name, sumOf(songs, ({ platStreams }) => count(platStreams[key]))]);
}
