/** A song on the Hot 100, its title in quotes already. */
export interface Placed {
  /**
   * Goes into the sentence exactly as given, because no place adds quotes of its own. A bare title
   * would run into the words around it, and one place even begins with the title.
   */
  title: string;
  /**
   * The name to print, already settled by the caller. Unlike ChartSong there is no isPlayer here,
   * so nothing in PLACES could swap in the player's own name.
   */
  artist: string;
  /**
   * The bare number, since each place writes the # itself. With rank 4 and a last rank of 9, the
   * first place and the first `up` move give “The latest Hot 100 puts … at #4” and “up from #9”.
   * Neither half brings a comma between them or a full stop, so whoever joins them must add both.
   * The last rank isn't part of this type: it goes to the move, where `up` and `down` print it
   * while `new` and `same` take no argument.
   */
  rank: number;
}

/** One sentence is made of a place and a move. Both take turns; fifteen places reach beyond a month of reports. */
export const PLACES: readonly ((song: Placed) => string)[] = [
  ({ title, artist, rank }) => `The latest Hot 100 puts ${title} by ${artist} at #${rank}`,
  ({ title, artist, rank }) => `New chart, same rules, and ${artist} has #${rank} with ${title}`,
  ({ title, artist, rank }) => `#${rank} on this week’s Hot 100 belongs to ${title} by ${artist}`,
  ({ title, artist, rank }) => `Count down the new Hot 100 and ${title} by ${artist} comes up at #${rank}`,
  ({ title, artist, rank }) =>
    `The streams are counted, and ${title} by ${artist} is #${rank} on the Hot 100`,
  ({ title, artist, rank }) => `${artist} sits at #${rank} on the fresh Hot 100 with ${title}`,
  ({ title, artist, rank }) => `Hot 100, this week, #${rank}: ${title} by ${artist}`,
  ({ title, artist, rank }) => `The Hot 100 is in and files ${title} by ${artist} under #${rank}`,
  ({ title, artist, rank }) => `${title} is #${rank} on the new Hot 100, with regards from ${artist}`,
  ({ title, artist, rank }) =>
    `Somebody has to be #${rank} on the Hot 100, and it is ${artist} with ${title}`,
  ({ title, artist, rank }) => `Look for ${title} by ${artist} at #${rank} of the latest Hot 100`,
  ({ title, artist, rank }) => `This week’s Hot 100 lists ${title} by ${artist} at #${rank}`,
  ({ title, artist, rank }) => `The printers are still warm: ${title} by ${artist}, #${rank} on the Hot 100`,
  ({ title, artist, rank }) => `${artist} can frame this Hot 100, which has ${title} at #${rank}`,
  ({ title, artist, rank }) => `Turn to #${rank} on the new Hot 100 and find ${title} by ${artist}`,
  ({ title, artist, rank }) => `No recount needed, ${title} by ${artist} is #${rank} on the latest Hot 100`,
];

/** Told by where the song stood last week; a new one was not on that chart at all. */
export const MOVES = {
  new: [
    () => 'in from outside the hundred',
    () => 'and last week’s chart did not have it at all',
    () => 'without a place on the chart a week ago',
    () => 'and not one of last week’s hundred',
    () => 'where last week there was no sign of it',
  ],
  up: [
    (last) => `up from #${last}`,
    (last) => `after #${last} a week ago`,
    (last) => `with #${last} now behind it`,
    (last) => `a climb from #${last}`,
    (last) => `and it was #${last} last time`,
  ],
  same: [
    () => 'where it stood last week',
    () => 'without moving an inch',
    () => 'the same place as a week ago',
    () => 'and nobody has moved it since last week',
    () => 'again',
  ],
  down: [
    (last) => `down from #${last}`,
    (last) => `after #${last} last week`,
    (last) => `a step back from #${last}`,
    (last) => `with #${last} out of reach this time`,
    (last) => `and it was #${last} a week ago`,
  ],
} satisfies Record<string, readonly ((last: number) => string)[]>;
