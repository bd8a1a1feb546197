import { PLAYLIST_COVERS } from '../../../data/pictures';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { isByAge, soundifyPlaylistMatches } from '../playlist-rules';
import { artistPhoto, getSoundifyProfilePic } from '../profile-picture';
import { byPlays, newestFirst, type Track } from '../tracks';

/** A cover that changes with the playlist: it shows the artist of the first song. */
export interface DesignedArt {
  base: string;
  accent: string;
  word: string;
  name: string;
  picture: string;
}

/** Colours and words of the playlists with a designed cover. All others have a picture. */
const DESIGNS: Readonly<Partial<Record<string, readonly [base: string, accent: string, word: string]>>> = {
  radar: ['#35317c', '#a842fd', 'RADAR'],
  friday: ['#c44917', '#ffab3d', 'FRIDAY'],
  discover: ['#254d72', '#74b9e7', 'DISCOVER'],
  afro: ['#79252b', '#ed7d36', 'AFRO HEAT'],
  late: ['#281b4e', '#9b73dd', 'LATE NIGHT'],
  afrostation: ['#573816', '#f2cb65', 'AFRO STATION'],
  street: ['#34281f', '#daa46e', 'STREET ENERGY'],
  soul: ['#542237', '#e9a3b9', 'SOUL SESSIONS'],
  rising: ['#153e39', '#6be3ad', 'NEXT UP'],
  rewind: ['#523655', '#daa8ef', 'REWIND'],
};

/** The designed cover of a playlist. Null if it has a picture. `tracks` are all songs there are, the player's first. */
export function soundifyDesignedArt(
  { id, name }: SoundifyPlaylist,
  tracks: readonly Track[],
): DesignedArt | null {
  const design = DESIGNS[id];
  if (!design) return null;
  const [base, accent, word] = design;
  const lead = leadOf(id, tracks);
  return {
    base,
    accent,
    word,
    name,
    picture: (lead && portraitOf(lead)) || lead?.cover || editorialCover(id),
  };
}

export const editorialCover = (id: string): string => PLAYLIST_COVERS[id as keyof typeof PLAYLIST_COVERS];

function leadOf(id: string, tracks: readonly Track[]): Track | undefined {
  const order = isByAge(id) ? newestFirst : byPlays;
  let lead: Track | undefined;
  // Checks the order first, because it is quicker than the rules and excludes most songs.
  for (const track of tracks)
    if ((!lead || order(track, lead) < 0) && soundifyPlaylistMatches(id, track)) lead = track;
  return lead;
}

const portraitOf = ({ isMine, artist }: Track): string | null | undefined =>
  isMine ? getSoundifyProfilePic() : artistPhoto(artist);
