import { officePicture } from './scouts';

/** The floor of the office in which each outlet asks its questions. */
const FLOORS: Partial<Record<string, number>> = {
  local_radio: 1,
  blog: 2,
  podcast: 3,
  magazine: 4,
  tv_show: 5,
  hot_ones: 2,
  room: 3,
  vibe: 2,
  plug: 4,
};

/** Who asks the questions for an outlet: drawn without a face, because that depends on the answers. */
export const interviewerPicture = (outlet: string | number): string =>
  `assets/interviewers/${outlet in FLOORS ? outlet : 'local_radio'}.webp`;

/** The room behind them. */
export const interviewRoom = (outlet: string | number): string => officePicture(FLOORS[outlet] ?? 1);
