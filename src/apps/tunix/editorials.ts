import { remembered } from '../../core/remembered';
import { untilChange } from '../../shell/until-change';
import { npcGenre } from '../../world/artists/profile';
import { byWeek, type CatalogueTrack, catalog } from './catalogue';
import { EDITORIALS, type Editorial } from './editorials.data';

/**
 * The songs of each playlist by its id, the most played first. Those that are only there to fill it come last, so that
 * no metal band leads the jazz.
 */
const ranked = untilChange(() => {
  const lists = new Map<string, CatalogueTrack[]>(EDITORIALS.map(({ id }) => [id, []]));
  const fillers: CatalogueTrack[] = [];
  for (const track of [...catalog()].sort(byWeek)) {
    const fitting = playlistsOf(track);
    for (const { id } of fitting) lists.get(id)!.push(track);
    if (fitting.length === 0 && !track.genre) fillers.push(track);
  }
  for (const track of fillers) lists.get(playlistByName(track.artist || String(track.id)).id)!.push(track);
  return lists;
});

export const rankedEditorialSongs = (id: string): readonly CatalogueTrack[] => ranked().get(id) ?? [];

/** The picture of a playlist is the cover of its first song. */
export const editorialCover = ({ id, cover }: Editorial): string =>
  rankedEditorialSongs(id)[0]?.cover || cover;

/**
 * Songs can be in several playlists, and in none if the genre has none. The industry's songs have no genre, but their
 * artists do.
 */
export const playlistsOf = ({ genre, artist }: Pick<CatalogueTrack, 'genre' | 'artist'>) =>
  playlistsFor(genre || npcGenre(artist));

const playlistsFor = remembered((genre) => {
  const wanted = genre.toLowerCase();
  return EDITORIALS.filter(({ genres }) => genres.some((word) => wanted.includes(word)));
});

/** Spreads artists whose genre has no playlist over all of them. */
const playlistByName = remembered((name) => {
  let hash = 0;
  for (const letter of name) hash = (Math.imul(hash, 31) + letter.charCodeAt(0)) >>> 0;
  return EDITORIALS[hash % EDITORIALS.length]!;
});
