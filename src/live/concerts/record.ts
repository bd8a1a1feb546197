import { keepInCareer } from '../../core/keep-in-career';

interface ConcertFields {
  /** The weeks of the latest concerts that were played to the end. They are dropped when people have forgotten them. */
  concertLog: number[];
  /** The week of the player's last own concert. */
  lastConcertWeek: number | null;
}

declare module '../../core/record/career' {
  interface Career extends ConcertFields {}
}

keepInCareer<ConcertFields>({ concertLog: { holds: 'counts', oldestFirst: true } }, () => ({
  lastConcertWeek: null,
}));
