/** The constants of the weekly performance model. */
export const MODEL_CONFIG = {
  /** Buzz multiplies streams by 1 + log10(buzz + 1) × this slope, up to the cap. */
  BUZZ_MULT_K: 0.18,
  BUZZ_MULT_CAP: 2.5,
  /** Buzz that an event adds once. */
  BUZZ_INJECT: { mega_hit: 6000, hit: 1800, flop: -200, viral: 1200, comeback: 800 },

  /** New fans for each unit of what attracts people in a week, and how many streams make up such a unit. */
  FAN_PULL_K: 1.35,
  FAN_STREAM_DIV: 3500,
  /** The least that an active artist gains in a week, as long as the level has room for more fans. */
  FAN_MIN_GROWTH: 8,
  /** Used once in older careers: the number of fans is raised to this share of followers and listeners. */
  FAN_CATCHUP_RATIO: 0.22,
  LISTENER_MAX: 200_000_000,

  /** New followers for each million weekly streams, on apps that the player used this week, and on the others. */
  SOCIAL_CONVERSION: {
    chirp: { stream: 180, idle: 40 },
    instapic: { stream: 220, idle: 50 },
    cliptok: { stream: 400, idle: 80, viralChance: 0.07 },
  },
  /** Dollars for a stream. */
  PLATFORM_RATES: { soundify: 0.004, tunix: 0.003, soundwave: 0.006, tixdal: 0.002, pulse: 0.005 },

  /** The number of countries in which a song is streamed, and the extra weight of the home country. */
  REACH_BASE_COUNTRIES: 2,
  REACH_PER_LEVEL: 1,
  REACH_HOME_BONUS: 0.3,
} as const;
