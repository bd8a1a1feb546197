/**
 * An article restates its story from the figures. Seven beginnings and six ends take turns: forty-two paragraphs before
 * one comes back.
 */
type Wordings<Facts> = readonly ((facts: Facts) => string)[];

export const RELEASE: Wordings<{ title: string; subject: string }> = [
  ({ title, subject }) => `The release in question is ${title} by ${subject}`,
  ({ title, subject }) => `This is about ${title}, a release by ${subject}`,
  ({ title, subject }) => `On the desk tonight lies ${title} by ${subject}`,
  ({ title, subject }) => `${subject} is the name on the sleeve and ${title} the title`,
  ({ title, subject }) => `The record behind the headline is ${title} by ${subject}`,
  ({ title, subject }) => `File this one under ${subject}, with ${title} on the label`,
  ({ title, subject }) => `${title} is the release and ${subject} is who made it`,
];
export const RELEASE_WHEN: Wordings<string> = [
  (week) => `. Where it stood and how much it was played is told as of ${week}.`,
  (week) => `, with its position and its plays as ${week} left them.`,
  (week) => `; position and consumption are those of ${week}.`,
  (week) => `, and everything below was written down in ${week}.`,
  (week) => `. ${week} supplied its position and its plays.`,
  (week) => `: the standing and the consumption on this page belong to ${week}.`,
];

/** `total` is empty where only the week is known. */
export const STREAMS: Wordings<{ weekly: string; total: string }> = [
  ({ weekly, total }) =>
    `It recorded ${weekly} streams in the reporting week${total && `, which brings it to ${total} in its life`}.`,
  ({ weekly, total }) =>
    `${weekly} streams came in during the reporting week${total && ` and took the recorded total to ${total}`}.`,
  ({ weekly, total }) =>
    `Somebody pressed play ${weekly} times in the reporting week${total && `, for a recorded ${total} since its release`}.`,
  ({ weekly, total }) =>
    `The reporting week was worth ${weekly} streams${total && `; the lifetime count now reads ${total}`}.`,
  ({ weekly, total }) =>
    `Count ${weekly} streams for the reporting week${total && ` and ${total} for its whole life`}.`,
  ({ weekly, total }) =>
    `In the reporting week it was streamed ${weekly} times${total && `, so that the lifetime total is now ${total}`}.`,
  ({ weekly, total }) =>
    `The meter ran for a week and showed ${weekly} streams${total && `; since the release it has reached ${total}`}.`,
];
export const STREAMS_MEANING: Wordings<void> = [
  () => 'A week measures how loud a release is, a lifetime how long it has been heard.',
  () => 'Weekly activity and lifetime totals are two different stories about one release.',
  () => 'The week is its speed; the lifetime total is the mileage.',
  () => 'One number is the heat of the moment, and the total is everything that came before it too.',
  () => 'Judge the moment by the week and the staying power by the total.',
  () => 'A good week can be luck. A lifetime total rarely is, and the two should not be mixed up.',
];

export const RANK: Wordings<number> = [
  (rank) => `Its recorded chart position was #${rank}`,
  (rank) => `On the chart it stood at #${rank}`,
  (rank) => `The chart had it at #${rank}`,
  (rank) => `#${rank} is the position on record`,
  (rank) => `In the ranking it came out at #${rank}`,
  (rank) => `Ask for its chart position and the answer is #${rank}`,
  (rank) => `The chart had room for it at #${rank}`,
];
export const RANK_SOURCE: Wordings<void> = [
  () => ', read from the saved chart of that week and not from a forecast.',
  () => '. That is the saved result of the week; where it goes next, nobody here pretends to know.',
  () => '. The figure is from the chart as it was saved that week, not from a guess about the next one.',
  () => ' in the saved results of that week. Predictions are sold elsewhere.',
  () => ', and that is a result that was counted, not one that was hoped for.',
  () => '. It is what the saved chart says, whatever the next one will.',
];

/** One for each tier that is announced, and so it is with the listeners. */
export const FOLLOWERS: Wordings<{ subject: string; people: string }> = [
  ({ subject, people }) =>
    `${subject}’s recorded Chirp audience was ${people} followers. Whether they also listen is counted elsewhere.`,
  ({ subject, people }) =>
    `Chirp recorded ${people} followers for ${subject}. Followers are neither listeners nor streams.`,
  ({ subject, people }) =>
    `At the time of the report ${people} accounts followed ${subject} on Chirp. How many of them own headphones is not known.`,
  ({ subject, people }) =>
    `${people} is the recorded Chirp audience of ${subject}: people who read, not necessarily people who press play.`,
  ({ subject, people }) =>
    `The profile of ${subject} showed ${people} followers. Unique listeners and streams have counters of their own.`,
  ({ subject, people }) =>
    `Following is free, and ${people} accounts did it for ${subject}. None of them is a stream yet.`,
  ({ subject, people }) =>
    `${subject} was followed by ${people} accounts on Chirp when this was written. It measures attention, not listening.`,
  ({ subject, people }) =>
    `With ${people} recorded followers, ${subject} could stop making music and still be read. Listeners are counted apart.`,
];

export const LISTENERS: Wordings<string> = [
  (people) =>
    `The recorded monthly audience reached ${people} listeners. That counts people, not plays, and not those who merely follow.`,
  (people) =>
    `${people} listeners make up the recorded monthly audience. Streams pile up over the years; this number starts over.`,
  (people) =>
    `In a month the recorded audience reached ${people} listeners, which is neither the stream count nor the follower count.`,
  (people) =>
    `A monthly listener is one person, however often they press repeat. The record shows ${people} of them.`,
  (people) =>
    `The monthly audience on record is ${people} listeners. Add up streams for a bigger number, and followers for another one.`,
  (people) =>
    `${people} different listeners in a month: that is reach, where streams are habit and followers are interest.`,
  (people) =>
    `The recorded month had ${people} listeners in it. Lifetime streams and followers are not part of that.`,
  (people) =>
    `Nobody is counted twice in a monthly audience, and this one reached ${people} listeners. Streams and followers have their own columns.`,
];

export const DOWNLOADS: Wordings<string> = [
  (sold) => `Another ${sold} digital downloads were sold that week`,
  (sold) => `The week also recorded ${sold} digital downloads`,
  (sold) => `${sold} digital downloads were sold during the week`,
  (sold) => `At the till the week brought ${sold} digital downloads`,
  (sold) => `Some still buy music: ${sold} digital downloads in that week`,
  (sold) => `Downloads came to ${sold} in the same seven days`,
  (sold) => `The store rang up ${sold} digital downloads in the week`,
];
export const DOWNLOADS_APART: Wordings<void> = [
  () => ', counted apart from the streams.',
  () => '. Streams are not in that number.',
  () => ', on top of what was streamed.',
  () => '; they go in a column of their own, next to the streams.',
  () => ', which the stream count leaves out.',
  () => '. A download is paid once, a stream is counted every time, so they are never added up.',
];
