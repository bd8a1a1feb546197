import { whole } from '../core/chance';
import { TONES } from './picture-tones.data';

/** The number of stock pictures. They are numbered from 1. */
export const TOTAL_CHART_IMAGES = 195;
export const TOTAL_ARTIST_IMAGES = 145;

/** The path of a stock cover. The oldest ones have another file type, which careers store. */
export const chartCover = (number: number): string =>
  `assets/charts/charts(${number}).${number > 37 ? 'webp' : 'jpg'}`;

/** A picture for somebody unknown: one of the oldest covers. */
export const getRandomLocalPFP = (): string => chartCover(whole(1, 32));

/** Whether the picture is a cover. An artist of the industry has a portrait instead. */
export const isCover = (path: string): boolean => path.startsWith('assets/charts/');

export const artistPicture = (number: number): string =>
  `assets/artists/artist(${number}).${number > 28 ? 'webp' : 'jpg'}`;

const from = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Which portraits show men, women and bands. */
export const FACES = {
  women: [2, 5, 7, 9, 11, 14, 16, 17, 19, 21, 23, 25, 28, ...from(29, 61)],
  men: [1, 3, 4, 6, 8, 10, 12, 13, 15, 18, 20, 22, 24, 26, 27, ...from(62, 113)],
  bands: from(114, 145),
};

/** People who work behind the stage: the women come first, then as many men. */
export const PEOPLE_OF_A_KIND = 32;
export const personPicture = (number: number): string => `assets/people/person(${number}).webp`;
/** The host of a radio station. */
export const hostPicture = (station: string): string => `assets/people/host-${station}.webp`;

const LISTED = /^assets\/(charts|artists)\/(\w+\((\d+)\))\.\w+$/;

/** A small version of a stock picture, with the colours to show while it is loading. */
export function rowPicture(path: string): { src: string; tone: string } | null {
  const [, folder = '', name, number] = LISTED.exec(path) ?? [];
  const tone = TONES[folder]?.slice(6 * (Number(number) - 1), 6 * Number(number));
  return tone
    ? {
        src: `assets/rows/${name}.webp`,
        tone: `linear-gradient(#${tone.slice(0, 3)}, #${tone.slice(3)})`,
      }
    : null;
}

export const getRandomLocalCover = (): string => chartCover(whole(1, TOTAL_CHART_IMAGES));

const playlistCover = (name: string): string => `assets/playlists/${name}-cover.jpg`;

/** The covers of Soundify's playlists. `hits` is also used if a picture is missing. */
export const PLAYLIST_COVERS = {
  hits: playlistCover('global-hits'),
  rap: playlistCover('rap-essentials'),
  pop: playlistCover('pop-perfection'),
  rock: playlistCover('rock-anthems'),
  indie: playlistCover('indie-discovery'),
  viral: playlistCover('viral-trends'),
  radar: chartCover(31),
  friday: chartCover(5),
  discover: chartCover(29),
  afro: chartCover(27),
  late: chartCover(12),
  afrostation: chartCover(27),
  street: chartCover(5),
  soul: chartCover(12),
  rising: chartCover(29),
  rewind: chartCover(31),
} as const;
