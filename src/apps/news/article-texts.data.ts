/*
 * Supplies the ready-made sentences for figures in the news: streams, chart places, downloads and
 * audience sizes. Nothing is computed here. The lists are laid out for a caller that finds the
 * case that fits its figures, such as a first week, a fall or a rise, then takes a plain or dry
 * entry and puts values in for the words in braces. The braces carry no dollar sign, so the
 * template literals keep them as text. STREAMS and PLACE use satisfies, which checks each case
 * against Said and still lets the compiler know the case names. The audience lists are flat and
 * have no cases.
 */
import { lines } from '../../data/names';

/** Most sentences in an article are plain. Sometimes a dry remark is used instead. */
export interface Said {
  /**
   * Every value has to fit the words around it. A hash or a unit is already in the text: “#{rank}”
   * needs 7 and not #7, and “{gap} streams” needs the bare amount. Differences go in without a
   * sign, since “{less} fewer” and “down {less}” already say the direction. With 900 streams after
   * 1,200, {less} is 300. Both lists are required, so a new case with only one of them doesn't
   * compile. The type does allow an empty list, from which a pick by index gives undefined, so
   * each list needs at least one entry.
   */
  plain: readonly string[];
  /**
   * Many of these lean on their case, so an entry can't be moved to another one unread. “There was
   * nothing last week” fits only a first week, and “The first number is falling” only a drop. The
   * lists differ in length, 12 dry against 11 plain for a drop and 3 against 8 for a rise, so an
   * index has to come from the length of the list it is used on. The type has no weight for how
   * often a dry entry is taken; the picker has to bring that. Being readonly, the lists must be
   * copied before a shuffle or a sort.
   */
  dry: readonly string[];
}

/** `{weekly}` and `{total}` are streams; `{less}` and `{more}` the difference from the week before. */
export const STREAMS = {
  first: {
    plain: lines`
      {weekly} streams in its first week.
      It was played {weekly} times since it came out this week.
      The first week brought {weekly} streams.
      It opened with {weekly} streams.
      By the end of its first week it stood at {weekly} streams.
      {weekly} plays, from release day to today.
      Week one: {weekly} streams.`,
    dry: lines`
      {weekly} streams, all of them from this week. The song has no past yet.
      For now the week and the lifetime are the same number: {weekly} streams.
      {weekly} plays so far. Next week there will be two numbers, one for the week and one for everything.
      A first week of {weekly} streams. From here the total only grows, and the weeks do what they like.
      There was nothing last week. Now there are {weekly} streams.`,
  },
  less: {
    plain: lines`
      {weekly} streams this week, {less} fewer than the week before. {total} since release.
      The week brought {weekly} streams, {less} fewer than the last. The total stands at {total}.
      {weekly} streams, down {less}. {total} in total.
      It was played {weekly} times this week and {total} times since it came out.
      {weekly} plays in seven days. The seven before had {less} more. Since release, it’s had {total}.
      It came to {weekly} streams, {less} fewer than last week. All weeks together make {total}.
      The count for the week is {weekly}, {less} lower than last week’s. The count since release is {total}.
      People played it {weekly} times this week, {less} fewer than last week, and {total} times so far.
      With {weekly} streams it lost {less} on last week. It has had {total} since it came out.
      {total} streams to date, {weekly} of them this week. That’s {less} fewer than last week.
      It went down by {less} streams to {weekly}. Added up since release: {total}.`,
    dry: lines`
      {weekly} streams this week, {less} fewer than the week before. The total doesn’t mind: {total}.
      It lost {less} streams in a week and still had {weekly}. The lifetime count, which can’t lose any, is at {total}.
      {weekly} this week, {total} since release. The first number is falling, the second never will.
      Fewer people, or the same people less often: {weekly} streams, down {less}. {total} in total.
      Down {less} to {weekly} for the week, up to {total} for good.
      {less} streams went missing since last week. {weekly} turned up, and {total} have been counted since release.
      Streams this week: {weekly}. Streams ever: {total}. Only one of them can be worse next time.
      A week is a mood, a total is a career. This one has {weekly} of the first and {total} of the second.
      {weekly} streams, and {less} people who remembered that they own other songs. {total} in all.
      It has been played {total} times by now. {weekly} of them were this week, when {less} stayed at home.
      {weekly} streams. For comparison: last week there were {less} more, and for comfort: {total} since release.
      The first days are always the loudest. {weekly} streams this week, {less} down, {total} all told.`,
  },
  more: {
    plain: lines`
      {weekly} streams this week, {more} more than last week. {total} since release.
      It gained {more} streams on last week and had {weekly}. {total} in total.
      {weekly} streams, up {more}. The total stands at {total}.
      {weekly} plays in seven days, {more} more than in the seven before. {total} so far.
      The week was better than the last by {more} streams: {weekly}. {total} altogether.
      It went up by {more} streams to {weekly}, and to {total} since release.
      {total} streams to date. This week added {weekly}, {more} more than the last.
      It had {weekly} streams this week, {more} more than last week, which makes {total}.`,
    dry: lines`
      More people pressed play, or they pressed harder: {weekly} streams, up {more}. The total stands at {total}.
      Songs are supposed to fade. This one had {weekly} streams, {more} more than last week, and {total} in all.
      {total} plays in its life, and the {weekly} of this week beat those of the last by {more}.`,
  },
  /** When the streams of the week before aren't known. */
  alone: {
    plain: lines`
      {weekly} streams this week, {total} since release.
      It was played {weekly} times in seven days and {total} times since it came out.
      The week: {weekly} streams. In total: {total}.`,
    dry: lines`
      {total} streams in total, and this week did its share with {weekly}.
      {weekly} streams in a week, {total} in a lifetime. It isn’t over yet.`,
  },
} satisfies Record<string, Said>;

