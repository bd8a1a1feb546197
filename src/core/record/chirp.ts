/** One post of the microblog, by the player or by anybody else. */
export interface ChirpPost {
  id: number | string;
  /** Joins posts of several apps that show the same picture. */
  mediaKey?: string;
  postImg?: string | null;
  pfp?: string | null;
  [field: string]: unknown;
}

export interface ChirpFields {
  /** The feed, newest first. */
  posts: ChirpPost[];
  following: string[];
  myCommunity: Record<string, unknown> | null;
  joinedCommunities: (string | number)[];
  chirpFollowers: number;
  chirpBanned: boolean;
  chirpPermaBanned: boolean;
  chirpAppealed: boolean;
  chirpDeactivated: boolean;
  chirpFirstWarning: boolean;
  chirpBanCount: number;
  chirpStrikes: number;
  chirpModerationWarnings: number;
  chirpAppealCount: number;
  chirpBanReason: string;
  chirpBanWeek: number;
  chirpAppealCooldownWeek: number;
  chirpBanDuration: number;
  chirpRepeatOffenseWords: string[];
  chirpBlue: boolean;
  chirpVerified: boolean;
  chirpSilver: boolean;
  chirpBlueWeek: number;
  chirpMonetized: boolean;
  chirpAdRevenue: number;
  chirpTotalEarned: number;
}

export const chirpDefaults = (): ChirpFields => ({
  posts: [],
  following: [],
  myCommunity: null,
  joinedCommunities: [],
  chirpFollowers: 0,
  chirpBanned: false,
  chirpPermaBanned: false,
  chirpAppealed: false,
  chirpDeactivated: false,
  chirpFirstWarning: false,
  chirpBanCount: 0,
  chirpStrikes: 0,
  chirpModerationWarnings: 0,
  chirpAppealCount: 0,
  chirpBanReason: '',
  chirpBanWeek: 0,
  chirpAppealCooldownWeek: 0,
  chirpBanDuration: 4,
  chirpRepeatOffenseWords: [],
  chirpBlue: false,
  chirpVerified: false,
  chirpSilver: false,
  chirpBlueWeek: 0,
  chirpMonetized: false,
  chirpAdRevenue: 0,
  chirpTotalEarned: 0,
});
