import { readdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { expect, test } from 'vitest';
import { TOTAL_ARTIST_IMAGES, TOTAL_CHART_IMAGES } from '../../data/pictures';
import { GAME_ARTWORKS } from './game-artworks.data';

/** Only used if a cover is missing, so players can't choose it. */
const FALLBACK = 'assets/icons/music-cover-fallback.svg';
/** Photos of blank products, and the drawings behind the festival posters. */
const NO_COVER = /^assets\/(merch\/.+\.webp|festivals\/.+\.svg)$/;

test('the player can choose every picture of the folders that hold artwork, each once', () => {
  const offered = GAME_ARTWORKS.map(({ src }) => src);
  const folders = [...new Set(offered.map(dirname))].filter((folder) => folder !== 'assets');
  const shipped = folders.flatMap((folder) =>
    readdirSync(`public/${folder}`)
      .map((file) => `${folder}/${file}`)
      .filter((path) => !NO_COVER.test(path)),
  );
  const apart = readdirSync('public/assets').filter((file) => file.endsWith('.png'));
  expect([...offered, FALLBACK].sort()).toEqual(
    [...shipped, ...apart.map((file) => `assets/${file}`)].sort(),
  );
});

test('they stand in a fixed order, and their names are words', () => {
  const at = (place: number) => GAME_ARTWORKS.at(place);
  const portraits = TOTAL_CHART_IMAGES;
  const cars = portraits + TOTAL_ARTIST_IMAGES;
  expect([at(0), at(portraits), at(cars), at(cars + 16 + 4 + 4), at(-1)]).toEqual([
    { src: 'assets/charts/charts(1).jpg', label: 'Chart artwork 1' },
    { src: 'assets/artists/artist(1).jpg', label: 'Artist portrait 1' },
    { src: 'assets/lifestyle/car/car(1).jpg', label: 'Car 1' },
    { src: 'assets/playlists/global-hits-cover.jpg', label: 'Global Hits Cover' },
    { src: 'assets/Screenshot_20260203-132255.png', label: 'Game scene 3' },
  ]);
});
