/*
 * Gathers the drawings of all the picture modules into one table, from the path of a shipped file
 * to the function that draws it. Numbered files take their number from the place in their list, so
 * a new picture belongs at the end: put in earlier, it would shift the name of each one after it.
 * When two entries give the same path, the later one wins. The order of the keys matters too,
 * because writeTones() joins the colours of the charts and artists in that order, and a further
 * path under either folder would add its colours there.
 */
import { appPosters, apps } from './apps.mjs';
import { avatar, icon, missingCover, splash, star } from './brand.mjs';
import { covers, firstCovers } from './covers/index.mjs';
import { accounts, chartHouse } from './emblems.mjs';
import { executives, moods, offices } from './executives.mjs';
import { festivals } from './festivals/art.mjs';
import { wordmarks } from './festivals/wordmarks.mjs';
import { interviewers } from './interviewers.mjs';
import { letters } from './letters.mjs';
import { cars } from './luxury/cars.mjs';
import { houses } from './luxury/houses.mjs';
import { jets } from './luxury/jets.mjs';
import { merch } from './merch/artworks.mjs';
import { garments } from './merch/garments.mjs';
import { packs } from './merch/packs.mjs';
import { hosts, people } from './people.mjs';
import { pulsePlaylists, soundifyPlaylists } from './playlists.mjs';
import { portraits } from './portraits.mjs';
import { beforeTheShow, dressingRoom, homeStudio, nightBus } from './scenes.mjs';
import { onShelf, trophies } from './trophies.mjs';
import { concerts, parties } from './venues.mjs';

/** Careers store the file names of the oldest pictures, so these pictures keep their file type. */
const numbered = (name, list, endingOf) =>
  Object.fromEntries(list.map((draw, i) => [`${name}(${i + 1})${endingOf(i + 1)}`, draw]));
/**
 * Takes pairs of name and drawing function, so plain objects pass through Object.entries() first,
 * while the playlists already come as pairs. The ending is added as it stands and may hold more
 * than a file type: 'global-hits' with '-cover.jpg' becomes
 * assets/playlists/global-hits-cover.jpg. With an empty ending, as for the shelf awards, the names
 * themselves must carry the file type. The slash is put in here, so a folder is given without one
 * at its end.
 */
const named = (folder, entries, ending) =>
  Object.fromEntries(entries.map(([name, draw]) => [`${folder}/${name}${ending}`, draw]));

/** Every shipped picture by its path under public/: a function that gives a plate or a vector drawing. */
export const pictures = {
  ...numbered('assets/charts/charts', covers, (number) => (number > firstCovers.length ? '.webp' : '.jpg')),
  ...numbered('assets/artists/artist', portraits, (number) => (number > 28 ? '.webp' : '.jpg')),
  ...numbered('assets/executives/executive', executives, () => '.webp'),
  ...numbered('assets/people/person', people, () => '.webp'),
  ...named('assets/people', Object.entries(hosts), '.webp'),
  ...named('assets/interviewers', Object.entries(interviewers), '.webp'),
  ...named('assets/executives', Object.entries(moods), '.svg'),
  ...named('assets/executives/office', Object.entries(offices), '.webp'),
  ...named('assets/letters', Object.entries(letters), '.webp'),
  ...named('assets/playlists', soundifyPlaylists, '-cover.jpg'),
  ...named('assets/playlistspulse', pulsePlaylists, '.jpg'),
  ...named('assets/pfp', Object.entries(accounts), '.jpg'),
  ...named('assets/events', Object.entries(parties), '.jpg'),
  ...named('assets/concertstype', Object.entries(concerts), '.png'),
  ...named('assets/festivals', Object.entries(festivals), '.jpg'),
  ...named(
    'assets/festivals',
    Object.entries(wordmarks).map(([id, mark]) => [id, () => mark]),
    '.svg',
  ),
  ...named('assets/merch', Object.entries(merch), '.png'),
  // Products without a print, for the player's own designs.
  ...named('assets/merch', Object.entries({ ...garments, ...packs }), '.webp'),
  ...named('assets/apps', apps, '.png'),
  ...named('assets/icons', appPosters, '-icon.png'),
  ...numbered('assets/lifestyle/car/car', Object.values(cars), () => '.jpg'),
  ...numbered('assets/airplane/jet', Object.values(jets), () => '.jpg'),
  ...numbered('assets/lifestyle/house/house', Object.values(houses), () => '.jpg'),
  'assets/venu-bg.png': beforeTheShow,
  'assets/Screenshot_20260203-125820.png': homeStudio,
  'assets/Screenshot_20260203-125658.png': nightBus,
  'assets/Screenshot_20260203-132255.png': dressingRoom,
  'assets/awards/billboard.png': chartHouse,
  ...named('assets/awards', Object.entries(onShelf), ''),
  ...named('assets/trophies', Object.entries(trophies), '.jpg'),
  'assets/branding/corvanta-splash.png': splash,
  'assets/branding/corvanta-star.jpg': star,
  'icons/icon-512.png': icon,
  'assets/avatar.svg': avatar,
  'assets/icons/music-cover-fallback.svg': missingCover,
};
