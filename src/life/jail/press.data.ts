/**
 * Holds the texts that tellWorld in press.ts sends out about an arrest, a release or an escape.
 * Each entry is a triple of a gossip post, a headline and a story, in that order, because
 * tellWorld takes it apart by position. It fills {artist} in all three parts, while {weeks} gets a
 * value only for an arrest.
 */
export type PrisonNews = readonly [post: string, headline: string, body: string];
/**
 * The type demands at least one entry, since tellWorld takes the first for a first prison term and
 * rotates through the rest.
 */
type Told = readonly [first: PrisonNews, ...later: PrisonNews[]];

/** The first one is for a first arrest. */
export const ARRESTED: Told = [
  [
    'BREAKING: {artist} has been arrested and faces {weeks} weeks in prison.',
    '{artist} has been arrested',
    'The sentence is {weeks} weeks. The studio is booked for nobody, and the neighbors report an unusual silence.',
  ],
  [
    'BREAKING: {artist} has been arrested again. {weeks} weeks this time.',
    '{artist} has been arrested again',
    'The sentence is {weeks} weeks. The court no longer asks how the name is spelled.',
  ],
  [
    'It happened again. {artist} faces {weeks} weeks in prison.',
    '{artist} goes back to prison',
    'The judge said {weeks} weeks and “see you soon”. Only one of the two is in the records.',
  ],
  [
    'BREAKING, and we have the graphic ready by now: {artist} is going to prison for {weeks} weeks.',
    'Another arrest for {artist}',
    '{weeks} weeks, says the court. The guards say the bed was still made.',
  ],
  [
    'Police cars outside the home of {artist}. The sentence is {weeks} weeks.',
    'The police know the way to {artist}',
    'It took them four minutes. The {weeks} weeks in prison will take longer.',
  ],
];

/**
 * The entry depends on the number of prison terms, not of releases. In the second term the artist
 * is "free again"; in the fifth, (4 - 1) % 3 is 0 and that same entry returns.
 */
export const FREED: Told = [
  [
    'JUST IN: {artist} is out of prison.',
    '{artist} is out of prison',
    'First came a long breath, then a burger. The songs about it are expected shortly.',
  ],
  [
    'JUST IN: {artist} is free again.',
    '{artist} is free again',
    'The guards said goodbye. They didn’t sound sure about it.',
  ],
  [
    '{artist} just walked out of prison. Someone had kept the engine running.',
    'The gates open for {artist}',
    'A car was waiting with the engine on. Old habits, a friend explains.',
  ],
  [
    'JUST IN: {artist} has left prison with one bag and no comment.',
    '{artist} comes home',
    'The plants haven’t made it. Everything else in the studio is where it was.',
  ],
];

/**
 * An artist whose first escape comes in the second prison term gets the second entry, so no text
 * may count escapes.
 */
export const ESCAPED: Told = [
  [
    'BREAKING: {artist} has broken out of prison.',
    '{artist} has broken out of prison',
    'There was a riot, and then there was an open gate. The guards have counted twice.',
  ],
  [
    'BREAKING: There is one inmate fewer after a riot, and it is {artist}.',
    'A riot ends, and {artist} is missing',
    'The prison asks for hints. The fans ask for a song about it.',
  ],
  [
    '{artist} is out of prison, and the prison was the last to hear of it.',
    '{artist} leaves prison without asking',
    'The riot lasted an hour. The gate was open for one minute of it, which was enough.',
  ],
];
