/**
 * Holds the sentences from which the story of a show is put together, in lists keyed by occasion,
 * quality and venue size. Nothing runs here: the lists are fixed text, and the names in braces are
 * gaps for words that come with the show. The lists don't share the same gaps: {guest}, {opener}
 * and {people} each belong to a single list, so a line moved elsewhere may ask for a word its new
 * list can't count on. Lines demands at least one sentence, so an emptied list doesn't compile,
 * and satisfies checks this while the exact keys stay known.
 */
type Lines = readonly [string, ...string[]];

/**
 * Sentences about a show. {song} is the last song and {known} a well-known one. Only use a group if it fits the show.
 */

/** For special shows, which get no other sentence. */
export const ONCE = {
  nobody: [
    'No one came. You played “{song}” for the bar staff, and they clapped.',
    'Not one ticket. The sound engineer asked for “{known}” and got it.',
    'An empty room. You played it as a rehearsal, and it was the best one yet.',
  ],
  first: [
    'Your first night on tour. Your knees stopped shaking by the second song.',
    'The first night of your first tour. You forgot to say your name, and nobody minded.',
    'Your first night on tour. The setlist is still in your pocket.',
  ],
  last: [
    'The last night. The crew came out for “{song}”, and no one wanted to pack.',
    'The last one. From the stage, you thanked everyone who had driven, carried and waited.',
    'The last night of the tour, and the first when nobody looked at the clock.',
    'You said goodbye after “{song}”. They stayed where they were, so you came back.',
    'The last night: the driver danced, and the crew had swapped your water for something else.',
    'The last night. Someone had written “don’t cry” on the setlist, in your handwriting.',
    'The last show. You thanked the driver by name, and the whole house sang it back.',
    'The last encore of the tour had no plan. It was the best part.',
    'Last night of the tour. The crew had bet on how often you’d say “one more”. No one had gone high enough.',
    'You kept “{song}” going on the last night until the band ran out of ways to end it.',
    'The last night. Afterwards the van was loaded slowly, for once.',
    'The last show, and the first in weeks where everyone knew what day it was.',
  ],
  abroad: [
    'Your first tour night away from home. They knew more of the words than you had feared.',
    'The first tour night abroad. You said good evening far too fast, and they cheered anyway.',
    'Your first show in another country. Someone in the front row translated your jokes, and improved them.',
  ],
} as const satisfies Record<string, Lines>;

/** For shows with something special, in addition to the general sentences. */
export const SOMETIMES = {
  guest: [
    '{guest} walked on in the middle of “{known}”, and every phone in the house went up.',
    'Nobody had told them about {guest}. It was a minute before you could go on.',
    '{guest} had learned “{known}” in the car. No one heard that, except you.',
  ],
  opener: [
    '{opener} had them standing before you came. You only had to keep them there.',
    '{opener} watched “{song}” from the side of the stage, and stayed to the end.',
  ],
  again: [
    'Half of the front row was here for the second time, and had brought friends.',
    'Your second night in {city} was looser. You talked more, and they let you.',
    'You knew the stairs of {venue} by now, and took them three at a time.',
    'People compared notes: who had been here the first time, and what was different.',
  ],
  return: [
    '{city} remembered you. Someone held up the ticket from last time.',
    'Back in {city}. They sang the old ones before you did.',
    '{city} again. The taxi driver had opinions on your setlist.',
    'You had promised {city} you’d come back. Someone had kept the video.',
  ],
  soldOutSmall: [
    'Full to the doors. Some stood on the stairs and heard it through the wall.',
    'Sold out. The owner of {venue} took a photo of the list and sent it to his mother.',
    'Not a spot left, and so hot that the walls were dripping.',
    'Sold out. Outside, people offered their bicycles for a ticket.',
    'When “{song}” came you couldn’t hear yourself, and it was wonderful.',
    'They had to open the windows of {venue}. The street listened, too.',
  ],
  soldOutLarge: [
    '{people} people, and a light in every hand.',
    'Sold out to the last row, where they danced first.',
    'For “{song}” you turned the microphone around. {people} people did the rest.',
    'They had slept outside {venue} for this, and sang as if they hadn’t.',
    'The neighbors of {venue} have written to the city. They enclosed a setlist.',
    'You had asked for one quiet minute before “{song}”. {people} people gave it to you.',
    'The trains out of {city} ran late. Everyone on them was still singing.',
  ],
} as const satisfies Record<string, Lines>;

