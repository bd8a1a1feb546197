/** Figures are compacted already, titles stand in quotes. */
export const VIRAL: readonly ((name: string, title: string, streams: string) => string)[] = [
  (name, title, streams) =>
    `${title} by ${name} surged to ${streams} streams this week, and the timelines belong to it.`,
  (name, title, streams) =>
    `Nobody scrolls far without meeting ${name}: ${title} surged to ${streams} streams this week.`,
  (name, title, streams) =>
    `${streams} streams in one week. ${title} surged, ${name} woke up to the mentions, and timelines have one song.`,
  (name, title, streams) =>
    `First a few posts, then all of them. ${name}’s ${title} surged to ${streams} streams this week.`,
  (name, title, streams) =>
    `Mute the word and it still comes through: ${title} by ${name} surged to ${streams} streams this week.`,
  (name, title, streams) =>
    `${name} has the track that takes over timelines. ${title} surged to ${streams} streams this week.`,
  (name, title, streams) =>
    `Chirp has picked its song of the week: ${title}, which surged to ${streams} streams for ${name}.`,
  (name, title, streams) =>
    `${title} has left the fan pages. It surged to ${streams} streams this week, and strangers now quote ${name}.`,
];

/**
 * Writes the text for one tier: `tier` is the mark that was passed and `now` the current count.
 * Both arrive as finished strings and are placed as they are. Since all three parameters are
 * strings, the compiler doesn't notice when two of them change places. Called with “Mira”, “10K”
 * and “12K”, the first follower text says that the following just passed 10K (12K now); with the
 * last two swapped it would claim 12K passed and 10K now.
 */
type Tier = (name: string, tier: string, now: string) => string;

/** One for each tier, the smallest first: every door is another door. */
export const FOLLOWERS: readonly Tier[] = [
  (name, tier, now) =>
    `${name}’s Chirp following just passed ${tier} (${now} now). Posts no longer vanish; every one draws a little more than the last.`,
  (name, tier, now) =>
    `A whole stadium reads along: ${name} just passed ${tier} followers on Chirp (${now} now), and engagement climbs with every post.`,
  (name, tier, now) =>
    `${name} just passed ${tier} followers on Chirp (${now} now). Engagement is climbing on every post, typos included.`,
  (name, tier, now) =>
    `Half a million, give or take a reply: ${name}’s Chirp following just passed ${tier} (${now} now), with engagement climbing post by post.`,
  (name, tier, now) =>
    `Seven digits. ${name}’s Chirp following just passed ${tier} (${now} now), and every post travels further than the one before.`,
  (name, tier, now) =>
    `${name} types, a country reads: the Chirp following just passed ${tier} (${now} now), and engagement keeps climbing on every post.`,
  (name, tier, now) =>
    `Very few accounts get here. ${name}’s Chirp following just passed ${tier} (${now} now), and engagement is still climbing on every post.`,
  (name, tier, now) =>
    `There is no bigger room on Chirp. ${name} just passed ${tier} followers (${now} now), and every post still draws more than the last.`,
];

/**
 * One for each tier, in the order of `LISTENER_TIERS` in player-news.ts. The place in the list
 * matters, because some texts only fit one size: “Seven digits” is third and belongs to 1,000,000,
 * “Eight digits” is fifth and belongs to 10,000,000. A text that names only the current count
 * still takes `_tier`, so that `now` stays the third argument. Each text speaks of a career high,
 * so none of them suits a tier that is reached for the second time.
 */
export const LISTENERS: readonly Tier[] = [
  (name, tier, now) =>
    `${name} now pulls ${now} monthly listeners on Soundify, a new career high. ${tier} was the first door.`,
  (name, _tier, now) =>
    `The monthly count on Soundify reads ${now} for ${name}, a new career high and a lot of headphones.`,
  (name, _tier, now) =>
    `Seven digits a month: ${name} now pulls ${now} listeners on Soundify, a new career high.`,
  (name, tier, now) =>
    `${now} people a month press play on ${name}. It is a new career high on Soundify, and past the ${tier} mark.`,
  (name, _tier, now) =>
    `Soundify counts ${now} monthly listeners for ${name}. Eight digits, and a new career high.`,
  (name, _tier, now) =>
    `A country’s worth of ears: ${name} now pulls ${now} monthly listeners on Soundify, a new career high.`,
  (name, tier, now) =>
    `${name} is past ${tier} on Soundify. ${now} monthly listeners make a new career high, and leave few names above.`,
  (name, _tier, now) =>
    `${now} monthly listeners. Soundify has hardly a bigger number to give, and for ${name} it is a new career high.`,
];

/** It happens once in a career. */
export const firstEntry = (name: string, title: string, rank: number): string =>
  `${name} lands a first Hot 100 entry: ${title} opens at #${rank} this week.`;

/**
 * For a rank better than every rank before. The order has no meaning here, unlike in the lists of
 * tiers: each text only repeats the number it gets, so all of them fit any rank. The texts add the
 * # themselves, so `rank` is the bare number, and 12 becomes #12. Some compare with an earlier
 * place, such as “The old personal best is history”, which is why a first entry has its own text
 * in `firstEntry`.
 */
export const NEW_PEAK: readonly ((name: string, title: string, rank: number) => string)[] = [
  (name, title, rank) => `${name} reaches a new chart peak: ${title} is #${rank} this week.`,
  (name, title, rank) => `Higher than ever before: ${title} takes ${name} to #${rank} this week.`,
  (name, title, rank) =>
    `The old personal best is history. ${title} stands at #${rank} this week, a new chart peak for ${name}.`,
  (name, title, rank) =>
    `#${rank} this week with ${title}, and ${name} has never been higher on the Hot 100.`,
  (name, title, rank) => `${name} has a new best place on the Hot 100, #${rank}, thanks to ${title}.`,
  (name, title, rank) => `Cut this one out: ${title} at #${rank} this week is a new chart peak for ${name}.`,
];
