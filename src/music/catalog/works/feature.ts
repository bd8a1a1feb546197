import type { Feature } from '../../../shell/features';
import { confirmDeleteSong } from './scrap-song';

declare module '../../../core/page' {
  interface Screens {
    confirmDeleteSong: { id: number };
  }
}

/** What can be done to the works of the catalogue, one or many at a time. */
export const works: Feature = {
  screens: {
    confirmDeleteSong: ({ id }) => confirmDeleteSong(id),
  },
};
