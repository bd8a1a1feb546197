/** One of them is shown each week. */
export const GAME_TIPS = [
  'Pro Tip: Releasing a single every 4 weeks keeps your Buzz from decaying.',
  'Pro Tip: Premiere a video and buy ads for it, and more people will watch.',
  'Pro Tip: Money you lock away at the bank earns interest. Start early.',
  'Pro Tip: Collaborate with artists who have higher Buzz to grow faster.',
  "Pro Tip: Don't forget to pay your loan! Interest adds up.",
  'Pro Tip: If your energy is limited, save some up before a tour.',
] as const;

/** Shown one after another while the week is worked out. */
export const LOAD_MESSAGES = ['Compiling Soundify Streams...', 'Aggregating ClipTok Views...'] as const;
