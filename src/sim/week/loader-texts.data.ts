/** One of them is shown each week. */
export const GAME_TIPS = [
  'Pro Tip: Releasing a single every 4 weeks keeps your Buzz from decaying.',
  "Pro Tip: Use 'Clickbait' on videos to gain views fast, but risk hate.",
  'Pro Tip: Invest in Stocks early to build passive income.',
  'Pro Tip: Collaborate with artists who have higher Buzz to grow faster.',
  "Pro Tip: Don't forget to pay your loan! Interest adds up.",
  'Pro Tip: Touring requires high Energy. Rest before you go.',
] as const;

/** What goes on while the week is worked out. The loading screen shows the first two, one after the other. */
export const LOAD_MESSAGES = [
  'Compiling Soundify Streams...',
  'Aggregating ClipTok Views...',
  'Calculating Royalties...',
  'Syncing Global Charts...',
  'Refreshing Fanbase Data...',
  'Updating Charts...',
  'Generating Gossip...',
  'Checking DMs...',
] as const;
