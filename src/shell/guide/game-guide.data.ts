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
        'Sessions and promotion use it up. If it says ∞, you never get tired. You can change that in Settings.',
      ],
      ['Cash', 'You earn it with streams and jobs, and it pays for the studio.'],
    ],
  },
  {
    heading: 'Making Hits',
    icon: 'music',
    colour: '#c084fc',
    lines: [
      ['Studio', 'Record songs one by one, then release them as singles or on a project.'],
      ['Quality', 'It depends on your skills, team, takes and mastering. Luck adds or takes away up to 5.'],
      ['Collaborations', 'A guest brings their own listeners to your first week.'],
      ['Release strategy', 'Set a release date a few weeks ahead and use the time to promote.'],
    ],
  },
  {
    heading: 'Career & Touring',
    icon: 'plane',
    colour: '#60a5fa',
    lines: [
      ['Touring', 'People come for songs they know. Check which countries listen to yours.'],
      ['Cooldowns', 'Leave four weeks between singles, or listeners get tired of you.'],
      ['Charts', 'Tally in World ranks songs, albums and artists every week.'],
      ['Awards', 'Juries and fans remember songs that lasted, not how many you released.'],
    ],
  },
  {
    heading: 'Mogul Moves',
    icon: 'briefcase',
    colour: '#facc15',
    lines: [
      ['Merch', 'Fans buy what reminds them of a hit, at a fair price.'],
      ['Investments', 'Cash on hand earns nothing. Buy a business or shares, or put some in the bank.'],
      ['Netwatch', 'Films with a hybrid or streaming release keep earning there, week after week.'],
      [
        'Labels',
        'An advance is a loan you pay back from your royalties. Independent artists keep everything.',
      ],
    ],
  },
];
