/**
 * Holds what a performance is called and what it brings at each level of score. tierOf takes the
 * first tier whose from is not above the score, so the order from high to low matters: 79.9 misses
 * 80 and lands on 60. The last tier starts at 0 and is also the fallback.
 */
export interface Tier {
  /** The lowest score of this level. */
  from: number;
  verdict: string;
  /**
   * Reaches the styles of the result screen as the variable --verdict.
   */
  colour: string;
  desc: string;
  /**
   * Added to what the artist already has, like the fans below.
   */
  buzz: number;
  fans: number;
  /** Extra streams for the first song. */
  streams: number;
  /** In dollars. */
  fee: number;
  /** What the press posts. `{show}` includes its article. */
  post: string;
}

/** Best first. */
export const TIERS: readonly Tier[] = [
  {
    from: 80,
    verdict: 'Moment of the night',
    colour: '#f3cc72',
    desc: 'A career-defining performance. The room erupted and the clips are already everywhere.',
    buzz: 3_000,
    fans: 80_000,
    streams: 2_000_000,
    fee: 50_000,
    post: '{player} just delivered the performance of the night at {show}.',
  },
  {
    from: 60,
    verdict: 'You owned the stage',
    colour: '#72d7a4',
    desc: 'Confident, focused and memorable. The audience stayed with you from the first note.',
    buzz: 1_800,
    fans: 40_000,
    streams: 750_000,
    fee: 25_000,
    post: '{player} owned the stage at {show}.',
  },
  {
    from: 0,
    verdict: 'A difficult night',
    colour: '#f17881',
    desc: 'The set never fully connected, but the broadcast still put your name in front of millions.',
    buzz: 400,
    fans: 5_000,
    streams: 50_000,
    fee: 15_000,
    post: '{player} performed live at {show}. The reactions are divided.',
  },
];
