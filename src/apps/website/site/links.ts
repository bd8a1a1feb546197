import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { showApp } from '../../../shell/phone/open-app';
import { way as soundify } from '../../soundify/way';

/** The site has no player of its own: its music plays on Soundify. */
export const listenTo =
  ({ id }: Song) =>
  (): void =>
    showApp(soundify, 'song', { id });

export const listenToAlbum =
  ({ id }: Project) =>
  (): void =>
    showApp(soundify, 'album', { id });
