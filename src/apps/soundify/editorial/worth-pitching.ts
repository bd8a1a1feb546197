import type { Song } from '../../../core/record/song';
import { SOUNDIFY_PLAYLISTS, type SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import { isNew } from '../../../music/release/waiting';
import { liftFrom } from '../../../sim/model/playlist-placements';
import { areEditorsListening, chanceOn, isPitchable } from './pitch';

const GOOD_CHANCE = 0.6;

/** The playlist that would probably bring this song the most listeners. None if no editor would take it. */
export function bestPlaylistFor(song: Song): SoundifyPlaylist | undefined {
  const worth = (playlist: SoundifyPlaylist): number => {
    const { boostWeekly, boostWeeksTotal } = liftFrom(playlist, song);
    return chanceOn(playlist, song) * boostWeekly * boostWeeksTotal;
  };
  const [best] = SOUNDIFY_PLAYLISTS.filter((playlist) => isPitchable(song, playlist))
    .map((playlist) => ({ playlist, brings: worth(playlist) }))
    .sort((one, other) => other.brings - one.brings);
  return best && best.brings > 0 ? best.playlist : undefined;
}

/** Names the new song that the editors would probably take this week. */
export function editorsWouldPlay(): string {
  if (!areEditorsListening()) return '';
  const wanted = ownSongs().find((song) => {
    const playlist = isNew(song) && bestPlaylistFor(song);
    return playlist && chanceOn(playlist, song) >= GOOD_CHANCE;
  });
  return wanted ? sentence`Might play “${wanted.title}”` : '';
}
