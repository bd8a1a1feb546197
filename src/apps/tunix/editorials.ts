import { remembered } from '../../core/remembered';
import { untilChange } from '../../shell/until-change';
import { byWeek, type CatalogueTrack, catalog } from './catalogue';
import { EDITORIALS, type Editorial } from './editorials.data';

/** The songs of each playlist by its id, the most played first. */
const ranked = untilChange(() => {
  const lists = new Map<string, CatalogueTrack[]>(EDITORIALS.map(({ id }) => [id, []]));
  for (const track of [...catalog()].sort(byWeek)) {
    for (const { id } of playlistsOf(track)) lists.get(id)!.push(track);
  }
  return lists;
});

export const rankedEditorialSongs = (id: string): readonly CatalogueTrack[] => ranked().get(id) ?? [];

/** The picture of a playlist is the cover of its first song. */
export const editorialCover = ({ id, cover }: Editorial): string =>
  rankedEditorialSongs(id)[0]?.cover || cover;

/** Songs can be in several playlists, and in none if their genre has none. Without a genre, they are in one. */
export const playlistsOf = ({ genre, artist, id }: Pick<CatalogueTrack, 'genre' | 'artist' | 'id'>) =>
  genre ? playlistsFor(genre) : [playlistByName(artist || String(id))];

const playlistsFor = remembered((genre) => {
  const wanted = genre.toLowerCase();
  return EDITORIALS.filter(({ genres }) => genres.some((word) => wanted.includes(word)));
});

/** Spreads artists without a genre over all playlists. */
const playlistByName = remembered((name) => {
  let hash = 0;
  for (const letter of name) hash = (Math.imul(hash, 31) + letter.charCodeAt(0)) >>> 0;
  return EDITORIALS[hash % EDITORIALS.length]!;
});
