/** Posts by the show about an award for the player. */
export const WINS = [
  '{name} — {category}: @{handle} wins. Incredible night.',
  'WINNER: {player} [takes|take] home {category} at {show}. What a moment.',
  '@{handle} just won {category} at the {short}. The acceptance speech had the room.',
] as const;
