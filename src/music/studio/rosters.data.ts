/** A person or thing that can be hired for a session. */
export interface RosterRow {
  /**
   * Identifies the row within its list and must be unique there. addCredit refuses a second credit
   * with the same id, removeCredit finds the credit by it, and CreditPicker uses it to mark rows
   * as chosen. Two ids carry meaning elsewhere: 'none' among the composers and 'diy' among the
   * mixers are compared literally in receiptOf and songOf, so they can't be changed here alone.
   */
  id: string;
  /**
   * Shown to the player and compared by the az and za orders. For rows built by people or
   * newcomers the id comes from it too, so correcting a spelling there also changes the id, and a
   * credit already stored under the old id no longer matches the row.
   */
  name: string;
  /** In dollars. */
  cost: number;
  /** The quality points that it adds. */
  quality: number;
  /** A genre, a style or a short description. */
  known: string;
  /**
   * A label that plays no part in sorting, which goes by quality or name. CreditPicker shows it
   * for beats. Composers and mixers have none. It isn't a strict price scale either: among the
   * writers, newcomers marked 'Superstar' cost 43,000 to 55,000, while Delphine Moreau-Hart, a
   * 'Legend', costs 40,000.
   */
  tier?: string;
}

/**
 * The short form in which the lists below are written. Cost and quality are both numbers, so the
 * compiler doesn't notice if they are swapped. For the id, people lowers the case and turns each
 * run of other characters than a–z and 0–9 into one underscore: 'Kit Marlowe-Jones' becomes
 * 'kit_marlowe_jones', and the newcomer 'Hazel & The Machine' becomes 'v2_hazel_the_machine'. An
 * accented letter would become an underscore as well.
 */
type Row = readonly [name: string, cost: number, quality: number, known: string];

/** Ids are made from the names, so a name can only appear once in each list. */
const people = (rows: readonly Row[], tier?: string): RosterRow[] =>
  rows.map(([name, cost, quality, known]) => ({
    id: name.toLowerCase().replace(/[^a-z0-9]+/g, '_'),
    name,
    cost,
    quality,
    known,
    tier,
  }));

/** People who came to the studio later. Their ids are marked. */
const newcomers = (rows: readonly Row[], tier?: string): RosterRow[] =>
  people(rows, tier).map((row) => ({ ...row, id: `v2_${row.id}` }));

/**
 * Grouped by tier, with the newcomers after the older groups, so prices don't rise steadily: The
 * Ghost of Room 9 at 80,000 is followed by Odette Fairchild at 43,000. The position still matters
 * for ties. A stable sort by quality keeps The Ghost of Room 9 ahead of Aurelia Whitlock, both at
 * 45, whichever way it runs. 'Self' is written out by hand because its id isn't made from its
 * name.
 */
export const REAL_WRITERS: readonly RosterRow[] = [
  { id: 'Self', name: 'Write it Myself', cost: 0, quality: 0, known: 'Any', tier: 'Free' },
  ...people([['Posy Lark', 3_000, 8, 'Indie/Pop']], 'Bedroom'),
  ...people(
    [
      ['Dez Okonta', 5_000, 12, 'Drill'],
      ['Kit Marlowe-Jones', 6_000, 13, 'Trap'],
      ['Roxie Vance', 7_000, 14, 'Hip-Hop'],
      ['Teo Barrios', 8_000, 15, 'Latin Pop'],
    ],
    'Street',
  ),
  ...people(
    [
      ['June Halloway', 9_000, 18, 'Alt/Pop'],
      ['Sade Obiora', 10_000, 20, 'Afropop'],
      ['Milo Trent', 11_000, 19, 'Indie/Pop'],
      ['Amara Delacroix', 12_000, 22, 'Neo-Soul'],
      ['Finn Castellan', 14_000, 23, 'Pop'],
      ['Yuna Seo-Park', 15_000, 25, 'Pop/R&B'],
    ],
    'Rising',
  ),
  ...people(
    [
      ['Wren Ashdown', 16_000, 24, 'Pop'],
      ['Marcus Bellamy-Cole', 18_000, 26, 'R&B'],
      ['Ines Cordeiro', 20_000, 28, 'Pop/Funk'],
    ],
    'Global Star',
  ),
  ...people(
    [
      ['Tobias Sandgren', 25_000, 30, 'Pop'],
      ['Chantal Rivers', 30_000, 32, 'R&B/Pop'],
    ],
    'Superstar',
  ),
  ...people([['Delphine Moreau-Hart', 40_000, 35, 'Pop']], 'Legend'),
  ...people([['The Ghost of Room 9', 80_000, 45, 'Any']], 'Iconic'),
  ...newcomers(
    [
      ['Odette Fairchild', 43_000, 34, 'Ballad'],
      ['Kwabena Asare', 47_000, 34, 'Afropop'],
      ['Lior Ben-Ami', 48_000, 35, 'Alt/Pop'],
      ['Paloma Quiroz', 48_000, 35, 'Latin Pop'],
      ['Sterling Knox', 50_000, 36, 'Art Rap'],
      ['Hana Mizuhara', 51_000, 36, 'Global Pop'],
      ['Beau Tillman', 52_000, 36, 'Country'],
      ['Cleo Van Arden', 53_000, 36, 'Dark R&B'],
      ['Ruben Halvorsen', 55_000, 37, 'Pop'],
    ],
    'Superstar',
  ),
  ...newcomers(
    [
      ['Josephine Wilder', 58_000, 38, 'Soul'],
      ['Dante Moreira', 60_000, 38, 'Melodic Trap'],
      ['Signe Aalto', 61_000, 38, 'Pop'],
      ['Theodore Banks-Reid', 67_000, 39, 'R&B'],
      ['Noor Rahmani', 69_000, 39, 'Global Pop'],
      ['Gideon Frost', 73_000, 40, 'Rock'],
      ['Marisol Dwyer', 78_000, 42, 'Pop / Country'],
      ['Cassius Greene', 80_000, 43, 'Hip-Hop'],
    ],
    'Legend',
  ),
  ...newcomers(
    [
      ['Evangeline Stroud', 82_000, 44, 'Ballad'],
      ['Ignatius Bloom', 85_000, 43, 'Art Rap'],
      ['Aurelia Whitlock', 90_000, 45, 'Any'],
    ],
    'Iconic',
  ),
];

