/** Directors, with their price in dollars and the factor for views. Careers store the keys. */
export const VIDEO_DIRECTOR_TIERS = {
  DIY: { label: 'Self-directed', cost: 0, mult: 0.94 },
  Indie: { label: 'Independent director', cost: 2_500, mult: 1.08 },
  Pro: { label: 'Professional director', cost: 12_000, mult: 1.24 },
  Elite: { label: 'Award-winning director', cost: 50_000, mult: 1.48 },
} as const satisfies Record<string, { label: string; cost: number; mult: number }>;

/** Concepts, with the factor for views. */
export const CONCEPTS = {
  Performance: 1.06,
  Narrative: 1.14,
  Choreography: 1.1,
  'One Take': 1.03,
  'Visual Effects': 1.2,
  Documentary: 1.04,
} as const;

/** Locations, with the factor for views. */
export const LOCATIONS = {
  Studio: 1,
  Soundstage: 1.08,
  Street: 1.03,
  Rooftop: 1.05,
  Arena: 1.16,
  Destination: 1.2,
} as const;

/** In seconds. */
export const RUNTIMES = [15, 30, 45, 60, 90, 120, 180, 222, 240, 300, 480, 600] as const;