/** `{gap}` is the difference in streams to the next place up. For number 1, to number 2. */
export const PLACE = {
  leader: {
    plain: lines`
      It was #1 by {gap} streams.
      Second place was {gap} streams away.
      The lead was {gap} streams.
      No one came closer than {gap} streams.
      {gap} streams lie between it and #2.
      The song at #2 needs {gap} more streams to change that.
      #1, {gap} streams ahead of the rest.
      It leads by {gap} streams.
      Take away {gap} streams and it would share the top.`,
    dry: lines`
      #1 by {gap} streams. Nobody has counted next week yet.
      {gap} streams made the difference. We don’t do predictions.
      Being #1 took everyone else’s best and another {gap} streams.
      From #1 to #2 it was {gap} streams down. Mind the step.
      {gap} streams are a small town, or a lead at #1.
      #1 and {gap} streams to spare. They can’t be saved up, we asked.
      With {gap} fewer streams, this would be a very different article.`,
  },
  other: {
    plain: lines`
      From #{rank} to the next place up it was {gap} streams.
      It finished at #{rank}, {gap} streams short of the next place.
      The next song up had {gap} more streams.
      #{rank}, with {gap} streams to the song above.
      It took #{rank}. One place more would have cost {gap} streams.
      The song above it was {gap} streams away. So it is #{rank}.
      It was {gap} streams short of a better place than #{rank}.
      On the Hot 100 that’s #{rank}, {gap} streams below the next place up.
      #{rank} this week. The neighbor upstairs had {gap} more streams.
      That was good for #{rank}, and {gap} streams short of better.
      Place on the chart: #{rank}. Distance to the next: {gap} streams.
      It stands at #{rank}, {gap} streams below whoever comes next.`,
    dry: lines`
      #{rank}, then. Another {gap} streams would have made it one better.
      With {gap} more streams, the number on this page would be smaller than {rank}.
      No one rounds up: #{rank}, and {gap} streams short of better.
      #{rank} is counted, not voted on. It needed {gap} more streams.
      To do better than #{rank}, it needed another {gap} streams from somewhere.
      Between #{rank} and the next place up lie {gap} streams and somebody else’s marketing budget.
      #{rank} is what {week} came to. Next week is next week’s business.
      If you had played it {gap} times, it would not be #{rank}. Think about that.
      #{rank}, and {gap} streams to the door above. It isn’t locked, just heavy.
      The people who count say #{rank}. The people who hope say {gap} streams is nothing.`,
  },
  /** When only the rank is known. */
  alone: {
    plain: lines`
      That is how {week} ended: #{rank}.
      #{rank}, as counted in {week}.
      The chart of {week} has it at #{rank}.
      At the end of {week} it stood at #{rank}.
      {week}, Hot 100: #{rank}.
      For {week} that means #{rank}.
      #{rank} is where {week} left it.`,
    dry: lines`
      #{rank} is the result of {week}. The next chart will have its own ideas.
      The chart of {week} says #{rank}, and it is printed, so it is true.
      #{rank} today. For next week’s number, see next week’s paper.
      Screenshots of #{rank} are allowed and, to be honest, expected.`,
  },
} satisfies Record<string, Said>;

