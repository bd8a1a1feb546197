import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { artistPicture, chartCover, TOTAL_ARTIST_IMAGES, TOTAL_CHART_IMAGES } from '../../data/pictures';

/** A stock picture that can be a cover. */
export interface Artwork {
  /** Records store this path instead of the picture. */
  src: string;
  label: string;
}

/** File names by folder. Labels are made from the names. */
const FOLDERS: readonly [folder: string, files: string][] = [
  [
    'playlists',
    'global-hits-cover.jpg indie-discovery-cover.jpg pop-perfection-cover.jpg rap-essentials-cover.jpg rock-anthems-cover.jpg viral-trends-cover.jpg',
  ],
  ['playlistspulse', 'grey.jpg hits.jpg indie.jpg rap.jpg rock.jpg viral.jpg'],
  [
    'festivals',
    'afronat.jpg essent.jpg freq.jpg fuji.jpg glasto.jpg moachella.jpg nation.jpg nye.jpg pallaz.jpg pfn.jpg prima.jpg sxse.jpg thunder.jpg tmrw.jpg',
  ],
  ['events', 'club.jpg mansion.jpg stadium.jpg yacht.jpg'],
  ['concertstype', 'arena.png club.png dive.png stadium.png theater.png'],
  ['awards', 'ama.png berammy.jpg bet.png billboard.png ihart.jpg ma.jpg'],
  ['merch', 'beanie.png cd.png hoodie.png poster.png tote.png tshirt.png vinyl.png'],
  [
    'pfp',
    'chartdata.jpg popbase.jpg tmz.jpg enthusiast.jpg grammy.jpg vma.jpg lyrics.jpg backstage.jpg night-radio.jpg',
  ],
  ['icons', 'chirp-icon.png instapic-icon.png soundify-icon.png tunix-icon.png'],
];

const numbered = (last: number, path: (number: number) => string, label: string, first = 1): Artwork[] =>
  Array.from({ length: last - first + 1 }, (_, i) => ({
    src: path(first + i),
    label: `${label} ${first + i}`,
  }));

/** Trophies are named after their shows. */
const TROPHIES: Record<string, string> = {
  'assets/awards/ama.png': 'Artist Choice Awards',
  'assets/awards/berammy.jpg': 'The Gramophones',
  'assets/awards/bet.png': 'Soul & Culture Awards',
  'assets/awards/ihart.jpg': 'Heartwave Radio Music Awards',
  'assets/awards/ma.jpg': 'The Storyboards',
};

/**
 * Labels for the pictures of outlets. If several share one, the first name is used. All others are named after their
 * file.
 */
const OUTLETS = new Map(
  Object.values(SPECIAL_ACCOUNTS)
    .map(({ pfp, name }) => [pfp, name] as const)
    .reverse(),
);

const labelOf = (src: string): string =>
  TROPHIES[src] ??
  OUTLETS.get(src) ??
  src
    .replace(/^.*\//, '')
    .replace(/\.[^.]*$/, '')
    .replace(/[-_]/g, ' ')
    .replace(/\b\w/g, (letter) => letter.toUpperCase());

/** The oldest pictures come first. */
const [CHARTS, ARTISTS] = [37, 28];

/** All stock pictures in the order of the picker. */
export const GAME_ARTWORKS: readonly Artwork[] = [
  ...numbered(CHARTS, chartCover, 'Chart artwork'),
  ...numbered(ARTISTS, artistPicture, 'Artist portrait'),
  ...numbered(16, (number) => `assets/lifestyle/car/car(${number}).jpg`, 'Car'),
  ...numbered(4, (number) => `assets/lifestyle/house/house(${number}).jpg`, 'House'),
  ...numbered(4, (number) => `assets/airplane/jet(${number}).jpg`, 'Jet'),
  ...FOLDERS.flatMap(([folder, files]) =>
    files.split(' ').map((file) => {
      const src = `assets/${folder}/${file}`;
      return { src, label: labelOf(src) };
    }),
  ),
  { src: 'assets/venu-bg.png', label: 'Venue background' },
  { src: 'assets/Screenshot_20260203-125820.png', label: 'Game scene 1' },
  { src: 'assets/Screenshot_20260203-125658.png', label: 'Game scene 2' },
  { src: 'assets/Screenshot_20260203-132255.png', label: 'Game scene 3' },
  ...numbered(TOTAL_CHART_IMAGES, chartCover, 'Chart artwork', CHARTS + 1),
  ...numbered(TOTAL_ARTIST_IMAGES, artistPicture, 'Artist portrait', ARTISTS + 1),
  { src: 'assets/events/coffee-bar.jpg', label: 'Coffee Bar' },
];
