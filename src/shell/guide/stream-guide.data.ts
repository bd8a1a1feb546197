/**
 * Holds the text of the page about streams, in two groups: seven topics for everyone and three for
 * careers with edited figures. `StreamGuide` draws the groups and their topics in the order given
 * here. The topic type isn't exported, since the page gets it through the type of the list.
 */
interface StreamTopic {
  /**
   * The heading of the topic and its list key, so it must be unique within its group. Topics in
   * the two groups may share a heading, because the groups are separate lists.
   */
  h: string;
  /**
   * One paragraph of plain text. The apostrophes are why some of these strings stand in double
   * quotes.
   */
  p: string;
}

/** Explains how the streams of a week are worked out. It has no figures, so that it stays true when those change. */
export const STREAM_GUIDE: readonly { title: string; topics: readonly StreamTopic[] }[] = [
  {
    title: 'For Every Player',
    topics: [
      {
        h: 'The first week matters most',
        p: "Your fans, your buzz and everyone who's been waiting for the song decide how it starts, and the first week decides the rest. After that, a song loses some of its streams every week. While you're new, it climbs for a few weeks first.",
      },
      {
        h: 'Buzz lifts every song',
        p: 'It multiplies the streams of all your songs, even the old ones.',
      },
      {
        h: 'Fans keep a song going',
        p: 'Some fans play everything you release. The more you have, the less a song can fall.',
      },
      {
        h: 'Good songs never go silent',
        p: "Fans play better songs more often. Once you're established, the best ones never fall below a certain number of streams a week.",
      },
      {
        h: 'Give singles room',
        p: 'If your singles come out too close together, people get tired of you, and all your songs lose streams.',
      },
      {
        h: 'Your level sets the limit',
        p: 'Each career level lets a song get more streams in a week than the one before.',
      },
      {
        h: 'Difficulty and albums',
        p: 'On Easy, songs get more streams, and on Hard and Extreme fewer. A song on its own opens bigger than an album track, but an album brings all its tracks at once.',
      },
    ],
  },
  {
    title: 'For Edited Careers',
    topics: [
      {
        h: 'Edited figures follow the same rules',
        p: 'The game only looks at your figures, not at where they came from. The limit of your career level applies to all of them.',
      },
      {
        h: 'Buzz does the most',
        p: 'It lifts all your songs at once, and your next release too.',
      },
      {
        h: 'The song still decides',
        p: "Even with a million fans, a weak song won't last. To get a hit, you need quality, a strong first week and buzz on release day.",
      },
    ],
  },
];
