interface StreamTopic {
  h: string;
  p: string;
}

/**
 * Explains how the streams of a week are worked out. It contains figures of the simulation: check it when you change
 * those.
 */
export const STREAM_GUIDE: readonly { title: string; topics: readonly StreamTopic[] }[] = [
  {
    title: 'For Every Player',
    topics: [
      {
        h: 'The first week matters most',
        p: "Your fans, your buzz and everyone who's been waiting for the song decide how it starts, and the first week decides the rest. Three weeks later, a single has a little less than half of its streams left, and an album about two thirds. While you're still unknown, songs grow for three weeks before they start to fall.",
      },
      {
        h: 'Buzz lifts every song',
        p: 'It multiplies the streams of all your songs, even the old ones. With 1,000 buzz you get 50% more, with 100,000 almost twice as many, and never more than two and a half times.',
      },
      {
        h: 'Fans keep a song going',
        p: "Some fans play everything you release. Out of a hundred, about twelve play an average song every week while it's new, and one still does a year later.",
      },
      {
        h: 'Good songs never go silent',
        p: "Fans play better songs more often, and more strangers find them: a perfect song reaches 50% more of them than one with a quality of 50. Once you've made a name for yourself, a song with a quality of 70 always gets at least 200 streams a week, and one with 85 gets 800.",
      },
      {
        h: 'Give singles room',
        p: "Leave four weeks between singles. If they're closer together, all your songs lose up to half their streams that week, and after a third one, only your most loyal fans are still listening. Album tracks, verses for other artists and new versions don't count.",
      },
      {
        h: 'Your level sets the limit',
        p: "On Medium one song can reach about 140,000 streams a week at level 1, 30 million at level 7 and 600 million at level 15. Only a song that goes viral can pass that, and one with a quality below 50 won't even get close.",
      },
      {
        h: 'The difficulty decides how songs last',
        p: 'Compared with Medium, a song keeps nearly twice as many streams after its first week on Easy, a quarter on Hard and an eighth on Extreme.',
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
        p: 'It lifts all your songs at once, and your next release too. Each extra fan helps a little less: beyond a million, about half of them play a new single only once.',
      },
      {
        h: 'The song still decides',
        p: "Even with a million fans, a weak song won't last. To get a hit, you need quality, a strong first week and buzz on release day.",
      },
    ],
  },
];
