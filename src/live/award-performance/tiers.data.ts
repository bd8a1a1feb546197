export interface Tier {
  /** The lowest score of this level. */
  from: number;
  verdict: string;
  colour: string;
  desc: string;
  buzz: number;
  fans: number;
  /** Extra streams for the first song. */
  streams: number;
  /** In dollars. */
  fee: number;
  /** Posts by the press. `{show}` includes its article. */
  posts: readonly [string, ...string[]];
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
    posts: [
      '{player} just delivered the performance of the night at {show}.',
      'We have watched {player} at {show} four times now. It is still happening.',
      'To whoever had to sing after {player} at {show}: our thoughts are with you.',
      '{player} at {show}. That is the post.',
      'You could hear the balcony sing along with {player} at {show}. Through the walls.',
      'Ask anyone who was at {show} where they were when {player} hit that last note.',
    ],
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
    posts: [
      '{player} owned the stage at {show}.',
      '{player} came to {show} to work. Strong set.',
      'Three minutes, no accidents, plenty of charm: {player} at {show}.',
      'The front row at {show} stood up for {player} before the second chorus.',
      'A good night for {player}, who made a very large room at {show} feel small.',
      '{player} sang live at {show}. Properly live. More of that.',
    ],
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
    posts: [
      '{player} performed live at {show}. The reactions are divided.',
      '{player} at {show}: brave choice of key.',
      'The microphone was on for {player} at {show}. We checked.',
      'Not everyone in the hall was with {player} at {show}. Some were at the bar.',
      'One day {player} and the band at {show} will start at the same time.',
      'It was loud at {show}, and {player} [was|were] there. Opinions differ about the rest.',
    ],
  },
];
