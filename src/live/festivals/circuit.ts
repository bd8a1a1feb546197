import { notBuilt } from '../../core/not-built';

/** The player's way to one festival in one year. */
export interface FestivalEntry {
  fid: string;
  year: number;
  /** "open" while applications are taken, "submitted" after the player's. */
  status: string;
}

interface Festival {
  id: string;
  name: string;
}

/** The circuit as this career knows it. */
export const fesEnsure = notBuilt('fesEnsure') as () => { entries: FestivalEntry[] } | undefined;
export const fesById = notBuilt('fesById') as (id: string) => Festival | undefined;
export const fesEntry = notBuilt('fesEntry') as (id: string) => FestivalEntry | undefined;
/** Applies for the player where applications are taken; the entry says whether it worked. */
export const fesSubmit = notBuilt('fesSubmit') as (id: string) => void;
