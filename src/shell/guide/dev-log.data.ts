/**
 * Keeps the game's change log as plain data, so a new entry needs no other code in here. Each
 * `Update` is one group of news with a heading, a date and its sentences, and `GAME_CHANGELOG`
 * lists the groups. Nothing sorts or checks them, so the order in which they are written is the
 * order that readers of the list get.
 */
export interface Update {
  /**
   * Serves as a heading, with phrases such as "Saving" among its values, so it can't be compared
   * to find out which of two updates is newer.
   */
  version: string;
  /**
   * Any string passes here. No format is checked, and the place in the list doesn't depend on it.
   */
  date: string;
  /**
   * `readonly` makes the compiler refuse a push or a replaced sentence, here as in the list
   * itself. Nothing is frozen at run time.
   */
  items: readonly string[];
}

/** What has changed in the game. Add new updates at the top. */
export const GAME_CHANGELOG: readonly Update[] = [
  {
    version: 'Latest Update',
    date: '',
    items: [
      'Award season has screens of its own: enter your work, walk the red carpet and watch the envelopes open.',
      'The game speaks eleven languages. Choose yours in the settings.',
      'You can go back to an earlier week: open the Timeline, under Memberships.',
      'Under Memberships, change the colors of the game, its level, your contract and much more.',
      'Next Week takes less time, even with hundreds of songs.',
      'Under Performance, choose between nicer effects and more speed, or let the game decide.',
      'Save & backup has its own page, where you can save, export a copy or restore one.',
      'You can pause notifications. The bell keeps them for later.',
      "Fans can pre-save an album before it's out.",
      'Albums show the total streams of all their tracks.',
      'Albums can be announced with a poster, teased on the social apps and sent to radio.',
      'Each career has its own font, text size and holiday decorations.',
    ],
  },
  {
    version: 'Saving',
    date: '',
    items: [
      'The game says "saved" only once your phone has confirmed it.',
      'Pictures are stored separately, so saving no longer interrupts you.',
      'If the game is open twice, only the one you opened last can save.',
      "If a career can't be read, it's left alone and never replaced by an empty one.",
    ],
  },
  {
    version: 'Gameplay & Progression',
    date: '',
    items: [
      'Every career level lists what you still have to do.',
      'Buzz fades slowly in quiet weeks instead of dropping all at once.',
      'Singles released too close together take listeners from each other.',
      'You can hire a manager to take some of the work.',
      'Radio stations and interviewers respond to your songs.',
    ],
  },
  {
    version: 'Collaborations & Artists',
    date: '',
    items: [
      'Guests name their price, and some turn you down.',
      "Your discography shows everyone you've worked with.",
      "You can edit the industry's artists, and artist packs change who's in it.",
    ],
  },
  {
    version: 'Around the Game',
    date: '',
    items: [
      "This log tells you what's changed.",
      'How Streams Work explains where your numbers come from.',
      "There's a letter to everyone who lost a save.",
    ],
  },
];
