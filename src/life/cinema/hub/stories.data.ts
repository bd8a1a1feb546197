/** What the films and series are about, by title. */
export const STORIES: Readonly<Record<string, string>> = {
  'Captain Undertow': "A lifeguard who can't drown takes on the company that's draining her bay.",
  Nightglass: 'A detective gets a glass eye, and sees what its last owner saw.',
  'The Copper Comet': 'A retired cyclist gets his speed back, one day before the city needs it.',
  Magnetar: 'A physics teacher wakes up magnetic, and every satellite begins to fall toward him.',
  'Sister Thunder': 'Two sisters share one bolt of lightning. Only one of them wants to give it back.',
  'The Nine Moons': 'Nine strangers get one power each. Then a tenth comes to collect them.',

  'Freeway Kings: Last Lap': 'The crew is done with racing, until someone steals the car that they buried.',
  'Farthest Harbor: The Return':
    'The first ship to leave the solar system comes home with one passenger too many.',
  "Don't Open: The Cellar": 'The new owners were warned about the attic. No one mentioned the cellar.',
  'Long Orbit: Landfall':
    'After ninety years in orbit, a crew lands on a planet that has been expecting them.',
  'Factory Road: The Daughters':
    "The mill is closed, the union is gone, and three sisters won't sell the house.",
  'The Ace Job: Lisbon': 'Five thieves sit down in a casino in Lisbon. The dealer knows all their names.',

  'The Red Chair': 'A widow keeps one chair free at dinner. One night, someone sits in it.',
  'A Man Rowing Home': 'The ferry has stopped running, so a man rows to his own wedding, thirty years late.',
  'What the Harbor Kept': 'A diver finds the boat that her father always said had never existed.',
  'Cherry Street': "A bar with a broken sign, a piano that isn't paid for, and a whole street that sings.",
  "Someone Else's Cat": "Two neighbors feed the same cat, and each of them thinks it's theirs.",
  'A Small Repair': 'She mends watches. He has broken eleven so far, just to see her again.',

  'Quiet Signal': 'The voice from the empty star has stopped talking. This season, it listens.',
  'Harlan & Daughters': 'The funeral home is for sale, and each of the daughters has found another buyer.',
  'Last Table': 'A restaurant that can hardly pay its bills gets a new chef, and the old one back.',
  'Apartment Nine': 'Six tenants, one bathroom, and a landlord who has just moved in.',
  'Pardon Creek': 'The flood took the bridge, and with it the only sheriff that the town trusted.',
  'The Lines Between Us': 'They write to each other across a border. This season, one of them crosses it.',
};

/** How a film or a series can go on, by genre. */
export const SEQUEL_STORIES: Readonly<Record<string, readonly string[]>> = {
  Drama: [
    "Everyone has forgiven everyone. It doesn't last.",
    'The old secret has grown up, and it has questions.',
    'Ten years later, they all come back for one evening.',
  ],
  Comedy: [
    'It went wrong without a plan. This time there is one, which is worse.',
    'The same mistakes, with better excuses.',
    'Nobody wanted to do this again. They start on Monday.',
  ],
  Action: [
    'It was over. Someone forgot to tell the other side.',
    'Retirement lasts eleven minutes.',
    "This time it's personal. It was last time, too.",
  ],
  Thriller: [
    'The case was closed. Someone has opened it from the inside.',
    'Only one person knows how it really ended, and that person is missing.',
    'It begins again, with one detail that was never in the papers.',
  ],
  Romance: [
    'They lived happily ever after. Then came Monday.',
    'One wedding, two former loves, and a very long weekend.',
    'They promised never to write again. Both of them lied.',
  ],
  'Science Fiction': [
    'They saved the future. Now it has sent the bill.',
    'It took them years to get home. Home has moved on.',
    'The machine is switched off. It keeps talking.',
  ],
  Animation: [
    'The little ones have little ones now, and none of them listen.',
    'Everyone is back, and someone has brought a cousin.',
    'Smaller heroes, bigger trouble.',
  ],
  Musical: [
    'The money came, and the band split up. Now from the top.',
    'One more song, they said. That was two hours ago.',
    'The old song is a hit again, and nobody remembers who wrote it.',
  ],
};
