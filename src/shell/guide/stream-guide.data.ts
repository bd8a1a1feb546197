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
        h: 'The first week sets the course',
        p: 'Fans, buzz and everybody who waited for the song make its debut, and the later weeks follow from it. After three weeks a little less than half is left. While nobody knows you yet, songs climb for three weeks before they fall.',
      },
      {
        h: 'Buzz lifts every song',
        p: 'It multiplies the streams of all your songs, old ones included. A buzz of 1,000 makes half as many again, 100,000 nearly twice as many. The most it can do is two and a half times.',
      },
      {
        h: 'Fans hold a song up',
        p: 'Some fans keep playing whatever you release. Of a hundred, a dozen play an average song each week while it is new, and about one still does a year later.',
      },
      {
        h: 'Good songs never go silent',
        p: 'Better songs get more out of every fan, and strangers find them: half as many again for a perfect one as for one of 50. Once you have made a name, a song of quality 70 keeps at least 200 streams a week, and one of 85 keeps 800.',
      },
      {
        h: 'Give singles room',
        p: 'Leave four weeks between two singles. Closer together, all your songs lose up to half of their week, and a third single leaves little more than your most loyal fans. Tracks of a project, verses for others and new versions do not count.',
      },
      {
        h: 'Your level is the ceiling',
        p: 'On Medium one song can reach about 140,000 streams a week at level 1, 30 million at level 7 and 600 million at level 15. Only a song that goes viral gets past that, and one below a quality of 50 stays under it.',
      },
      {
        h: 'Difficulty and albums',
        p: 'Easy nearly doubles what is left of a debut, Hard keeps a quarter of it, Extreme an eighth. An album track keeps nine tenths of what it would have as a single.',
      },
    ],
  },
  {
    title: 'For Edited Careers',
    topics: [
      {
        h: 'Edited figures play by the rules',
        p: 'A week asks only what your figures are, not where they come from. The ceiling of your career level holds for all of them.',
      },
      {
        h: 'Buzz moves the most',
        p: 'It lifts all songs at once, and the next debut too. More fans help less and less: beyond a million, about half of them play a new single once and then only follow.',
      },
      {
        h: 'The song still decides',
        p: 'With a million fans a weak song still falls quickly. Quality, the first week and the buzz you have on that day make a hit.',
      },
    ],
  },
];
