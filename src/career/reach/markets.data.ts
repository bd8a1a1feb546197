export interface ReachMarket {
  name: string;
  flag: string;
  /** The share of all fans who live there. The rest live in other countries. */
  share: number;
}

/** The same for every career, the largest first. */
export const MARKETS: readonly ReachMarket[] = [
  { name: 'United States', flag: '🇺🇸', share: 0.35 },
  { name: 'United Kingdom', flag: '🇬🇧', share: 0.15 },
  { name: 'Brazil', flag: '🇧🇷', share: 0.12 },
  { name: 'Japan', flag: '🇯🇵', share: 0.08 },
  { name: 'Germany', flag: '🇩🇪', share: 0.07 },
  { name: 'France', flag: '🇫🇷', share: 0.05 },
  { name: 'South Korea', flag: '🇰🇷', share: 0.05 },
  { name: 'Canada', flag: '🇨🇦', share: 0.04 },
  { name: 'Australia', flag: '🇦🇺', share: 0.03 },
];
