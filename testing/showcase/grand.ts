import type { Career } from '../../src/core/record/career';

/** Makes all names longer. The original name stays in front, so that it can be found. */
const LONGER: [name: string, rest: string][] = [
  ['Nova Reyes', '-Vandenbroucke & The Quarter to Midnight Orchestra'],
  ['Ida Marlow', '-Featherstonehaugh of Kensington'],
  ['Glass Tide', ' Over the Sleeping Harbour of My Twenties (Extended Midnight Version)'],
  ['Late Motel', ', Room Four Hundred and Seventeen, Overlooking the Motorway'],
  ['Paper Cuts', 'andcardboardcastlesandeverythinginbetween'],
  ['Salt & Neon', ' Signs Above Every Door We Never Dared to Open Together'],
  ['Undertow', ' (Demo, Recorded in the Bathroom at Four in the Morning)'],
  ['Everything the Water Kept', ' and the Few Things That It Brought Back in Spring'],
  ['Night Swimming, Alone', ' With Everybody I Have Ever Known: The Complete Sessions'],
  ['Tin Roof in the Rain', ' at the End of a Year That Nobody Will Want Back'],
];
const FIGURES =
  /^(cash|netWorth|buzz|fans|listeners|amount|revenue|salary|earnings|totalEarned|views|likes|reposts|comments|totalViews|reach|plays|mentions|fansGained|fansDiff|chirpFollowers|instapicFollowers|cliptokFollowers|ytSubscribers|subs|.*[sS]treams)$/;
const TIMES = 4_321;

/** The level that belongs to this many fans. Otherwise a card would celebrate it on every screen. */
const LEVEL = 10;

/** The same career with long names and large figures, the most that a screen has to hold. */
export const grandCareer = (career: Career): Career => ({ ...(grand(career) as Career), careerLevel: LEVEL });

function grand(value: unknown, field = ''): unknown {
  if (typeof value === 'number') return FIGURES.test(field) ? value * TIMES : value;
  if (typeof value === 'string')
    return LONGER.reduce((text, [name, rest]) => text.replaceAll(name, name + rest), value);
  if (Array.isArray(value)) return value.map((entry) => grand(entry, field));
  if (value === null || typeof value !== 'object' || value instanceof Date) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inside]) => [name, grand(inside, name)]));
}
