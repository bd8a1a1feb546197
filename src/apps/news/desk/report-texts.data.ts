/** Each of a kind takes its turn. Titles stand in quotes, figures are compacted already. */
type Wordings<Facts> = readonly ((facts: Facts) => string)[];

/**
 * The figure is text without its noun, because the wordings add “views” themselves: with name Ada,
 * video “Glow” and views 1.2M, the first gives “Ada’s video catalogue now includes “Glow”, with
 * 1.2M views at this report.” Phrases such as “at this report” or “so far” tie the number to the
 * moment of writing, since the printed text does not change when the views go on rising. One
 * wording leaves out the name, so it can't be relied on to appear in the text.
 */
export const VIDEO: Wordings<{ name: string; video: string; views: string }> = [
  ({ name, video, views }) =>
    `${name}’s video catalogue now includes ${video}, with ${views} views at this report.`,
  ({ name, video, views }) =>
    `${video} is in the video catalogue. ${name}’s counter read ${views} views at this report.`,
  ({ name, video, views }) =>
    `Lights off, ${video} on: the video catalogue of ${name} has it, at ${views} views so far.`,
  ({ name, video, views }) =>
    `${name} can be watched as well as heard. ${video} is in the catalogue and had ${views} views at this report.`,
  ({ name, video, views }) =>
    `A new thumbnail in the video catalogue of ${name}: ${video}, ${views} views when we looked.`,
  ({ video, views }) =>
    `The camera loved it or it didn’t, but ${video} is in the video catalogue, with ${views} views at this report.`,
  ({ name, video, views }) =>
    `Press play on ${video}. It joined ${name}’s video catalogue and stood at ${views} views at this report.`,
];

/** `terms` is the price and the wait, as far as there are any: " for preorder at $40". */
export const MERCH: Wordings<{ name: string; item: string; terms: string }> = [
  ({ name, item, terms }) => `${name}’s store lists ${item}${terms}.`,
  ({ name, item, terms }) => `New on the shelf of ${name}’s store: ${item}${terms}.`,
  ({ name, item, terms }) =>
    `There is something to wear, hang up or explain to guests: ${name}’s store lists ${item}${terms}.`,
  ({ item, terms }) => `The merch store has a new line, and it reads ${item}${terms}.`,
  ({ name, item, terms }) => `Fans of ${name} find ${item} in the store${terms}.`,
];
/**
 * These take no facts, so they are called without an argument. Each is a full sentence, but “it”
 * in them means the item, so they only make sense after a sentence from `MERCH` that has named it.
 */
export const MERCH_CAVEATS: Wordings<void> = [
  () => 'This reports a catalogue, not a sell-out.',
  () => 'Whether it sells out is another story, and nobody has written it yet.',
  () => 'It is listed; queues are not assumed.',
  () => 'The catalogue says what there is, not how fast it goes.',
];

/**
 * The title goes in as it comes, quotes included, unlike in the headline templates, where the
 * quotes are part of the text. Three of the wordings never mention the artist, so a story that
 * must name the artist has to do so elsewhere.
 */
export const PLAYLIST: Wordings<{ name: string; title: string; playlist: string }> = [
  ({ name, title, playlist }) => `${playlist} carries ${title} by ${name}; the placement is on record.`,
  ({ name, title, playlist }) => `${name} has a recorded placement: ${title} is on ${playlist}.`,
  ({ title, playlist }) =>
    `The editors of ${playlist} found room for ${title}, and the placement is recorded.`,
  ({ name, title, playlist }) =>
    `Whoever plays ${playlist} now meets ${name}. ${title} has a recorded placement there.`,
  ({ title, playlist }) => `${title} is on the track list of ${playlist}, in writing.`,
  ({ name, title, playlist }) => `One more way to hear ${name} by accident: ${playlist} has placed ${title}.`,
  ({ title, playlist }) => `${playlist} was updated, and ${title} is in it.`,
];
/**
 * Written to follow a sentence from `PLAYLIST`, as “it” and “there” point back to the placement.
 * Seven wordings and six caveats have no common factor: stepped through side by side, they give 42
 * different pairs before the first one returns. An added or removed line changes that number; with
 * six and six there would be just six pairs.
 */
