/** The constants of the weekly performance model. */
export const MODEL_CONFIG = {
  /** What buzz multiplies: 1 + log10(buzz + 1) times the slope, up to the cap. */
  BUZZ_MULT_K: 0.18,
  BUZZ_MULT_CAP: 2.5,
  /** Buzz that an event adds once. */
  BUZZ_INJECT: { mega_hit: 6000, hit: 1800, flop: -200, viral: 1200, comeback: 800 },

  /** New fans for each unit of the week's pull, and the streams that make one. */
  FAN_PULL_K: 1.35,
  FAN_STREAM_DIV: 3500,
  /** What an active artist gains at least while there is headroom. */
  FAN_MIN_GROWTH: 8,
  /** The share of social and listener reach that fans are lifted to once. */
  FAN_CATCHUP_RATIO: 0.22,
  LISTENER_MAX: 200_000_000,

  /** Followers for a million weekly streams, on apps the player used this week and on idle ones. */
  SOCIAL_CONVERSION: {
    chirp: { stream: 180, idle: 40 },
    instapic: { stream: 220, idle: 50 },
    cliptok: { stream: 400, idle: 80, viralChance: 0.07 },
  },
  /** Dollars for a stream. */
  PLATFORM_RATES: { soundify: 0.004, tunix: 0.003, soundwave: 0.006, tixdal: 0.002, pulse: 0.005 },

  /** How many countries carry a song's streams, and what the home country weighs more. */
  REACH_BASE_COUNTRIES: 2,
  REACH_PER_LEVEL: 1,
  REACH_HOME_BONUS: 0.3,
} as const;