/**
 * One case is enough here, as {sold} is the only value and no entry compares it with another week.
 * There are no case names to keep, so the type can be written out as Said. Entries with “as well”,
 * “on top of the streams” or “It also sold” need a sentence about streams before them and would
 * read oddly on their own. The nouns are plural and buyers are often called people or listeners,
 * so the texts suit a count above one, and none is worded for zero. With 3,400 for {sold}, the
 * third plain entry reads “Downloads: 3,400.”
 */
export const DOWNLOADS: Said = {
  plain: lines`
    {sold} downloads were sold as well.
    It also sold {sold} downloads this week, which are counted separately.
    Downloads: {sold}.
    There were {sold} paid downloads on top of the streams.
    {sold} people paid for the download.
    It was bought {sold} times.
    The shops report {sold} downloads for the week.
    Sold as a file: {sold}.
    {sold} downloads went over the counter, if there was one.
    There were {sold} sales on top of the streams.
    {sold} listeners wanted to keep it and bought it.
    In the download stores it sold {sold}.`,
  dry: lines`
    {sold} people bought the download on top. They like to own things.
    Another {sold} bought it, for the day the internet goes away.
    {sold} downloads were sold as well. A sale counts once, however often it is played.
    And {sold} downloads, paid for like in the old days.
    {sold} downloads were sold this week. Those listeners can go offline.
    {sold} bought it outright. Someone has to.
    For {sold} listeners a stream wasn’t enough. They took the download.
    {sold} downloads. Somewhere there is still a folder called Music.
    It also sold {sold} downloads, to people who label their cables.
    {sold} copies were downloaded and paid for, in that order or the other.
    {sold} downloads were sold. None of them needs a signal in the tunnel.
    {sold} people now have a receipt for it.
    On {sold} devices it will still play when everybody has forgotten the password.
    The store sold {sold} downloads and said thank you each time.`,
};

/** One text for each tier that is announced. The list for monthly listeners works the same way. */
export const FOLLOWERS = lines`
  {people} followers. Whether they also listen is counted elsewhere.
  {people} people follow {artist}. That doesn’t make a stream, but it makes a crowd.
  {people} accounts follow {artist}. How many of them own headphones is not known.
  {people} people read what {artist} writes. Some of them press play as well.
  Followers: {people}. Listeners have a counter of their own.
  Following is free, and {people} accounts did it.
  {people} accounts. It measures who looks, not who listens.
  With {people} followers {artist} could stop making music and still be read.`;

/**
 * Runs parallel to FOLLOWERS: both are flat lists of eight texts, without plain and dry halves. An
 * entry's index shifts when a line is added or removed above it, so a change in the middle moves
 * the later texts to other places in the order. {people} is the only value here, while FOLLOWERS
 * also uses {artist}. No entry states a fixed size, so a text isn't tied to a number: with 2
 * million for {people}, the second ends in “There were 2 million.” The wording keeps to different
 * people within one month and sets them apart from streams, where repeats add up.
 */
export const LISTENERS = lines`
  {people} people in a month. However often they press repeat, each of them counts once.
  A monthly listener is a person, not a play. There were {people}.
  {people} listeners. Streams pile up over the years; this number starts over.
  {people} people, which is neither the stream count nor the follower count.
  {people} listeners in a month. Add up the streams for a bigger number.
  {people} different people. Streams are habit, listeners are reach.
  {people} people pressed play at least once this month.
  Nobody is counted twice in this number, and it is {people}.`;
