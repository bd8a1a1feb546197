interface Course {
  weeks: number;
  /** What each earlier week had of the next one. */
  growth: number;
  swing: number;
  pace: number;
  start: number;
}

const CATALOGUE: Course = { weeks: 12, growth: 0.87, swing: 0.09, pace: 2.3, start: 1.1 };
const SONG: Course = { weeks: 8, growth: 0.85, swing: 0.12, pace: 1.7, start: 0.5 };

/** No week is remembered by itself: the course of the last ones is told from this week's plays, the oldest first. */
const told =
  ({ weeks, growth, swing, pace, start }: Course) =>
  (plays: number): number[] =>
    Array.from({ length: weeks }, (_, week) =>
      Math.max(
        0,
        Math.round(plays * growth ** (weeks - 1 - week) * (1 + swing * Math.sin(pace * week + start))),
      ),
    );

export const catalogueTrend = told(CATALOGUE);
export const songTrend = told(SONG);
