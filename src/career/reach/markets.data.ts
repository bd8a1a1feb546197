/** West, south, east and north, in degrees. */
export type Stretch = readonly [west: number, south: number, east: number, north: number];

export interface ReachMarket {
  name: string;
  flag: string;
  /** Of all fans of a career. What is missing to 1 lives everywhere else. */
  share: number;
  /** Where the globe shows its fans. */
  longitude: number;
  latitude: number;
  /** Land that lights up with them, roughly. */
  land: readonly Stretch[];
}

/** The largest share first. */
export const MARKETS = [
  {
    name: 'United States',
    flag: '🇺🇸',
    share: 0.35,
    longitude: -97,
    latitude: 39,
    land: [
      [-126, 32, -66, 49],
      [-101, 25, -79, 32],
      [-169, 54, -141, 72],
    ],
  },
  {
    name: 'United Kingdom',
    flag: '🇬🇧',
    share: 0.15,
    longitude: -2,
    latitude: 54,
    land: [[-7, 50, 1, 59]],
  },
  {
    name: 'Brazil',
    flag: '🇧🇷',
    share: 0.12,
    longitude: -51,
    latitude: -11,
    land: [
      [-70, -10, -34, 1],
      [-60, -24, -38, -10],
      [-57, -33, -48, -24],
    ],
  },
  {
    name: 'Japan',
    flag: '🇯🇵',
    share: 0.08,
    longitude: 138,
    latitude: 37,
    land: [[130, 31, 147, 46]],
  },
  {
    name: 'Germany',
    flag: '🇩🇪',
    share: 0.07,
    longitude: 10.5,
    latitude: 51,
    land: [[8, 47, 15, 55]],
  },
  {
    name: 'France',
    flag: '🇫🇷',
    share: 0.05,
    longitude: 2.5,
    latitude: 47,
    land: [[-4, 43, 7, 50]],
  },
  {
    name: 'South Korea',
    flag: '🇰🇷',
    share: 0.05,
    longitude: 127.5,
    latitude: 36.5,
    land: [[125.5, 34, 130, 39]],
  },
  {
    name: 'Canada',
    flag: '🇨🇦',
    share: 0.04,
    longitude: -106,
    latitude: 56,
    land: [[-141, 49, -52, 73]],
  },
  {
    name: 'Australia',
    flag: '🇦🇺',
    share: 0.03,
    longitude: 134,
    latitude: -25,
    land: [[112, -40, 154, -10]],
  },
] as const satisfies readonly ReachMarket[];
