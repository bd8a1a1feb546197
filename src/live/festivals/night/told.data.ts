/** Texts about the day and the show. `{artist}` is another act, `{people}` the number of visitors. */
export const TOLD = {
  shuttle: [
    'You came in on the shuttle with everyone else. No one took a picture, and that was the point.',
    'Straight in with the crew, through the mud and past every camera.',
  ],
  watchGood: [
    '{artist} [was|were] excellent. You came back with ideas.',
    'You saw how {artist} made the field wait one second longer. You wrote it down.',
  ],
  watchBad: [
    'You watched {artist} tear the place apart, and panicked about following it.',
    '{artist} had the field in the first minute. You stood there and counted your own songs.',
    'The field screamed for {artist}. You went back to the trailer and changed your shoes twice.',
  ],
  walk: [
    'You spent the afternoon signing things and meeting people.',
    'You bought noodles, held a baby and posed with a security guard. They’ll all be at the front tonight.',
    'It took two hours to cross the site. Everybody wanted a word, and got one.',
  ],
  rest: [
    'You ran the set alone until it was muscle memory. No one saw you.',
    'Curtain down, eyes shut, song after song in your head. They came to wake you.',
  ],
  checkGood: [
    'One more run, and the monitors were right.',
    'You found the hum in the second channel. It would have been there all night.',
  ],
  checkBad: ['You ran it once more, badly, on tired legs.'],
  known: [
    'Every song was one they knew, and the field sang them back.',
    'You could have left the microphone in its stand: they knew all of it.',
    'Hit after hit, and a field that was louder than you.',
  ],
  halfKnown: [
    'A solid list: the big songs landed, and the deep cuts drifted.',
    'For the singles they were yours. In between they looked for their friends.',
    'The songs they knew carried the ones they didn’t.',
  ],
  unknown: [
    'Hardly anyone knew these songs. The field waited politely.',
    'They had come for somebody else, and heard your songs for the first time. They listened, more or less.',
    'New songs for nearly everyone out there. A few asked each other who you were.',
  ],
  crowd: [
    'You worked the field, and {people} people felt like one room.',
    'You told them about the drive here, and {people} people laughed at the same word.',
  ],
  guest: [
    'You brought out {artist}, to the loudest noise of the day.',
    'Then {artist} walked on, and nobody out there could hear the first verse.',
    'You said a name, {artist} stood beside you, and the whole field moved thirty feet closer.',
  ],
  newGood: [
    'The song that no one had heard went off like a bomb.',
    'They learned the new song while you played it. The last chorus was theirs.',
  ],
  newBad: [
    'The song that nobody had heard made the field go quiet, in the wrong way.',
    'You played the new one. From the stage you could see people deciding to get food.',
  ],
} as const satisfies Record<string, readonly [string, ...string[]]>;
