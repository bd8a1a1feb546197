/**
 * Holds the text of the short guide as data, apart from the markup that draws it. Each `GuideCard`
 * becomes one section with a coloured icon, a heading and its list of lines, in the order written
 * here.
 */
interface GuideCard {
  /**
   * Also the key of its section when the cards are drawn, so no two cards may have the same one.
   */
  heading: string;
  icon: string;
  /**
   * Goes into an inline style as it is, so it has to be a valid CSS colour. It tints the icon, not
   * the heading.
   */
  colour: string;
  /**
   * The subject is drawn in bold above its text and is the key of its row, so it must be unique
   * within its card.
   */
  lines: readonly (readonly [subject: string, text: string])[];
}

export const GAME_GUIDE: readonly GuideCard[] = [
  {
    heading: 'The Basics',
    icon: 'play',
    colour: '#4ade80',
    lines: [
      ['Goal', 'Climb 15 career levels, from Bedroom Artist to Retired Mogul.'],
      ['Buzz', 'The more people talk about you, the more streams every song gets.'],
      ['Energy', 'Sessions and promotion use it up, unless it says ∞.'],
      ['Cash', 'You earn it with streams and jobs, and it pays for the studio.'],
    ],
  },
  {
    heading: 'Making Hits',
    icon: 'music',
    colour: '#c084fc',
    lines: [
      ['Studio', 'Record songs one by one, then release them as singles or on a project.'],
      ['Quality', 'It depends on your skills, your team, the takes and the mastering.'],
      ['Collaborations', 'A guest brings their own listeners to your first week.'],
      ['Release strategy', 'Set a release date a few weeks ahead and use the time to promote.'],
    ],
  },
  {
    heading: 'Career & Touring',
    icon: 'plane',
    colour: '#60a5fa',
    lines: [
      ['Touring', 'People come for songs they know, so play where they listen to yours.'],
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
      ['Investments', 'Buy a business or shares, or let the bank pay you interest.'],
      ['Netwatch', 'Films with a hybrid or streaming release keep earning there, week after week.'],
      ['Labels', 'An advance is a loan that you pay back from your royalties.'],
    ],
  },
];
