import { NATIVE_ARTISTS } from './native-artists.data';

export interface ChartCountry {
  name: string;
  /** An emoji. */
  flag: string;
  /** The country's share of the world market. */
  weight: number;
  /** The units for each award in this country. */
  certs: { gold: number; plat: number; diamond: number };
  /** Artists from this country, spelled as on the charts. */
  nativeArtists: readonly string[];
}

type Market = [name: string, weight: number, gold: number, plat: number, diamond: number];

const MARKETS: Record<keyof typeof NATIVE_ARTISTS, Market> = {
  US: ['United States', 0.35, 500_000, 1_000_000, 10_000_000],
  UK: ['United Kingdom', 0.12, 400_000, 600_000, 3_600_000],
  NG: ['Nigeria', 0.04, 50_000, 100_000, 500_000],
  ZA: ['South Africa', 0.03, 10_000, 20_000, 100_000],
  BR: ['Brazil', 0.1, 40_000, 80_000, 300_000],
  JP: ['Japan', 0.08, 100_000, 250_000, 1_000_000],
  KR: ['South Korea', 0.06, 250_000, 500_000, 2_500_000],
  DE: ['Germany', 0.07, 200_000, 400_000, 1_000_000],
  FR: ['France', 0.06, 100_000, 200_000, 500_000],
  CA: ['Canada', 0.05, 40_000, 80_000, 800_000],
  AU: ['Australia', 0.04, 35_000, 70_000, 500_000],
};

const SMALLER_MARKETS: Record<string, string> = {
  GH: 'Ghana',
  KE: 'Kenya',
  TZ: 'Tanzania',
  UG: 'Uganda',
  ZW: 'Zimbabwe',
  ZM: 'Zambia',
  CM: 'Cameroon',
  SN: 'Senegal',
  CI: 'Côte d’Ivoire',
  EG: 'Egypt',
  MA: 'Morocco',
  ET: 'Ethiopia',
  RW: 'Rwanda',
  AO: 'Angola',
  JM: 'Jamaica',
  TT: 'Trinidad and Tobago',
  MX: 'Mexico',
  AR: 'Argentina',
  CO: 'Colombia',
  CL: 'Chile',
  PE: 'Peru',
  DO: 'Dominican Republic',
  PR: 'Puerto Rico',
  ES: 'Spain',
  PT: 'Portugal',
  IT: 'Italy',
  NL: 'Netherlands',
  BE: 'Belgium',
  SE: 'Sweden',
  NO: 'Norway',
  DK: 'Denmark',
  FI: 'Finland',
  IE: 'Ireland',
  CH: 'Switzerland',
  AT: 'Austria',
  PL: 'Poland',
  GR: 'Greece',
  TR: 'Turkey',
  IN: 'India',
  PK: 'Pakistan',
  PH: 'Philippines',
  ID: 'Indonesia',
  MY: 'Malaysia',
  SG: 'Singapore',
  TH: 'Thailand',
  VN: 'Vietnam',
  CN: 'China',
  TW: 'Taiwan',
  NZ: 'New Zealand',
  AE: 'United Arab Emirates',
  SA: 'Saudi Arabia',
};

/** The flag emoji, which is made from the two letters of the standard country code. That is GB for the UK. */
export function cvtCountryFlag(code: string | null | undefined): string {
  const letters = (code ?? '').toUpperCase().replace(/^UK$/, 'GB');
  if (!/^[A-Z]{2}$/.test(letters)) return '🌐';
  return String.fromCodePoint(...[...letters].map((letter) => letter.charCodeAt(0) + 0x1f1a5));
}

/**
 * All countries by code. Keep the order: it decides between markets of equal size, and the last one gets rounding
 * differences.
 */
export const COUNTRY_DATA: Readonly<Record<string, ChartCountry>> = {
  ...Object.fromEntries(
    Object.entries(MARKETS).map(([code, [name, weight, gold, plat, diamond]]) => [
      code,
      {
        name,
        flag: cvtCountryFlag(code),
        weight,
        certs: { gold, plat, diamond },
        nativeArtists: NATIVE_ARTISTS[code as keyof typeof NATIVE_ARTISTS],
      },
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(SMALLER_MARKETS).map(([code, name]) => [
      code,
      {
        name,
        flag: cvtCountryFlag(code),
        weight: 0.025,
        certs: { gold: 50_000, plat: 100_000, diamond: 500_000 },
        nativeArtists: [],
      },
    ]),
  ),
};
