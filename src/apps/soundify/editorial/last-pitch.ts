import { keepInCareer } from '../../../core/keep-in-career';

interface PitchFields {
  /** The week in which the player last pitched a song to Soundify's editors. */
  soundifyLastPitch: number;
}

declare module '../../../core/record/career' {
  interface Career extends PitchFields {}
}

keepInCareer<PitchFields>({}, () => ({ soundifyLastPitch: 0 }));