/**
 * Like people, but replaces each id made from a name with the one at the same place in ids:
 * 'Corner Shop Keys', second in its group, gets 'b1b'. These producers can therefore be renamed
 * without changing their ids. Both lists must have the same length and order. If an id is missing,
 * the row gets undefined, and the exclamation mark keeps the compiler from reporting it. Inserting
 * a row in the middle shifts the ids of those after it unless an id is inserted too.
 */
const producers = (ids: readonly string[], rows: readonly Row[], tier: string): RosterRow[] =>
  people(rows, tier).map((row, place) => ({ ...row, id: ids[place]! }));

/**
 * The free entry 'b0' brings 5 points, unlike the free writer, composer and mixer, who bring 0.
 * Quality reaches 60 here, more than in the lists of writers, composers and mixers. Team points
 * are weighted at 0.35 in qualityParts, so 60 points come to 21 in the sum and 5 points to 1.75.
 * Newcomers can outdo older entries of the same tier: the older 'Elite' group ends at 40, the
 * newer one at 43. The first beat chosen for a session becomes the song's main producer in songOf.
 */
export const BEATS_LIST: readonly RosterRow[] = [
  { id: 'b0', name: 'Self-Produced (Free)', cost: 0, quality: 5, known: 'Any', tier: 'Bedroom' },
  { id: 'b01', name: 'SoundWave Pack #1', cost: 500, quality: 8, known: 'Trap', tier: 'Bedroom' },
  ...producers(
    ['b1', 'b1b', 'b1c'],
    [
      ['Lil Ohm', 6_000, 11, 'Trap'],
      ['Corner Shop Keys', 8_000, 12, 'Hip-Hop'],
      ['Tariq 808s', 10_000, 14, 'Drill'],
    ],
    'Street',
  ),
  ...producers(
    ['b2', 'b2b', 'b2c', 'b2d', 'b2e'],
    [
      ['Velour', 35_000, 22, 'R&B/Pop'],
      ['Mango District', 38_000, 24, 'Afrobeats'],
      ['Paper Lantern', 40_000, 23, 'Indie Pop'],
      ['Low Tide Louie', 45_000, 25, 'West Coast'],
      ['Saint Static', 50_000, 28, 'Trap/R&B'],
    ],
    'Rising',
  ),
  ...producers(
    ['b3', 'b3b', 'b3c', 'b3d', 'b3e', 'b3f', 'b3g'],
    [
      ['Northbound Nadia', 95_000, 34, 'Afropop'],
      ['Kilo Watts', 100_000, 35, 'Hip-Hop'],
      ['The Glass Orchard', 110_000, 36, 'Alt Pop'],
      ['Emeka Gold', 120_000, 38, 'Afrobeats'],
      ['Miss Metronome', 130_000, 39, 'Pop/Funk'],
      ['Rook & Bishop', 140_000, 37, 'R&B/Rap'],
      ['Solenne', 150_000, 40, 'EDM/Pop'],
    ],
    'Elite',
  ),
  ...producers(
    ['b4', 'b4b', 'b4c', 'b4d'],
    [
      ['Augustin Vale', 280_000, 48, 'Pop'],
      ['Big Cathedral', 350_000, 52, 'Rock/Hip-Hop'],
      ['Ottoline Grey', 400_000, 55, 'Soul/Pop'],
      ['The Architect of Sunday', 500_000, 60, 'Any'],
    ],
    'Legendary',
  ),
  ...newcomers(
    [
      ['Copperline', 68_000, 31, 'Pop'],
      ['Juno Baptiste', 71_000, 32, 'Dancehall'],
      ['Night Bus Theo', 72_000, 32, 'Drill'],
      ['Hazel & The Machine', 76_000, 33, 'Alt Pop'],
      ['Ravi Monsoon', 82_000, 34, 'Global Pop'],
      ['Cinder Block', 85_000, 34, 'Melodic Trap'],
    ],
    'Rising',
  ),
  ...newcomers(
    [
      ['Polly Resonance', 90_000, 35, 'Indie Pop'],
      ['Dr. Dovetail', 98_000, 35, 'R&B/Pop'],
      ['Ibex', 112_000, 37, 'Trap / Electronic'],
      ['Marble Avenue', 132_000, 39, 'Pop/Funk'],
      ['Zuri Blackwood', 145_000, 40, 'Afropop'],
      ['Halogen Twins', 150_000, 41, 'EDM/Pop'],
      ['Professor Velvet', 175_000, 42, 'Dark R&B'],
      ['Cormac Flint', 180_000, 43, 'Rock/Hip-Hop'],
    ],
    'Elite',
  ),
  ...newcomers(
    [
      ['Seraphina Knoll', 195_000, 44, 'Pop'],
      ['Old Thunder', 205_000, 45, 'West Coast'],
      ['Maison Ultra', 210_000, 46, 'EDM/Pop'],
      ['Bartholomew Quick', 220_000, 46, 'Hip-Hop'],
      ['Isla Verdant', 230_000, 47, 'Soul/Pop'],
      ['Grand Meridian', 240_000, 47, 'Pop'],
    ],
    'Legendary',
  ),
];

