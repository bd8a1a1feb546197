import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

interface ClipCountFields {
  /**
   * How many clips the player has posted in this week. It is stored because clips can be deleted: their viewers have
   * still seen the artist, so the next clip finds fewer.
   */
  clipsPosted?: { week: number; count: number };
}

declare module '../../core/record/career' {
  interface Career extends ClipCountFields {}
}

keepInCareer<ClipCountFields>({});

export const clipsPostedThisWeek = (): number =>
  state.clipsPosted?.week === state.week ? state.clipsPosted.count : 0;

export function countPostedClip(): void {
  state.clipsPosted = { week: state.week, count: clipsPostedThisWeek() + 1 };
}
