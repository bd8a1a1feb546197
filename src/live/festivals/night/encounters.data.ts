/**
 * Holds the scenes that can happen backstage, as plain data. `drawEncounter` picks one by its id,
 * `sceneNow` prepares its title and situation, and `BackstageBeat` draws them with one button for
 * each option. An option works in two stages: `l` and `b` are shown before the choice, while `r`
 * and `v` come into play after it, when `fesNightEncounter` passes them to `writeDown`. A night
 * stores the id of its scene and not the texts, so a changed text or value also applies to a scene
 * that has been drawn but not yet answered.
 */
export interface EncounterOption {
  /** The text of the button, and a hint of the risk. */
  l: string;
  /**
   * Goes to the button as it is written. `sceneNow` rewrites only the title and the situation, so
   * neither "@" nor a form like `[is|are]` is filled in here or in `l`; the options below say
   * "they" and "them" instead. The page doesn't show `v`, which leaves this line as the player's
   * main clue to the risk. In the scene `party`, "Glass for glass." belongs to -7 and "One. Then
   * the stage." to 3. A hint should therefore lean the way its number does, without giving the
   * result away.
   */
  b: string;
  /** How it changes the score of the night. */
  v: number;
  /** The result as text. */
  r: string;
}

/**
 * A scene backstage. "@" stands for an act of the day; for a band, `[is|are]` uses the second form. The show hasn't
 * begun and a calm scene may follow, so texts shouldn't mention either.
 */
export interface Encounter {
  /** Stored in careers, so it never changes. */
  id: string;
  /**
   * The title of the page. `sceneNow` translates it and then settles the forms in brackets by the
   * act's name, and `BackstageBeat` puts the name in place of each "@". A translation has to keep
   * the "@", or the name is lost. For a band, "@ [is|are] shaking" becomes the name followed by
   * "are shaking". A title without "@", such as "Ninety seconds, live", passes through these steps
   * without a name. The name can also be "Another artist", if nobody else is on the bill, so a
   * title has to make sense with that, too.
   */
  t: string;
  /**
   * Goes through the same steps as the title, but the page splits it at each "@" to set the name
   * in bold. The situation of `rival` contains two, which gives three pieces of text with the name
   * before the second and the third. If the text begins with "@", as in `legend`, the first piece
   * is empty and the name leads. No "@" can be shown as a plain character. An act is drawn and
   * pictured for every scene, even if the text doesn't mention one, as in `weather`. Later
   * mentions use "they", which fits a single artist as well as a band.
   */
  s: string;
  /**
   * The position of an option is its identity: the button passes 0, 1 or 2, and
   * `fesNightEncounter` reads the same place in this tuple. The tuple type makes the compiler
   * reject a scene with two or four answers. Labels have to differ within a scene, because they
   * are also the keys of the buttons. The best answer has no fixed place, so the order gives
   * nothing away: it comes first in `rival`, second in `party` and third in `fan`. Results may
   * contain "@", which is replaced by the name, but forms in brackets are not resolved for them
   * before `writeDown`.
   */
  o: readonly [EncounterOption, EncounterOption, EncounterOption];
}

/**
 * The type demands at least one scene, because the first one is the fallback for an id that isn't
 * found. Ids have to be unique, since lookups stop at the first match. With 18 scenes and six
 * remembered, 12 are left to draw from; with fewer than nine in the list, the remembered ones
 * would start to come back. Values run from -7 to 8, and each scene has an answer worth at least
 * 4. As a scene can't repeat within a night, two of them add between -13 (`party` with `monitor`
 * or `injury`) and 15 (`weather` with `legend` or `collab`).
 */
