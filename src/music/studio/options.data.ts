/** How often the vocals are recorded. Old drafts may contain ids that are missing in these tables. */
export const STUDIO_TAKES = [
  { id: 1, name: '1 Take', nrg: 10, qualMod: 0, desc: 'Quick & dirty.' },
  { id: 3, name: '3 Takes', nrg: 20, qualMod: 5, desc: 'Standard session.' },
  { id: 5, name: '5 Takes', nrg: 35, qualMod: 10, desc: 'Chasing perfection.' },
  { id: 10, name: '10 Takes', nrg: 60, qualMod: 20, desc: 'Exhaustive detail.' },
] as const;

/**
 * Touches can be combined, while a song has one number of takes. The session refers to them by
 * `id`. All four together cost $800 and 22 energy and have a `qualMod` of 10. Such points aren't
 * yet the gain in the song's quality: for 10 takes, with a `qualMod` of 20, the test of the
 * pickers expects a gain of about 7.
 */
export const STUDIO_TOUCHES = [
  { id: 'adlibs', name: 'Ad-libs', cost: 0, nrg: 5, qualMod: 2 },
  { id: 'bgv', name: 'Background Vocals', cost: 500, nrg: 10, qualMod: 4 },
  { id: 'vfx', name: 'Vocal Effects', cost: 200, nrg: 5, qualMod: 3 },
  { id: 'fade', name: 'Outro Fade', cost: 100, nrg: 2, qualMod: 1 },
] as const;

/**
 * One row of the mastering table. The fields are called `energy` and `quality` here, but `nrg` and
 * `qualMod` in the tables above.
 */
export interface MasteringStyle {
  /**
   * Identifies the style, so it must be unique. The session stores this name, and drafts keep it,
   * so after a renaming an older draft holds a name that no row has.
   */
  name: string;
  desc: string;
  cost: number;
  energy: number;
  quality: number;
  /** Extra quality for songs of these `genres`, or for all songs if there are none. */
  genreBonus: number;
  /**
   * `Bright Pop` has quality 4 and a bonus of 4, so it counts 8 for Pop and 4 for a genre that
   * isn't listed. `Spatial Audio` names no genres, so its 7 + 2 = 9 holds for any song.
   */
  genres?: readonly string[];
}

/**
 * Keeps the table short. Four numbers follow each other, and the compiler can't notice if two are
 * swapped: the order is cost, energy, quality, bonus. Without `genres` the field is undefined,
 * which makes the bonus general.
 */
const style = (
  name: string,
  desc: string,
  cost: number,
  energy: number,
  quality: number,
  genreBonus: number,
  genres?: readonly string[],
): MasteringStyle => ({ name, desc, cost, energy, quality, genreBonus, genres });

/**
 * The cards of the mixing step follow this order. The first row is the one named by
 * `DEFAULT_MASTER`, and it costs neither cash nor energy, so a new session isn't charged for
 * mastering. If its name changes, the constant must change with it.
 */
export const CVT_MASTERING_STYLES: readonly MasteringStyle[] = [
  style('Balanced Universal', 'Reliable across every genre', 0, 0, 1, 0),
  style('Streaming Loud', 'Punchy on modern platforms', 2_500, 1, 2, 2, [
    'Pop',
    'Hip-Hop',
    'Afrobeats',
    'R&B',
  ]),
  style('Warm Analog', 'Smooth saturation and depth', 4_500, 2, 3, 2, ['R&B', 'Rock', 'Jazz', 'Soul']),
  style('Clean Digital', 'Detailed and transparent', 3_500, 1, 3, 1),
  style('Radio Ready', 'Immediate vocal and hook', 6_000, 2, 4, 3, ['Pop', 'Country', 'R&B']),
  style('Club Punch', 'Hard low-end and impact', 6_500, 2, 4, 3, [
    'Electronic',
    'Hip-Hop',
    'Afrobeats',
    'Dance',
  ]),
  style('Cinematic Wide', 'Wide, dramatic soundstage', 8_000, 3, 5, 3, ['Classical', 'Rock', 'Alternative']),
  style('Bass Heavy', 'Extra weight for bass music', 5_000, 2, 3, 3, [
    'Hip-Hop',
    'Drill',
    'Electronic',
    'Reggae',
  ]),
  style('Vocal Forward', 'Clear lead vocal presence', 5_000, 2, 3, 3, ['Pop', 'R&B', 'Country', 'Gospel']),
  style('Lo-Fi Texture', 'Intentional grit and softness', 2_500, 1, 2, 4, ['Lo-Fi', 'Indie', 'Alternative']),
  style('Vintage Tape', 'Retro colour and compression', 5_500, 2, 4, 3, ['Rock', 'Soul', 'Jazz', 'Indie']),
  style('Vinyl Warmth', 'Rounded highs and warm mids', 5_000, 2, 3, 3, ['Soul', 'Jazz', 'R&B', 'Rock']),
  style('Spatial Audio', 'Immersive premium master', 12_000, 4, 7, 2),
  style('Dynamic Master', 'Natural peaks and movement', 4_500, 2, 4, 2, [
    'Jazz',
    'Classical',
    'Acoustic',
    'Rock',
  ]),
  style('Bright Pop', 'Glossy and energetic', 5_500, 2, 4, 4, ['Pop', 'K-Pop', 'Dance']),
  style('Dark Atmospheric', 'Deep and moody space', 5_500, 2, 4, 4, [
    'Alternative',
    'R&B',
    'Drill',
    'Electronic',
  ]),
  style('Acoustic Natural', 'Organic instruments preserved', 4_000, 2, 4, 4, [
    'Acoustic',
    'Country',
    'Folk',
    'Gospel',
  ]),
  style('Festival Master', 'Maximum outdoor impact', 9_000, 3, 6, 4, [
    'Electronic',
    'Dance',
    'Afrobeats',
    'Rock',
  ]),
  style('Experimental', 'Unusual stereo and texture', 4_000, 3, 3, 5, [
    'Alternative',
    'Experimental',
    'Electronic',
  ]),
  style('Audiophile', 'High-detail reference master', 10_000, 4, 8, 1),
];

/** The mastering of a new session. */
export const DEFAULT_MASTER = 'Balanced Universal';

/** In the order of the list. `group` is the title above the rows that follow. */
export const TRACK_LENGTHS = [
  { value: '1:00', label: '1 min', tag: 'Intro / Interlude', group: '' },
  { value: '2:00', label: '2 min', tag: 'Short Format', group: '' },
  { value: '3:00', label: '3 min', tag: 'Radio Friendly', group: 'Radio Friendly' },
  { value: '4:00', label: '4 min', tag: 'Standard Track', group: '' },
  { value: '5:00', label: '5 min', tag: 'Standard Track', group: '' },
  { value: '6:00', label: '6 min', tag: 'Extended', group: 'Extended' },
  { value: '7:00', label: '7 min', tag: 'Extended', group: 'Extended' },
  { value: '8:00', label: '8 min', tag: 'Artistic', group: 'Artistic' },
  { value: '9:00', label: '9 min', tag: 'Artistic', group: 'Artistic' },
  { value: '10:00', label: '10 min', tag: 'Experimental', group: '' },
] as const;

/** Only a label on the song. No rule depends on it. */
export const RELEASE_FORMATS = ['Single', 'Album Track', 'Mixtape Cut', 'Feature'] as const;
