/** Directors, with their price in dollars and the factor for views. Careers store the keys. */
export const VIDEO_DIRECTOR_TIERS = {
  DIY: { label: 'Self-directed', cost: 0, mult: 0.94 },
  Indie: { label: 'Independent director', cost: 2_500, mult: 1.08 },
  Pro: { label: 'Professional director', cost: 12_000, mult: 1.24 },
  Elite: { label: 'Award-winning director', cost: 50_000, mult: 1.48 },
  TamsinOkerran: { label: 'Tamsin Okerran · choreography & pop', cost: 9_000, mult: 1.13 },
  BrunoHalvarsen: { label: 'Bruno Halvarsen · cinematic narrative', cost: 14_000, mult: 1.18 },
  OdileFerrantine: { label: 'Odile Ferrantine · fashion editorial', cost: 18_000, mult: 1.21 },
  PilarQuistgard: { label: 'Pilar Quistgard · color & performance', cost: 7_500, mult: 1.11 },
  KwabenaArdell: { label: 'Kwabena Ardell · Afrobeats & movement', cost: 22_000, mult: 1.26 },
  MagnusThorley: { label: 'Magnus Thorley · dark storytelling', cost: 26_000, mult: 1.29 },
  YunaCastellane: { label: 'Yuna Castellane · futuristic visual effects', cost: 12_000, mult: 1.17 },
  DorianVexley: { label: 'Dorian Vexley · luxury blockbuster', cost: 32_000, mult: 1.34 },
  MarenLightwell: { label: 'Maren Lightwell · intimate documentary', cost: 16_000, mult: 1.2 },
  IloBrandvold: { label: 'Ilo Brandvold · one-take performance', cost: 10_500, mult: 1.15 },
  ZofiaMerrin: { label: 'Zofia Merrin · experimental art film', cost: 38_000, mult: 1.38 },
  DeshaneCorliss: { label: 'Deshane Corliss · hip-hop spectacle', cost: 28_000, mult: 1.31 },
  NoorVandelle: { label: 'Noor Vandelle · beauty & fashion', cost: 20_000, mult: 1.24 },
  RaffertyStroud: { label: 'Rafferty Stroud · stadium-scale pop', cost: 45_000, mult: 1.43 },
  AnoukTildenberg: { label: 'Anouk Tildenberg · natural light & romance', cost: 15_000, mult: 1.19 },
  JerichoMasudane: { label: 'Jericho Masudane · action narrative', cost: 30_000, mult: 1.33 },
  BexleyOduyami: { label: 'Bexley Oduyami · dance & street culture', cost: 24_000, mult: 1.28 },
  TheodoraLindqvar: { label: 'Theodora Lindqvar · awards prestige', cost: 50_000, mult: 1.48 },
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
