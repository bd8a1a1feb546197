import { remembered } from '../../core/remembered';
import { untilChange } from '../../shell/until-change';
import { getNPCProfile } from '../../world/artists/profile';
import { byWeek, type CatalogueTrack, catalog } from './catalogue';
import { EDITORIALS, type Editorial } from './editorials.data';

/** The songs of each playlist by its id, the most played first. */
const ranked = untilChange(() => {
  const lists = new Map<string, CatalogueTrack[]>(EDITORIALS.map(({ id }) => [id, []]));
  for (const track of [...catalog()].sort(byWeek))
    for (const { id } of playlistsOf(track)) lists.get(id)!.push(track);
  return lists;
});

export const rankedEditorialSongs = (id: string): readonly CatalogueTrack[] => ranked().get(id) ?? [];

/** The picture of a playlist is the cover of its first song. */
export const editorialCover = ({ id, cover }: Editorial): string =>
  rankedEditorialSongs(id)[0]?.cover || cover;

/** Songs can be in several playlists, and in none if the genre has none. */
export const playlistsOf = ({ genre, artist, id }: Pick<CatalogueTrack, 'genre' | 'artist' | 'id'>) =>
  genre ? playlistsFor(genre) : playlistsOfArtist(artist || String(id));

const playlistsFor = remembered((genre) => {
  const wanted = genre.toLowerCase();
  return EDITORIALS.filter(({ genres }) => genres.some((word) => wanted.includes(word)));
});

/** The industry's songs have no genre, but their artists do. If it has no playlist, the name decides. */
const playlistsOfArtist = remembered((artist) => {
  const known = playlistsFor(getNPCProfile(artist).genre);
  if (known.length > 0) return known;
  let hash = 0;
  for (const letter of artist) hash = (Math.imul(hash, 31) + letter.charCodeAt(0)) >>> 0;
  return [EDITORIALS[hash % EDITORIALS.length]!];
});
