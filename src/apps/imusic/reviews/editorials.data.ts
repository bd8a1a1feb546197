/** What iMusic's editors write, for songs of quality 80, 60, 40 and below. `{standing}` says how it charted. */
export const EDITORIALS: readonly (readonly [least: number, lines: readonly string[]])[] = [
  [
    80,
    [
      'An instant standout. "{title}" has {artist} in full command of {genre}, {standing}, and the mix is spotless. At {streams} streams, it\'s still climbing.',
      '{artist} [has|have] never sounded better than on "{title}", {standing}. It sets a new bar for {genre}: everything sits where it should, and the tenth listen gives you more than the first. Press play.',
      '{artist} caught something special on "{title}", and the audience agrees: {streams} streams and counting. You can hear the {genre} it grew out of, but no one else would have finished it like this.',
      '"{title}" reminds you why {genre} matters. It has earned every one of its {streams} plays, {standing}, because the production, the flow and the order of things all pull the same way. An editor\'s pick.',
    ],
  ],
  [
    60,
    [
      '"{title}" is a confident step forward for {artist}, {standing}. The {genre} production hits more often than it misses. {streams} streams so far, and the right people keep finding it.',
      'Solid work from {artist}: clean takes, and hooks that land. "{title}", {standing}, has earned its place. It fits any {genre} playlist you own.',
      '{artist} [plays|play] it smart on "{title}": a tight structure, and {genre} you\'ve heard before but rarely this well made. The fans answered with {streams} streams. Worth your time.',
      'Good work. The instincts of {artist} for {genre} shine on "{title}". A few rough patches are all that keep it out of the top tier.',
    ],
  ],
  [
    40,
    [
      '"{title}" is a mixed bag. {artist} [starts|start] three good {genre} ideas and [sticks|stick] with none of them. At {streams} streams, there\'s room to grow.',
      '{artist} [reaches|reach] for something on "{title}" and never quite [gets|get] there. It sounds unfinished in spots. It\'s not a write-off, but it\'s no highlight either.',
      'Passable {genre}. On "{title}", {artist} [finds|find] a groove and rarely [leaves|leave] it. {streams} streams in, it does its job, but you won\'t be humming it tomorrow.',
      'There\'s a decent idea inside "{title}", but this {genre} gets muddy on the way out. It needed more time. The next one from {artist} could be the one.',
    ],
  ],
  [
    0,
    [
      '"{title}" can\'t decide what it wants to be. The {genre} parts clash, and the voice is buried under them. We hope it\'s only a rough patch for {artist}.',
      'This one from {artist} didn\'t land. "{title}" has ideas, but they needed weeks in the studio, and {streams} streams won\'t change our minds.',
      'A stumble from {artist}. "{title}" began as a {genre} song and got lost in muddy production. We\'d love to hear it again in a rework.',
      'It\'s hard to recommend "{title}" at full price. You can tell which {genre} records {artist} grew up with, but none of them come through.',
    ],
  ],
];
