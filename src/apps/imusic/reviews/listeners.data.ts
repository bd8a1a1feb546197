/**
 * Holds the stock of listener reviews from which listenerReviews in reviews.ts puts together the
 * five under a song. Quality picks the pools: from 80 up excellent with a dissenter from good,
 * from 60 good with average, from 40 average with poor, and below that poor with average. Entries
 * are chosen by their place in the pool, so inserting, removing or moving one changes what
 * existing songs show and what reviews.test.ts expects. The satisfies check holds each entry to
 * the Listener shape while the pool names stay known as literal keys.
 */
export interface Listener {
  /**
   * The handle as shown, with its @ sign, then lowercase letters, digits or underscores;
   * reviews.test.ts checks the pattern. It has to be unique across the pools, not just within one,
   * because a song draws from two of them and could otherwise show one person both agreeing and
   * disagreeing. The average pool, for one, is the main voice from 40 to 59 and the dissenter from
   * 60 to 79 and below 40. The test also expects 40 handles, so an added entry needs that number
   * raised.
   */
  user: string;
  /**
   * Whole stars from 1 to 5, written by hand and passed on unchanged: they aren't computed from
   * the song's quality and don't feed into starRating. The type is a plain number, so the compiler
   * doesn't check the range. The pools overlap: excellent has 4 and 5, good 3 to 5, average 2 and
   * 3, poor 1 and 2. A dissenter can therefore be as generous as the rest, as for song 0 of
   * quality 80, whose review from the good pool has 5 stars.
   */
  stars: number;
  /**
   * A template, not the final words: told in reviews.ts fills in {title}, {artist} and {genre},
   * and wordsFor offers {standing} and {streams} as well. A pair such as [has|have] holds the
   * singular and the plural verb for the artist, so it is needed where {artist} is the subject and
   * the two forms differ; "took" needs none. Braces, square brackets and the bar are reserved for
   * these marks, and reviews.test.ts fails if one is left in a text it builds.
   */
  text: string;
}