export const FES_ENCOUNTERS: readonly [Encounter, ...Encounter[]] = [
  {
    id: 'rival',
    t: '@ [snubs|snub] you',
    s: 'Every article about you mentions @, and every article about @ mentions you. At the catering table they look straight through you.',
    o: [
      {
        l: 'Offer a hand',
        b: 'Someone has to be the adult here.',
        v: 6,
        r: 'You went over and offered a hand. The whole tent saw them shake it.',
      },
      {
        l: 'Ignore them back',
        b: 'Two can stare at the salad.',
        v: 0,
        r: 'Nobody said a word. The salad was fine.',
      },
      {
        l: 'Make a scene',
        b: 'Loud, and in front of everyone.',
        v: -5,
        r: 'You got loud by the buffet. Everyone put down their forks.',
      },
    ],
  },
  {
    id: 'legend',
    t: '@ [stops|stop] you',
    s: '@ [has|have] done this for longer than you have, and [knows|know] your record well enough to hum the second verse.',
    o: [
      {
        l: 'Ask for advice',
        b: 'Ten minutes that money can’t buy.',
        v: 7,
        r: 'You asked how to hold a field like this one. The answer was so short that you wrote it on your hand.',
      },
      {
        l: 'Pitch a feature',
        b: 'You may not meet again.',
        v: 2,
        r: 'You pitched a feature. They laughed, kindly, and didn’t say no.',
      },
      {
        l: 'Nod and walk on',
        b: 'You’re busy.',
        v: -2,
        r: 'You nodded and walked on, and were sorry after ten steps.',
      },
    ],
  },
  {
    id: 'young',
    t: '@ [is|are] shaking',
    s: 'The size of the field is getting to @. They’re behind the curtain, a towel over their head, and ask how you do it.',
    o: [
      {
        l: 'Hype them up',
        b: 'It costs you nothing.',
        v: 5,
        r: 'You talked them onto the stage. They were good, and you felt a little taller yourself.',
      },
      {
        l: 'Offer them a song',
        b: 'One of yours, for both of you.',
        v: 4,
        r: 'You offered to share one of your songs. They stopped shaking to say yes.',
      },
      {
        l: 'Keep to yourself',
        b: 'Everyone has nerves.',
        v: 0,
        r: 'You kept to yourself. They managed without you.',
      },
    ],
  },
  {
    id: 'press',
    t: 'Ninety seconds, live',
    s: 'The broadcast has a hole to fill. A camera crew stands in front of your trailer and has already switched on the light.',
    o: [
      {
        l: 'Be charming',
        b: 'Half the field is watching the screens.',
        v: 6,
        r: 'You were funny for ninety seconds, and people at the other stages looked up.',
      },
      {
        l: 'Answer briefly',
        b: 'Yes, no, see you later.',
        v: 1,
        r: 'You gave them two sentences. They used one.',
      },
      {
        l: 'Wave them off',
        b: 'On every screen on the site.',
        v: -4,
        r: 'The screens showed your hand over the lens. It didn’t look good from the field.',
      },
    ],
  },
  {
    id: 'party',
    t: '@ [is|are] pouring',
    s: 'Forty minutes to go. @ [has|have] a table full of glasses and [pushes|push] one of them across to you.',
    o: [
      {
        l: 'Have one',
        b: 'One. Then the stage.',
        v: 3,
        r: 'You had one, and laughed, and your shoulders came down.',
      },
      {
        l: 'Water, and focus',
        b: 'They’ll tease you for it.',
        v: 4,
        r: 'You stuck to water, and yours were the only steady hands in the trailer.',
      },
      {
        l: 'Match them',
        b: 'Glass for glass.',
        v: -7,
        r: 'You matched them glass for glass, until the floor of the trailer began to move.',
      },
    ],
  },
  {
    id: 'monitor',
    t: 'Someone else is in your ears',
    s: 'Line check, and your in-ears are playing another band’s mix. The sound crew waves: they can find yours, but maybe not in time.',
    o: [
      {
        l: 'Hold the stage',
        b: 'They can wait two minutes.',
        v: 5,
        r: 'You said you’d start when it was right, and not before. They found it right away.',
      },
      {
        l: 'Go on without',
        b: 'You know these songs.',
        v: -6,
        r: 'You said you’d manage. You tried one verse, and it was in a key of its own.',
      },
      {
        l: 'One ear out',
        b: 'Old school.',
        v: 2,
        r: 'One ear for the mix, one for the field. You tried a verse, and it held together.',
      },
    ],
  },
  {
    id: 'weather',
    t: 'It’s coming down in buckets',
    s: 'The sky has opened, and won’t close before your slot. The field is turning to soup, and it is still full.',
    o: [
      {
        l: 'Go out anyway',
        b: 'If they can stand in it, so can you.',
        v: 8,
        r: 'You sent word: rain or no rain, you’re coming out. They could hear the roar in the trailers.',
      },
      {
        l: 'Start late',
        b: 'It may pass.',
        v: -1,
        r: 'You asked for a later start. Some of the crowd made an earlier one.',
      },
      {
        l: 'Cut the set short',
        b: 'Think of the equipment.',
        v: -4,
        r: 'You asked for a shorter set. The crew looked at the soaked people out there, and then at you.',
      },
    ],
  },
  {
    id: 'label',
    t: 'Notes from upstairs',
    s: 'Someone from a label has found their way to your trailer. They have thoughts about your setlist, and they have printed them out.',
    o: [
      {
        l: 'Take the notes',
        b: 'Two of them are not stupid.',
        v: 4,
        r: 'You took the notes. One of them was worth the whole conversation.',
      },
      {
        l: 'Smile and ignore them',
        b: 'It’s your set.',
        v: 1,
        r: 'You thanked them and changed nothing.',
      },
      {
        l: 'Argue it out',
        b: 'Right here, right now.',
        v: -5,
        r: 'You argued until the paper was torn, and kept at it in your head.',
      },
    ],
  },
  {
    id: 'fan',
    t: 'Over the barrier',
    s: 'A fan has made it past two fences and stands in front of you, out of breath. Security is ten seconds behind.',
    o: [
      {
        l: 'Give them a minute',
        b: 'They ran for it.',
        v: 5,
        r: 'You gave them a minute and a photo. They cried, and you nearly did.',
      },
      {
        l: 'Leave it to security',
        b: 'That’s what they’re there for.',
        v: -2,
        r: 'Security did its job. You heard your name being called until the door fell shut.',
      },
      {
        l: 'Side of the stage',
        b: 'The best place on the site.',
        v: 6,
        r: 'You found them a place at the side of the stage. They had no voice left before you had sung a note.',
      },
    ],
  },
  {
    id: 'collab',
    t: '@ [has|have] an idea',
    s: '@ [wants|want] a moment tonight: one verse together, in the middle of your set. There is just time to try it in the corridor.',
    o: [
      {
        l: 'Run it',
        b: 'Twice, and then you’ve got it.',
        v: 7,
        r: 'You ran it twice against a wall of flight cases. The second time people stopped to listen.',
      },
      {
        l: 'Save it for the studio',
        b: 'It deserves better than a corridor.',
        v: 2,
        r: 'You swapped numbers instead. The idea is good, and it will keep.',
      },
      {
        l: 'Turn it down',
        b: 'Your set, your songs.',
        v: -3,
        r: 'You said no a little too fast. The corridor got very quiet.',
      },
    ],
  },
  {
    id: 'beef',
    t: '@ [has|have] heard something',
    s: 'There’s an interview going around in which you’re less than kind about @. They’d like to talk about it. Now.',
    o: [
      {
        l: 'Own it',
        b: 'Say it to their face.',
        v: 5,
        r: 'You said what you think, to their face. They respected it more than you expected.',
      },
      {
        l: 'Blame the paper',
        b: 'Out of context, all of it.',
        v: -4,
        r: 'You said you had been misquoted. They had brought the recording.',
      },
      {
        l: 'Apologize properly',
        b: 'No “if anyone was offended”.',
        v: 3,
        r: 'You apologized without a but. It took a minute, and then it was over.',
      },
    ],
  },
  {
    id: 'crew',
    t: 'Two of yours are missing',
    s: 'Two of your crew missed the last van. They won’t be here before the changeover, and half of your show is in their heads.',
    o: [
      {
        l: 'Borrow the house crew',
        b: 'Strangers with good hands.',
        v: 4,
        r: 'The house crew learned your show in ten minutes, and asked for a shirt.',
      },
      {
        l: 'Strip it down',
        b: 'Lights on, songs, lights off.',
        v: 2,
        r: 'You left the big pictures in the truck, and trusted the songs.',
      },
      {
        l: 'Ask to play later',
        b: 'Everyone after you moves, too.',
        v: -3,
        r: 'You asked for a later slot. The answer was no, and now five other acts know your name.',
      },
    ],
  },
  {
    id: 'photo',
    t: 'A wall of lenses',
    s: 'The photographers’ pit is three rows deep. You’re theirs for the first songs, and the field can’t see past them.',
    o: [
      {
        l: 'Play to the cameras',
        b: 'Tomorrow these are the posters.',
        v: 6,
        r: 'You walked along the pit and gave them time. One of the pictures is already everywhere.',
      },
      {
        l: 'Play over them',
        b: 'The crowd is behind them.',
        v: 3,
        r: 'You climbed a flight case and waved over their heads. The back of the field waved back.',
      },
      {
        l: 'Have them moved',
        b: 'They’re only doing their job.',
        v: -2,
        r: 'You asked them to clear out. They did, slowly, and took pictures of that.',
      },
    ],
  },
  {
    id: 'guestlist',
    t: 'Not on the list',
    s: 'Someone from home is standing at the guest gate. They’ve come a long way, and the guest list has never heard of them.',
    o: [
      {
        l: 'Go and fetch them',
        b: 'Ten minutes on foot.',
        v: 4,
        r: 'You fetched them yourself. One face at the side of the stage that has known you forever.',
      },
      {
        l: 'Send someone',
        b: 'It should work out.',
        v: 1,
        r: 'You sent someone. They got in, an hour later.',
      },
      {
        l: 'Leave it',
        b: 'You have a show to play.',
        v: -5,
        r: 'You left it. Your phone lay in the trailer, and you knew exactly what it said.',
      },
    ],
  },
  {
    id: 'clash',
    t: '@ [is|are] on across the site',
    s: 'The schedule has slipped: @ will start when you start, at the other end of the field. People are making up their minds.',
    o: [
      {
        l: 'Open with the biggest',
        b: 'Decide it in one minute.',
        v: 6,
        r: 'You let word get around that the biggest song comes first. People turned around.',
      },
      {
        l: 'Build slowly',
        b: 'If they stay, they stay.',
        v: 1,
        r: 'You kept the big ones for later. Some left, and those who stayed were yours.',
      },
      {
        l: 'Post about it',
        b: 'Make it a joke before they do.',
        v: 3,
        r: 'You posted a map with an arrow. It was shared more than the schedule.',
      },
    ],
  },
  {
    id: 'injury',
    t: 'Your high notes are gone',
    s: 'You warm up, and the top just isn’t there. The rest of your voice is fine, as long as no one asks it for more.',
    o: [
      {
        l: 'Drop the keys',
        b: 'No one out there has perfect pitch.',
        v: 4,
        r: 'You dropped everything a whole step. It sounded darker, and it sounded like you meant it.',
      },
      {
        l: 'Push through',
        b: 'It was there yesterday.',
        v: -6,
        r: 'You pushed, and with every scale a little more of it was gone.',
      },
      {
        l: 'Skip the hard ones',
        b: 'You’ll hear about it.',
        v: 0,
        r: 'You crossed out the hardest lines. Nobody got hurt, and nobody got goosebumps, either.',
      },
    ],
  },
  {
    id: 'sponsor',
    t: 'A word for the sponsor',
    s: 'Sixty seconds of the broadcast, your face, their can. The man with the can has already opened it for you.',
    o: [
      {
        l: 'Say the line',
        b: 'Hold it up, and smile.',
        v: -3,
        r: 'You held up the can and said the line. The field watched it on a screen as tall as a house.',
      },
      {
        l: 'Decline',
        b: 'Politely. He has a clipboard.',
        v: 4,
        r: 'You declined, and someone in the crew clapped.',
      },
      {
        l: 'Do your own version',
        b: 'They wanted personality.',
        v: 2,
        r: 'You turned it into a bit. The sponsor was confused, the field was not.',
      },
    ],
  },
  {
    id: 'oldfriend',
    t: '@ [is|are] here, too',
    s: 'You and @ used to talk every day. Then the calls stopped. Their trailer is the one next to yours.',
    o: [
      {
        l: 'Make peace now',
        b: 'You both know how.',
        v: 6,
        r: 'You knocked. It took one sentence, and the lost year didn’t matter.',
      },
      {
        l: 'Stay civil',
        b: 'A nod over the fence.',
        v: 0,
        r: 'You nodded to each other. It was about as warm as the weather.',
      },
      {
        l: 'Avoid them',
        b: 'There are two ways to the stage.',
        v: -2,
        r: 'You took the long way around all day, and everyone noticed.',
      },
    ],
  },
];
