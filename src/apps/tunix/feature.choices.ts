/*
 * Lists things that a simulated player can do on Tunix, for tests. Each entry returns what it acts
 * on, sometimes a price, and a `tap` that calls the app's own functions. Entries that need a song
 * or an album return nothing to tap when there is none.
 */
import { type Ideas, songThatIsOut } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { own, projects } from './catalogue';
import { toggleSaved } from './collections/collection';
import { nameDraft, saveNameStyle } from './name-style/chosen-style';
import { createPlaylist } from './playlists';
import { albumsToChoose, feature, tunixToggleEssential, tunixToggleFollow } from './profile/showcase';
import { SHARE, shareTunixSong } from './song/share-song';

export const choices: Ideas = {
  'share a song on Tunix': () => {
    const song = songThatIsOut();
    return song && { on: song.title, price: SHARE, tap: () => shareTunixSong(song.title) };
  },
  'choose an essential album': () => {
    const album = pick(albumsToChoose());
    return album && { on: album.title, tap: () => tunixToggleEssential(album) };
  },
  'feature something on Tunix': () => {
    const [album, song] = [pick(projects()), pick(own())];
    if (!album || !song) return;
    // The playlist is created inside the tap, so merely offering the choice leaves the state
    // alone.
    const tap = () => {
      if (chance(0.5)) feature({ type: 'album', id: album.id });
      else feature({ type: 'playlist', id: createPlaylist(song.title, new Set([song.id])).id });
    };
    return { on: album.title, tap };
  },
  'write the name in other letters': () => ({
    tap() {
      // The draft comes first, since saving does nothing without one. About three times in ten it
      // stays unsaved.
      nameDraft.set({ ...state.tunixNameStyle, font: pick([0, 6, 40]), size: pick([24, 64]) });
      if (chance(0.7)) saveNameStyle();
    },
  }),
  'keep a page in the library': () => {
    const key = pick(['playlist:jazz', 'mix:new', 'chart:Nigeria', `artist:${state.name}`])!;
    return { on: key, tap: () => toggleSaved(key) };
  },
  'follow oneself on Tunix': () => ({ tap: tunixToggleFollow }),
};