/** What people write under a song, by how good it is. Each pool has ten, and every handle is used once. */
export const LISTENERS = {
  excellent: [
    {
      user: '@nightbus_mara',
      stars: 5,
      text: '"{title}" hasn\'t left my headphones since it came out. {artist} [is|are] on another level right now.',
    },
    {
      user: '@tape_hiss',
      stars: 5,
      text: 'Play it loud, then play it quiet. Every little sound is there for a reason. Classic.',
    },
    {
      user: '@lowend_lou',
      stars: 5,
      text: 'THIS is what {genre} should sound like. {artist} set the bar with "{title}". Everyone else, look up.',
    },
    {
      user: '@dolores_84',
      stars: 5,
      text: "Bought it on release day and haven't skipped it once. {artist} never [misses|miss].",
    },
    {
      user: '@squatrack_ben',
      stars: 5,
      text: 'Gym song. The whole way through. I did two more sets than I wanted to.',
    },
    {
      user: '@pia_plays_bass',
      stars: 4,
      text: 'Nearly flawless. That bridge is the best thing {artist} [has|have] done. Four stars because it ends. Five in spirit.',
    },
    {
      user: '@monitor_mix',
      stars: 5,
      text: 'I mix records for a living and "{title}" made me jealous. Listen to how the layers come in one by one. Masterclass.',
    },
    {
      user: '@toldyou_jonah',
      stars: 5,
      text: "Said on day one that this would blow up, and I'm not taking it back. {artist} gave us what the scene needed.",
    },
    {
      user: '@one_review_wendy',
      stars: 5,
      text: 'I never write reviews. But nothing this month comes close to "{title}", so here I am.',
    },
    {
      user: '@gus_and_the_dog',
      stars: 4,
      text: 'The hook had me on the first listen. I stayed for the production. More of this please, {artist}!',
    },
  ],
  good: [
    {
      user: '@ellie_onthetram',
      stars: 4,
      text: 'Can\'t get "{title}" out of my head and believe me, I\'ve tried. Good work, {artist}.',
    },
    {
      user: '@marcus_w_',
      stars: 4,
      text: "Not perfect, but close. You can hear how much {artist} [has|have] grown. It's on repeat here.",
    },
    {
      user: '@cratesofwax',
      stars: 4,
      text: 'One of the better {genre} releases this month. "{title}" earns its streams.',
    },
    {
      user: '@waited4this',
      stars: 5,
      text: "I've been checking for new {artist} every Friday. FINALLY. And it delivers.",
    },
    {
      user: '@kavya_hears',
      stars: 4,
      text: '{artist} took a risk here and it paid off. Good vibes from start to finish.',
    },
    {
      user: '@honest_hank',
      stars: 3,
      text: 'Good, not great. Half of "{title}" feels rushed. Then the chorus comes round and I forgive it.',
    },
    {
      user: '@ida_from_row_c',
      stars: 4,
      text: "{artist} [knows|know] exactly who's listening. Love the little things hidden in the production.",
    },
    {
      user: '@slowlistener',
      stars: 4,
      text: "\"{title}\" doesn't reinvent anything. It's just done well, and that's rarer than you think. Worth your time.",
    },
    {
      user: '@outro_skipper',
      stars: 3,
      text: 'Strong verses. The outro drags on like my uncle saying goodbye. Good listen overall.',
    },
    {
      user: '@tenseconds_in',
      stars: 4,
      text: 'Bought it ten seconds into the preview. No regrets. {artist}, you had me.',
    },
  ],
  average: [
    {
      user: '@ned_again',
      stars: 3,
      text: '"{title}" is fine. Decent hook, thin production. {artist} can do better than this.',
    },
    {
      user: '@half_and_half_',
      stars: 3,
      text: "Some parts hit, some don't. Right in the middle of the road.",
    },
    {
      user: '@wanted_to_love_it',
      stars: 2,
      text: 'I wanted to love "{title}". Three tries and it still won\'t stick. Is the mix off or is it my car?',
    },
    {
      user: '@genre_gwen',
      stars: 3,
      text: "Decent for {genre}. I couldn't sing any of it back to you though, and the middle is filler.",
    },
    {
      user: '@skylar_shrugs',
      stars: 3,
      text: "Don't hate it. Won't go looking for it. It has its moments.",
    },
    {
      user: '@notforme_tom',
      stars: 2,
      text: "Not for me. There's an idea in there, but they gave up on it after the first verse.",
    },
    {
      user: '@my_cousins_taste',
      stars: 3,
      text: "My cousin hyped this for days, so I expected more. It's average. Still fine on a long drive.",
    },
    {
      user: '@needs_another_week',
      stars: 2,
      text: '"{title}" feels unfinished. One more week in the studio, please.',
    },
    {
      user: '@credit_where_due',
      stars: 3,
      text: "Credit to {artist} for trying something different. It doesn't get all the way there, but I respect it.",
    },
    {
      user: '@beige_wall',
      stars: 3,
      text: '"{title}" is well made, harmless, and I\'ve forgotten it already. What were we talking about?',
    },
  ],
  poor: [
    {
      user: '@still_a_fan_',
      stars: 2,
      text: 'I respect {artist}, I really do. "{title}" just misses.',
    },
    {
      user: '@mudinthemix',
      stars: 1,
      text: 'One of the weaker {genre} releases this season. The mix is pure mud.',
    },
    {
      user: '@halfway_out',
      stars: 2,
      text: 'Skipped it halfway. Tried again the next day to be fair. Skipped it earlier.',
    },
    {
      user: '@hope4thenext',
      stars: 2,
      text: "There's talent here, you just can't hear it. I hope {artist} [fixes|fix] that on the next one.",
    },
    {
      user: '@flatwhite_fay',
      stars: 2,
      text: '"{title}" does what a song does, and I felt nothing. It needed another pass.',
    },
    {
      user: '@which_hook',
      stars: 1,
      text: 'Which part was supposed to be the hook? Messy from the first bar.',
    },
    {
      user: '@three_full_listens',
      stars: 2,
      text: 'Gave it three full listens. Nothing grabbed me. Sorry, {artist}.',
    },
    {
      user: '@gaz_hoped',
      stars: 1,
      text: 'Hoped for more. "{title}" sounds rushed, and it could be by anyone.',
    },
    {
      user: '@demo_detective',
      stars: 2,
      text: 'This is a demo. They pressed upload too early.',
    },
    {
      user: '@blank_tape',
      stars: 1,
      text: 'Played "{title}" twice and there isn\'t one moment I could tell you about.',
    },
  ],
} as const satisfies Record<string, readonly Listener[]>;
