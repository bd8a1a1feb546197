/*
 * Compares the list of stock pictures with the files on disk, and pins the order and labels of its
 * first entries. The paths are relative, so the tests must run from the directory that contains
 * "public".
 */
import { readdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { expect, test } from 'vitest';
import { GAME_ARTWORKS } from './game-artworks.data';

/** Only used if a cover is missing, so players can't choose it. */
const FALLBACK = 'assets/icons/music-cover-fallback.svg';
/** Photos of blank products, and the drawings behind the festival posters. */
const NO_COVER = /^assets\/(merch\/.+\.webp|festivals\/.+\.svg)$/;

// The folders are taken from the list itself. A new file in a known folder fails here until it is
// listed, but a new folder goes unnoticed until one of its pictures is. Sorting keeps duplicates,
// so a picture listed twice fails too.
test('the player can choose every picture of the folders that hold artwork, each once', () => {
  const offered = GAME_ARTWORKS.map(({ src }) => src);
  const folders = [...new Set(offered.map(dirname))].filter((folder) => folder !== 'assets');
  const shipped = folders.flatMap((folder) =>
    readdirSync(`public/${folder}`)
      .map((file) => `${folder}/${file}`)
      .filter((path) => !NO_COVER.test(path)),
  );
  // Pictures directly in "assets" are compared apart, and only the PNG files there count.
  const apart = readdirSync('public/assets').filter((file) => file.endsWith('.png'));
  expect([...offered, FALLBACK].sort()).toEqual(
    [...shipped, ...apart.map((file) => `assets/${file}`)].sort(),
  );
});

// 37 charts, 28 portraits, 16 cars, 4 houses, 4 jets, 61 files from folders and 4 single pictures
// make 154.
test('the first 154 stand in a fixed order, and their names are words', () => {
  const first = GAME_ARTWORKS.slice(0, 154).map(({ label }) => label);
  expect([0, 36, 37, 64, 65, 81, 85, 89, 149, 150, 153].map((place) => first[place])).toEqual([
    'Chart artwork 1',
    'Chart artwork 37',
    'Artist portrait 1',
    'Artist portrait 28',
    'Car 1',
    'House 1',
    'Jet 1',
    'Global Hits Cover',
    'Tunix Icon',
    'Venue background',
    'Game scene 3',
  ]);
  expect(GAME_ARTWORKS[154]!.label).toBe('Chart artwork 38');
});