/** By how good the show was. */
export const SHOW = {
  great: [
    'One of those nights. Nobody looked at a phone until “{song}” was over.',
    'You could have sung the phone book. You sang “{song}”, and they wouldn’t let you go.',
    'The critics of {city} stood up, too. They deny it.',
    'The band didn’t look at each other once, and had never been tighter.',
    'Everything worked, even what you had not rehearsed.',
    'An hour went by like “{known}” does on the radio.',
    'Afterwards no one in the dressing room said a word. Then all of them at once.',
  ],
  good: [
    'They were shy until “{known}”. After that, no one stood still.',
    'Someone in the first row knew every word of “{known}”, and corrected you once.',
    'The power went in the middle of “{song}”. They sang on in the dark.',
    'You forgot the second verse of “{song}”. They didn’t.',
    'Someone asked someone to marry them during “{known}”. The answer was yes.',
    'They talked through the first song, and were quiet from the second on.',
    'You climbed down into the crowd for “{known}”, and came back without your jacket.',
    'The man at the door came in for “{song}”. He never does, they say.',
    'You signed everything afterwards: tickets, arms, one shoe.',
    'You dedicated “{song}” to {city}, and had to sing it again.',
    'A dog got in. It sat through “{known}” and left before “{song}”.',
    'Two people held up a sign with your first song on it. You gave in.',
  ],
  rough: [
    'Not your night. The sound was never right, and you had to start “{song}” twice.',
    'You lost them in the middle, and had half of them back by “{song}”.',
    'Your voice was tired. The front row helped.',
    'They clapped politely. You’ll hear that sound for a while.',
    'A string of small mishaps, and one good “{known}”.',
    'You came in too early on “{song}”. The drummer is still laughing.',
    'The microphone gave up during “{known}”. For a moment you thought of doing the same.',
    'You played too fast, all evening. The bar was grateful.',
    'Half of the lights stayed off. So did half of the band.',
  ],
} as const satisfies Record<string, Lines>;

/** By the size of the venue. */
export const HOUSE = {
  thin: [
    'You could have shaken hands with everyone. After the show you did.',
    'More coats than people. You played as if it were the other way round.',
    'Someone had driven for five hours, and got “{known}” for it.',
    'The bar was louder than the crowd. “{song}” won in the end.',
    'You asked them all to come to the front. There was plenty of room.',
    'Few came, and every one of them stayed until “{song}”.',
    'You learned three names in the break, and sang “{known}” for them.',
  ],
  half: [
    'There was room to dance, so they did.',
    'The back stayed empty. The front made up for it.',
    'You asked everyone to come closer, and {venue} felt full.',
    '“{known}” needed no microphone: a small choir, and a loud one.',
  ],
  club: [
    'The ceiling of {venue} is low. You know that now.',
    'You changed behind a curtain and could hear them wait.',
    'The stage at {venue} is one step high. You might as well have been in the crowd.',
    'Someone put a drink on your amplifier and asked for “{known}”.',
    'You could see every face as far as the bar.',
    'The band loaded the van itself, and half of the crowd helped.',
  ],
  hall: [
    'They got up from their seats at “{known}” and never sat down again.',
    'The balcony sang harmonies to “{song}”. They were better than yours.',
    'An usher cried at “{known}”. He says it was the dust.',
    'You could hear a coat fall in the quiet part of “{song}”. Then {venue} came down.',
    'The last bus had gone when you played “{song}”. No one seemed to need it.',
  ],
  arena: [
    'From the stage, {venue} looked like a sky that someone had lit by hand.',
    'You ran to the far end, and needed a whole chorus to get back.',
    'The wave went round {venue} three times before you had said good evening.',
    'A child on someone’s shoulders knew all of “{known}”. The big screen found her.',
    'They counted down the last ten seconds before you came. You were late by one song.',
    'Somewhere in block C they sang a harmony you’re going to steal.',
    'The floor shook during “{known}”. The crew checked the rig, and danced on it.',
    '“{known}” left {venue} before you did: you heard it in the parking lot.',
    'You read out the signs of the first ten rows. It took a while, and they loved it.',
    'The lights failed for a moment. {city} held up its own.',
    'You sang “{song}” on the small stage in the middle, with {city} on all sides.',
    'Someone threw a flag, someone a hat, someone a perfectly good jacket.',
  ],
} as const satisfies Record<string, Lines>;