export const PLAYLIST_CAVEATS: Wordings<void> = [
  () => 'A placement guarantees no chart result.',
  () => 'What the charts make of it is up to the listeners.',
  () => 'It opens a door; the chart is another building.',
  () => 'No chart position comes with it.',
  () => 'Charts are won elsewhere.',
  () => 'From there to the chart it still has to walk.',
];

/**
 * The guests arrive as one finished text, for example “Ben and Cleo”, so joining several names is
 * the caller's work. There must be at least one guest, because each wording builds its sentence
 * around them. The texts also speak of a track that is out, which makes them unfit for a song
 * still waiting for its release.
 */
export const FEATURE: Wordings<{ name: string; title: string; guests: string }> = [
  ({ title, guests }) => `${title} is out, and its credits name ${guests}.`,
  ({ name, title, guests }) => `Read the credits of ${title} and you find ${guests} beside ${name}.`,
  ({ name, title, guests }) => `${name} did not make ${title} alone: the released track credits ${guests}.`,
  ({ title, guests }) => `The small print of ${title} has company in it. It credits ${guests}.`,
  ({ name, title, guests }) => `${guests} and ${name} share the released credits of ${title}.`,
];
/**
 * These state where the news comes from, so they hold only for guests read from the credits of a
 * release.
 */
export const FEATURE_CAVEATS: Wordings<void> = [
  () => 'These are saved release credits, not a rumour of things to come.',
  () => 'That is printed on the release; what they do next, we leave to the rumours.',
  () => 'It comes from the release itself and not from a friend of a friend.',
  () => 'No whispers were used for this report, only credits.',
];

/**
 * Here the stops bring their own noun, as no wording adds one: “12 stops” gives “with 12 stops on
 * its schedule”, while a bare 12 would leave the sentence without its subject. Each text also says
 * that the dates are still plans, so that the number is not read as shows played. Earnings are not
 * among the facts of a tour that is still running.
 */
export const TOUR_ACTIVE: Wordings<{ tour: string; stops: string }> = [
  ({ tour, stops }) =>
    `${tour} is active, with ${stops} on its schedule. A scheduled stop is not a show played yet.`,
  ({ tour, stops }) =>
    `The posters of ${tour} are up: ${stops} scheduled. They count as shows once somebody has sung.`,
  ({ tour, stops }) =>
    `${tour} has ${stops} on the schedule and is recorded as active. Dates are plans until the lights go down.`,
];
/**
 * The dollar sign before the earnings is part of the wording, so the fact is the bare figure: 3.4M
 * becomes “$3.4M in tour earnings”. The terms in `MERCH` differ, as they bring their own sign. The
 * last wording opens with the stops, so that text must be able to begin a sentence.
 */
export const TOUR_DONE: Wordings<{ tour: string; stops: string; earnings: string }> = [
  ({ tour, stops, earnings }) => `${tour} is in the books: ${stops} and $${earnings} in tour earnings.`,
  ({ tour, stops, earnings }) =>
    `The vans are empty. ${tour} goes into the history with ${stops} and $${earnings} in tour earnings.`,
  ({ tour, stops, earnings }) =>
    `${stops}, $${earnings} in tour earnings, and a lot of laundry: ${tour} is over.`,
];
/**
 * Takes the same facts as `TOUR_DONE`, so the two can be exchanged by how the tour ended. Each
 * wording says that the tour was cancelled before its planned completion; without that, the stops
 * and earnings would read as the result of a full tour.
 */
export const TOUR_CANCELLED: Wordings<{ tour: string; stops: string; earnings: string }> = [
  ({ tour, stops, earnings }) =>
    `${tour} was cancelled before its planned completion. The history records ${stops} and $${earnings} in tour earnings.`,
  ({ tour, stops, earnings }) =>
    `The last dates of ${tour} will not happen: it was cancelled before its planned completion, after ${stops} and $${earnings} in tour earnings.`,
  ({ tour, stops, earnings }) =>
    `${stops} and $${earnings} in tour earnings are what the history keeps of ${tour}, cancelled before its planned completion.`,
];
