import { keepInCareer } from '../../../core/keep-in-career';

/** A setlist that the player has saved. */
export interface TourSetlist {
  name: string;
  /** Song ids in playing order. */
  ids: number[];
}

interface SetlistFields {
  tourSetlists: TourSetlist[];
}

declare module '../../../core/record/career' {
  interface Career extends SetlistFields {}
}

keepInCareer<SetlistFields>({
  tourSetlists: { least: { name: '', ids: [] }, lists: { ids: 'songIds' } },
});