/**
 * 'none' costs no money, but receiptOf looks for its id and charges 10 energy for composing alone.
 * That check asks whether 'none' is among the composers, so the energy is charged even when others
 * are hired beside it. songOf leaves the entry out of the composer credits. In this list known
 * holds a short description instead of a genre, and no group passes a tier.
 */
export const COMPOSERS: readonly RosterRow[] = [
  { id: 'none', name: 'Write Yourself', cost: 0, quality: 0, known: 'Uses your own energy.' },
  ...people([
    ['Penny Arkwright', 5_000, 8, 'Catchy pop chords & melodies.'],
    ['Sebastian Holt', 25_000, 18, 'Cinematic & modern arrangements.'],
    ['Maestra Ilaria Conti', 80_000, 30, 'Legendary orchestral epicness.'],
  ]),
  ...newcomers([
    ['Dmitri Valance', 85_000, 33, 'Dark strings and slow tension'],
    ['Eloise Hartigan', 88_000, 33, 'Piano ballads that stay with you'],
    ['Kofi Mensah-Bright', 90_000, 34, 'Highlife guitars and horns'],
    ['Astrid Nyberg', 95_000, 34, 'Polished global pop'],
    ['Rafael Ortolano', 98_000, 35, 'Latin brass and percussion'],
    ['Min-jun Yoo', 100_000, 35, 'Key changes with a smile'],
    ['Harriet Swann', 105_000, 36, 'Choirs, large and small'],
    ['Leopold Crane', 108_000, 37, 'Jazz and soul arrangement'],
    ['Soraya Amini', 110_000, 37, 'Modal lines over modern drums'],
    ['Barnaby Oakes', 112_000, 37, 'Folk instruments, close up'],
    ['Colette Dubois-Ray', 115_000, 38, 'Disco strings and basslines'],
    ['Viktor Sandoz', 118_000, 38, 'Synth cathedrals'],
    ['Ngozi Adeyemi-Clarke', 120_000, 38, 'Gospel harmony, stacked high'],
    ['Emil Brandvold', 125_000, 39, 'Hooks built like clockwork'],
    ['Tamsin Wolfe', 135_000, 40, 'Film scores in three minutes'],
    ['Giacomo Ferrante', 140_000, 41, 'Opera meets the dance floor'],
    ['Sylvie Karlsen', 145_000, 42, 'Minimal, then suddenly not'],
    ['Ambrose Teller', 155_000, 43, 'Iconic orchestral themes'],
    ['Yevgenia Marsh', 165_000, 44, 'Symphonic pop without a dull bar'],
    ['Sir Cornelius Dray', 170_000, 45, 'The last word in arrangement'],
  ]),
];

