/** Further demands of a contract, and a special clause. */
export interface ContractDetails {
  /**
   * The number of singles. An opening offer carries it on as its own singles: basement has 3 here
   * and offers 3.
   */
  singles: number;
  /**
   * The number of EPs, counted apart from the singles and from the albums, which are not part of
   * this table.
   */
  eps: number;
  /**
   * The number of videos. They count towards what the artist owes, just like the releases.
   */
  videos: number;
  /**
   * Demands that are written out as text, not counted. The list is empty rather than missing if
   * there are none, so a reader can go through it without a check.
   */
  extras: readonly string[];
  /**
   * The heading of the special clause. It does not identify a clause: defiant, nashville and
   * basement share one heading with different notes.
   */
  clause: string;
  /**
   * The explanation below the heading. Its sums and percentages are part of the sentence, so
   * changing a figure here changes the wording and no number field of the contract.
   */
  clauseNote: string;
}

/**
 * Builds an entry from its position in the argument list. The three counts are all plain numbers,
 * so the compiler does not notice if two of them are swapped: 3, 1, 4 means 3 singles, 1 EP and 4
 * videos. The extras come last because they may be left out, and each entry without them gets its
 * own empty list. Keep the entries of the table below in the order of LABELS, since a test
 * compares the keys with the ids one by one.
 */
const contract = (
  singles: number,
  eps: number,
  videos: number,
  clause: string,
  clauseNote: string,
  extras: readonly string[] = [],
): ContractDetails => ({ singles, eps, videos, extras, clause, clauseNote });

/** By the id of the label. The number of albums is stored with the label. */
export const CONTRACT_DETAILS: Readonly<Record<string, ContractDetails>> = {
  universal_empire: contract(
    2,
    2,
    5,
    'Producer Advancement',
    "Label provides a $50,000 producer fund per album to be allocated at the artist's discretion.",
  ),
  sony_titan: contract(
    5,
    1,
    12,
    'Merch Rights Included',
    'Label assumes merchandise production and fulfillment. Artist receives 20% of gross merch revenue.',
  ),
  olympus: contract(
    2,
    4,
    7,
    '360 Deal Option',
    'Label retains the right to invoke a 360 deal after the first album cycle. Artist receives double advance if exercised.',
    ['1x Documentary'],
  ),
  defiant: contract(
    3,
    2,
    8,
    'Touring Split Included',
    'Label takes 15% of touring income and provides booking infrastructure in return.',
  ),
  pulse_major: contract(
    4,
    3,
    10,
    'Brand Partnership Clause',
    'Label negotiates brand deals on your behalf and retains 10% of resulting income.',
  ),
  interscope_alt: contract(
    2,
    5,
    6,
    'Publishing Included',
    'Publishing is co-administered by the label. Artist retains 60% of publishing income.',
  ),
  neon: contract(
    4,
    2,
    7,
    'Free Video Production',
    'Label funds a professional music video for every single released at no cost to the artist.',
  ),
  nashville: contract(
    3,
    2,
    6,
    'Touring Split Included',
    'Label receives 15% of touring revenue in exchange for booking support and venue partnerships.',
  ),
  rhythm: contract(
    3,
    2,
    6,
    'Global Urban Reach',
    '15% stream bonus applied across Latin America, Africa, and UK markets.',
  ),
  kpop_wave: contract(
    4,
    2,
    8,
    'International Feature Clause',
    'Label arranges a minimum of two international collaborations per album cycle.',
  ),
  latin_heat: contract(
    3,
    3,
    6,
    'Latin Radio Guarantee',
    'Direct pipeline to Latin Gramophone campaigns and guaranteed Spanish-language radio placement.',
  ),
  gospel_crown: contract(
    2,
    2,
    4,
    'Church Circuit Touring',
    'Label books a minimum of ten praise circuit dates per album cycle.',
  ),
  midnight_cult: contract(
    3,
    2,
    5,
    'Creative Control Retained',
    'Artist maintains full artistic direction. No A&R approval required.',
  ),
  apex_global: contract(
    2,
    2,
    5,
    'Marketing Cost Reduction',
    'Label covers 25% of all promotional campaign costs.',
  ),
  drillmatic: contract(
    4,
    1,
    6,
    'Street Buzz Clause',
    'Label activates a street team on every release. Buzz grows 30% faster.',
  ),
  soul_keeper: contract(
    2,
    2,
    4,
    'Critic Boost Provision',
    'VodUvozir review score boosted by 10 points on all releases under this label.',
  ),
  afro_empire: contract(
    3,
    2,
    5,
    'Afrobeats Distribution Deal',
    'Streams from Nigeria, Ghana, and South Africa boosted 40% via dedicated distribution pipeline.',
  ),
  predator_records: contract(
    5,
    1,
    10,
    'Exclusive Contract',
    'Artist is exclusively bound for the full term. Masters surrendered. No side projects permitted.',
  ),
  basement: contract(
    3,
    1,
    4,
    'Touring Split Included',
    'Label takes 15% of all touring revenue generated during the contract term.',
  ),
  local_wave: contract(
    2,
    1,
    3,
    'City Promo Package',
    'Label funds local radio and regional press for every release cycle.',
  ),
};
