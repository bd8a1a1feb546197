interface GuideCard {
  heading: string;
  icon: string;
  colour: string;
  lines: readonly (readonly [subject: string, text: string])[];
}

export const GAME_GUIDE: readonly GuideCard[] = [
  {
    heading: 'The Basics',
    icon: 'play',
    colour: '#4ade80',
    lines: [
      ['Goal', 'Climb 15 career levels, from Bedroom Artist to Retired Mogul.'],
      ['Buzz', 'How much people talk about you. It lifts the streams of every song.'],
      [
        'Energy',
        'What sessions and promotion take out of you. At ∞ you never tire; Settings can change that.',
      ],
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
      ['Touring', 'Songs that people know fill halls. See in which countries yours are heard.'],
      ['Cooldowns', 'Leave more than three weeks between singles, or listeners tire of you.'],
      ['Charts', 'Tally in World ranks songs, albums and artists every week.'],
      ['Awards', 'Juries and fans remember the songs that lasted, not the ones that were many.'],
    ],
  },
  {
    heading: 'Mogul Moves',
    icon: 'briefcase',
    colour: '#facc15',
    lines: [
      ['Merch', 'Fans buy what reminds them of a hit, at a fair price.'],
      ['Investments', 'Money that lies around earns nothing. Put it to work.'],
      ['Netwatch', 'Films are made and paid for there. A known face opens that door.'],
      ['Labels', 'An advance is a loan on your royalties. Independent artists keep everything.'],
    ],
  },
];
