import type { RegionId } from '../../core/record/career-evolution';

interface Region {
  id: RegionId;
  name: string;
  colour: string;
  /** The region's share of all new fans. */
  weight: number;
  /** Home countries that belong to this region. All others count as North America. */
  homes: readonly string[];
}

/** The last region gets the rounding difference. */
export const CE_REGIONS: readonly Region[] = [
  { id: 'northAmerica', name: 'North America', colour: '#60a5fa', weight: 0.25, homes: [] },
  {
    id: 'latinAmerica',
    name: 'Latin America',
    colour: '#fb7185',
    weight: 0.14,
    homes: ['BR', 'MX', 'AR', 'CO', 'CL', 'PE', 'VE', 'DO', 'PR'],
  },
  {
    id: 'europe',
    name: 'Europe',
    colour: '#a78bfa',
    weight: 0.2,
    homes: ['GB', 'FR', 'DE', 'ES', 'IT', 'NL', 'SE', 'NO', 'IE', 'PT', 'PL'],
  },
  {
    id: 'africa',
    name: 'Africa',
    colour: '#fbbf24',
    weight: 0.16,
    homes: ['NG', 'GH', 'ZA', 'KE', 'TZ', 'UG', 'ET', 'EG', 'MA', 'DZ'],
  },
  {
    id: 'asia',
    name: 'Asia',
    colour: '#34d399',
    weight: 0.2,
    homes: ['JP', 'KR', 'CN', 'IN', 'ID', 'PH', 'TH', 'MY', 'SG', 'VN'],
  },
  { id: 'oceania', name: 'Oceania', colour: '#22d3ee', weight: 0.05, homes: ['AU', 'NZ'] },
];

interface CountryMarket {
  /** Uses `GB`, where careers use `UK`. */
  code: string;
  name: string;
  /** Artists from Mexico have Latin America as their home region, but Mexican fans are counted in this one. */
  region: RegionId;
  /** The share of the region's fans. */
  share: number;
}

export const CE_COUNTRIES: readonly CountryMarket[] = [
  { code: 'US', name: 'United States', region: 'northAmerica', share: 0.56 },
  { code: 'CA', name: 'Canada', region: 'northAmerica', share: 0.19 },
  { code: 'MX', name: 'Mexico', region: 'northAmerica', share: 0.25 },
  { code: 'BR', name: 'Brazil', region: 'latinAmerica', share: 0.45 },
  { code: 'AR', name: 'Argentina', region: 'latinAmerica', share: 0.25 },
  { code: 'CO', name: 'Colombia', region: 'latinAmerica', share: 0.3 },
  { code: 'GB', name: 'United Kingdom', region: 'europe', share: 0.34 },
  { code: 'FR', name: 'France', region: 'europe', share: 0.33 },
  { code: 'DE', name: 'Germany', region: 'europe', share: 0.33 },
  { code: 'NG', name: 'Nigeria', region: 'africa', share: 0.4 },
  { code: 'ZA', name: 'South Africa', region: 'africa', share: 0.3 },
  { code: 'GH', name: 'Ghana', region: 'africa', share: 0.3 },
  { code: 'JP', name: 'Japan', region: 'asia', share: 0.35 },
  { code: 'KR', name: 'South Korea', region: 'asia', share: 0.3 },
  { code: 'IN', name: 'India', region: 'asia', share: 0.35 },
  { code: 'AU', name: 'Australia', region: 'oceania', share: 0.7 },
  { code: 'NZ', name: 'New Zealand', region: 'oceania', share: 0.3 },
];
