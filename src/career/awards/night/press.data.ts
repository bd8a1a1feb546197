/** Headlines about the player's evening, by result. `{show}` includes its article. */
export const HEADLINES = {
  many: [
    '{player} [DOMINATES|DOMINATE] {show}. {wins} wins in one night — historic.',
    'CLEAN SWEEP: {player} [takes|take] home {wins} awards at {show}.',
  ],
  some: ['{player} [wins|win] {awards} at {show}.', 'Big night for {player} at {show} — {winsInWords}!'],
  none: [
    '{player} [was|were] nominated {nominated}x at {show} but went home empty-handed.',
    'So close — {player} came up short at {show} this year.',
  ],
  guest: ['{player} attended {show}. No nominations this year.'],
} as const;

/** Posts by the show about an award for the player. */
export const WINS = [
  '{name} — {category}: @{handle} wins. Incredible night.',
  'WINNER: {player} [takes|take] home {category} at {show}. What a moment.',
  '@{handle} just won {category} at the {short}. The acceptance speech had the room.',
] as const;
