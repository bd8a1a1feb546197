export interface Update {
  version: string;
  date: string;
  items: readonly string[];
}

/** What has changed in the game. Add new updates at the top. */
export const GAME_CHANGELOG: readonly Update[] = [
  {
    version: 'Latest Update',
    date: '',
    items: [
      'Next Week takes less time, even with hundreds of songs.',
      'Under Performance you choose between fine effects and speed, or leave the choice to the game.',
      'Save & Backup has a page of its own: save now, take a copy with you, restore one.',
      'Notifications can be paused; the bell keeps them for you.',
      'Fans can pre-save an album before it is out.',
      'An album shows the streams of all its tracks together.',
      'Albums can be announced with a poster, teased on the social apps and sent to radio.',
      'Font, text size and holiday decoration belong to each career.',
    ],
  },
  {
    version: 'Saving',
    date: '',
    items: [
      'A career counts as saved only once your phone has confirmed it.',
      'Pictures are stored apart from the career, so that saving no longer interrupts you.',
      'When the game is open twice, only the one you opened last writes.',
      'A career that could not be read is left as it is, never replaced by an empty one.',
    ],
  },
  {
    version: 'Gameplay & Progression',
    date: '',
    items: [
      'Every career level lists the tasks that are still missing.',
      'Buzz eases off in quiet weeks instead of falling at once.',
      'Singles that follow too closely take listeners from each other.',
      'A manager can take work off you.',
      'Radio stations and interviewers answer your songs.',
    ],
  },
  {
    version: 'Collaborations & Artists',
    date: '',
    items: [
      'Guests name their price, and some turn you down.',
      'Your discography shows everybody you have worked with.',
      'Artists of the industry can be edited, and artist packs change who is in it.',
    ],
  },
  {
    version: 'Around the Game',
    date: '',
    items: [
      'Back always leads to where you came from.',
      'This log tells you what has changed.',
      'How Streams Work explains where your numbers come from.',
      'There is a letter to everybody who lost a save.',
    ],
  },
];