/**
 * The first five ids are written by hand, so those names can change freely; the newcomers' ids
 * follow their names. songOf leaves 'diy' out of the mixer credits. Unlike composing alone, mixing
 * alone adds no energy line to the receipt, and as it costs 0 it gets no cash line either. A
 * higher price doesn't guarantee more quality: 'legend' brings 35 points for 50,000, Dorian Pike
 * 34 for 60,000.
 */
export const MIX_ENGINEERS: readonly RosterRow[] = [
  { id: 'diy', name: 'Do It Yourself', cost: 0, quality: 0, known: 'Relies purely on your Prod skill.' },
  { id: 'amateur', name: 'Amateur Mixer', cost: 500, quality: 5, known: 'Decent local ear.' },
  { id: 'pro', name: 'Professional', cost: 3_500, quality: 12, known: 'Industry standard.' },
  { id: 'top', name: 'Top Engineer', cost: 15_000, quality: 22, known: 'Gramophone-winning sound.' },
  { id: 'legend', name: 'Legendary Ear', cost: 50_000, quality: 35, known: 'Guarantees sonic perfection.' },
  ...newcomers([
    ['Dorian Pike', 60_000, 34, 'Classic rap punch'],
    ['Ottilie Marsh', 62_000, 34, 'Vocals you can touch'],
    ['Hugo Vandermeer', 65_000, 35, 'Wide and effortless'],
    ['Keiko Tanabe', 68_000, 36, 'Every detail in its place'],
    ['Rufus Delaney', 70_000, 37, 'Drums with a room around them'],
    ['Imani Frost-Walker', 71_000, 37, 'Warm lows, silk highs'],
    ['Casper Holm', 72_000, 38, 'Loud, and never tiring'],
    ['Lucinda Reyes', 74_000, 38, 'Latin pop that jumps out'],
    ['Nils Aberg', 75_000, 39, 'Radio-ready from the first second'],
    ['Tunde Bakare', 76_000, 39, 'Afrobeats with air'],
    ['Vesper Lane', 78_000, 40, 'Dark, deep and clear'],
    ['Alistair Quill', 79_000, 40, 'Guitars that breathe'],
    ['Joon Hwang', 80_000, 41, 'Perfect pop gloss'],
    ['Beatrix Stone', 82_000, 41, 'Low end you can feel'],
    ['Matteo Ricci-Bell', 84_000, 42, 'Analog to the bone'],
    ['Freya Lund', 85_000, 42, 'Space as an instrument'],
    ['Clementine Ward', 88_000, 42, 'Ballads that hold the room'],
    ['Xavier Thorne', 90_000, 43, 'Stadium size'],
    ['Magnus Ellery', 92_000, 43, 'Not a thing left to fix'],
    ['Philippa Gold', 95_000, 44, 'The ear behind the classics'],
  ]),
];

/** Studios and producers of the short list "Featured Producers". */
export const PRODUCER_LIST: readonly RosterRow[] = [
  { id: 'bedroom', name: 'Bedroom Setup', cost: 0, quality: 0, known: '', tier: 'Bedroom' },
  { id: 'local', name: 'Local Studio', cost: 1_000, quality: 5, known: '', tier: 'Street' },
  { id: 'home', name: 'Home Studio Pro', cost: 5_000, quality: 10, known: '', tier: 'Street' },
  ...people(
    [
      ['Marlo Fennick', 40_000, 20, ''],
      ['Juno Castellane', 45_000, 22, ''],
      ['Bix Harrow', 50_000, 25, ''],
      ['Sunniva Dahl', 55_000, 26, ''],
    ],
    'Rising',
  ),
  ...people(
    [
      ['Octave Renner', 100_000, 32, ''],
      ['Priya Sandoval', 110_000, 34, ''],
      ['Tobias Quill', 120_000, 35, ''],
      ['Amara Vexley', 130_000, 36, ''],
      ['Leopold Strand', 150_000, 38, ''],
    ],
    'Elite',
  ),
  ...people(
    [
      ['Magnus Thornbury', 350_000, 50, ''],
      ['Celestine Okoro', 400_000, 55, ''],
      ['The Architect of Sound', 500_000, 60, ''],
    ],
    'Legendary',
  ),
];
