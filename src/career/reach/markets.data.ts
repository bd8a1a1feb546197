export interface ReachMarket {
  name: string;
  flag: string;
  /** The share of all fans. The rest lives in other countries. */
  share: number;
  /** The position on the globe. */
  longitude: number;
  latitude: number;
}

/** The largest share first. */
export const MARKETS = [
  {
    name: 'United States',
    flag: '🇺🇸',
    share: 0.35,
    longitude: -97,
    latitude: 39,
  },
  {
    name: 'United Kingdom',
    flag: '🇬🇧',
    share: 0.15,
    longitude: -2,
    latitude: 54,
  },
  {
    name: 'Brazil',
    flag: '🇧🇷',
    share: 0.12,
    longitude: -51,
    latitude: -11,
  },
  {
    name: 'Japan',
    flag: '🇯🇵',
    share: 0.08,
    longitude: 138,
    latitude: 37,
  },
  {
    name: 'Germany',
    flag: '🇩🇪',
    share: 0.07,
    longitude: 10.5,
    latitude: 51,
  },
  {
    name: 'France',
    flag: '🇫🇷',
    share: 0.05,
    longitude: 2.5,
    latitude: 47,
  },
  {
    name: 'South Korea',
    flag: '🇰🇷',
    share: 0.05,
    longitude: 127.5,
    latitude: 36.5,
  },
  {
    name: 'Canada',
    flag: '🇨🇦',
    share: 0.04,
    longitude: -106,
    latitude: 56,
  },
  {
    name: 'Australia',
    flag: '🇦🇺',
    share: 0.03,
    longitude: 134,
    latitude: -25,
  },
] as const satisfies readonly ReachMarket[];
