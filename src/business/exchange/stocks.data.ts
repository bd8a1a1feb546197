export interface Stock {
  /** The symbol. */
  id: string;
  name: string;
  sector: string;
  /** The first price in dollars. */
  base: number;
  /** How much the price moves by itself, and how much it follows the market. */
  vol: number;
  beta: number;
  crypto?: true;
}

export const STOCKS: readonly Stock[] = [
  { id: 'NXST', name: 'Nexus Streaming', sector: 'Streaming', base: 120, vol: 0.06, beta: 1.1 },
  { id: 'VYBE', name: 'Vybe Audio', sector: 'Hardware', base: 88, vol: 0.07, beta: 1 },
  { id: 'LMNX', name: 'Luminax Media', sector: 'Media', base: 210, vol: 0.05, beta: 0.9 },
  { id: 'TRBO', name: 'Turbine Energy', sector: 'Energy', base: 64, vol: 0.08, beta: 1.2 },
  { id: 'AURA', name: 'Aura Labs', sector: 'Tech', base: 305, vol: 0.09, beta: 1.4 },
  { id: 'GRNX', name: 'Greenrow Foods', sector: 'Consumer', base: 42, vol: 0.04, beta: 0.6 },
  { id: 'BITX', name: 'BitToken', sector: 'Crypto', base: 18_000, vol: 0.18, beta: 1.6, crypto: true },
  { id: 'ETHX', name: 'EtherToken', sector: 'Crypto', base: 1_200, vol: 0.16, beta: 1.5, crypto: true },
];
