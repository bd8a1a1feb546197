/** The limits of each career level at medium difficulty. */
export interface LevelCeiling {
  fans: number;
  /** Weekly streams of one song. */
  streamPerSong: number;
  /** Extra income for each stream, as a share of 1. */
  perStreamBonus: number;
}

/** By `careerLevel`. */
export const LEVEL_CEILINGS: readonly LevelCeiling[] = [
  { fans: 12_000, streamPerSong: 120_000, perStreamBonus: 0 },
  { fans: 25_000, streamPerSong: 400_000, perStreamBonus: 0 },
  { fans: 150_000, streamPerSong: 1_000_000, perStreamBonus: 0.05 },
  { fans: 200_000, streamPerSong: 2_500_000, perStreamBonus: 0.05 },
  { fans: 800_000, streamPerSong: 6_000_000, perStreamBonus: 0.1 },
  { fans: 2_000_000, streamPerSong: 12_000_000, perStreamBonus: 0.1 },
  { fans: 6_000_000, streamPerSong: 25_000_000, perStreamBonus: 0.15 },
  { fans: 15_000_000, streamPerSong: 45_000_000, perStreamBonus: 0.15 },
  { fans: 35_000_000, streamPerSong: 70_000_000, perStreamBonus: 0.2 },
  { fans: 80_000_000, streamPerSong: 110_000_000, perStreamBonus: 0.2 },
  { fans: 160_000_000, streamPerSong: 150_000_000, perStreamBonus: 0.25 },
  { fans: 300_000_000, streamPerSong: 200_000_000, perStreamBonus: 0.25 },
  { fans: 550_000_000, streamPerSong: 280_000_000, perStreamBonus: 0.3 },
  { fans: 900_000_000, streamPerSong: 380_000_000, perStreamBonus: 0.3 },
  { fans: 1_500_000_000, streamPerSong: 500_000_000, perStreamBonus: 0.35 },
];

export interface CeilingScale {
  fanMult: number;
  streamMult: number;
  /** By how much a very successful week may go beyond the limit, as a factor. */
  overshoot: number;
}

export const CEILING_DIFFICULTY = {
  easy: { fanMult: 2, streamMult: 2, overshoot: 1.5 },
  medium: { fanMult: 1, streamMult: 1, overshoot: 1.2 },
  hard: { fanMult: 0.45, streamMult: 0.45, overshoot: 1 },
  extreme: { fanMult: 0.22, streamMult: 0.25, overshoot: 1 },
} as const satisfies Record<string, CeilingScale>;
