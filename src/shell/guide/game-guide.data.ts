interface GuideCard {
  heading: string;
  icon: string;
  colour: string;
  lines: readonly (readonly [subject: string, text: string])[];
}

/** Lines that say "not open yet" change when the place they speak of opens. */
export const GAME_GUIDE: readonly GuideCard[] = [
  {
    heading: 'The Basics',
    icon: 'play',
    colour: '#4ade80',
    lines: [
      ['Goal', 'Climb 15 career levels, from Bedroom Artist to Retired Mogul.'],
      ['Buzz', 'How much people talk about you. It lifts the streams of every song.'],
      ['Energy', 'Sessions and promotion use it up; each week gives you 100 more.'],
      ['Cash', 'Comes from streams and jobs, and pays for the studio.'],
    ],
  },
  {
    heading: 'Making Hits',
    icon: 'music',
    colour: '#c084fc',
    lines: [
      ['Studio', 'Record songs one by one, then release them alone or on a project.'],
      ['Quality', 'Skills, team, takes and mastering make the score; luck moves it by up to 5.'],
      ['Collaborations', 'A guest brings their own listeners to your first week.'],
      ['Release strategy', 'Set a date ahead and use the weeks before it to promote.'],
    ],
  },
  {
    heading: 'Career & Touring',
    icon: 'plane',
    colour: '#60a5fa',
    lines: [
      ['Touring', 'The touring office in World is not open yet.'],
      ['Cooldowns', 'Leave more than three weeks between singles, or listeners tire of you.'],
      ['Charts', 'Billboard in World ranks songs, albums and artists every week.'],
      ['Awards', 'The trophy room is not open yet.'],
    ],
  },
  {
    heading: 'Mogul Moves',
    icon: 'briefcase',
    colour: '#facc15',
    lines: [
      ['Merch', 'The merch store is not open yet.'],
      ['Investments', 'Not open yet: for now, your best investment is a better session.'],
      ['Netwatch', 'The film service is not open yet.'],
      ['Labels', 'You start independent, and no label takes a share of your streams.'],
    ],
  },
];
