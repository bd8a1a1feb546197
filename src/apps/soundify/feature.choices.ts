/*
 * Offers things a player could do in Soundify, with targets drawn at random from the current
 * state. Building an idea changes nothing in the game, since the work is done in `tap`. An idea
 * without a fitting target gives nothing back, and the one that costs energy names its price.
 */
import { anyAlbum, type Ideas, songThatIsOut } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../data/soundify-playlists.data';
import { selectSoundifyArtistPick } from './artist/artist-pick';
import { changeArtistName, changeBio } from './artist/change-profile';
import { latestReleases, prepareMyPage } from './artist/my-page';
import { toggleSoundifyPlaylistSaved } from './editorial/editorial-playlist';
import { PITCH, pitchableSongs, submitPitch } from './editorial/pitch';
import { applyForBadge, restoreHidden, toggleHidden } from './for-artists/shown';
import { addSong, createPlaylist, deletePlaylist, removeSong, songsMissingFrom } from './playlists/playlists';

export const choices: Ideas = {
  'open the artist page': () => ({ tap: prepareMyPage }),
  'pitch a song to the editors': () => {
    const playlist = pick(SOUNDIFY_PLAYLISTS)!;
    // Unlike the list of playlists, this one can be empty, and then there is nothing to pitch.
    const song = pick(pitchableSongs(playlist));
    if (!song) return;
    const tap = () => submitPitch(playlist, song.id);
    return { on: `${song.title}, ${playlist.name}`, price: PITCH, tap };
  },
  'save a playlist': () => {
    const { id, name } = pick(SOUNDIFY_PLAYLISTS)!;
    return { on: name, tap: () => toggleSoundifyPlaylistSaved(id) };
  },
  'make a playlist': () => {
    // Takes up to five songs from the front of the catalogue, possibly none, so empty playlists
    // are tried too.
    const songs = state.songs.slice(0, whole(0, 5)).map(({ id }) => id);
    return { tap: () => createPlaylist({ name: '', songs, photo: picture() }) };
  },
  'change a playlist': () => {
    const list = pick(state.soundifyUserPlaylists);
    if (!list) return;
    const { id, name } = list;
    // Either pick can come back empty: nothing is missing from a list with every song, and nothing
    // is listed on an empty one.
    const missing = pick(songsMissingFrom(list));
    const listed = pick(list.songs);
    // With both picks present, the list is deleted in 20% of taps, gains a song in 0.8 * 0.6 = 48%
    // and loses one in the other 32%. With neither, a tap that doesn't delete does nothing.
    const tap = () => {
      if (chance(0.2)) deletePlaylist(id);
      else if (missing && chance(0.6)) addSong(id, missing.id);
      else if (listed) removeSong(id, listed);
    };
    return { on: name, tap };
  },
  'pin a release': () => ({ tap: () => selectSoundifyArtistPick(pick(latestReleases()) ?? null) }),
  'hide music, or show it again': () => {
    // The two are independent, so a tap may toggle a song, an album, both or none.
    const [song, album] = [songThatIsOut(), anyAlbum()];
    const tap = () => {
      if (song) toggleHidden('soundifyRemovedSongs', song.id);
      if (album) toggleHidden('soundifyRemovedAlbums', album.id);
      if (chance(0.5)) restoreHidden();
    };
    return { tap };
  },
  'apply for the badge': () => ({ tap: applyForBadge }),
  'take another name': () => {
    const name = pick(['Ida Marlow', 'Marlow', 'Ида Марлоу', 'Ida & the Tides']);
    // Comes up in only one of five draws, and is `false` otherwise.
    return chance(0.2) && { on: name, tap: () => changeArtistName(name!) };
  },
  'write a biography': () => ({ tap: () => changeBio(pick(['', 'Born by the sea.'])!) }),
};
