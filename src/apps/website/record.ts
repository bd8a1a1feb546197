import { keepInCareer } from '../../core/keep-in-career';

/** The artist's own website. */
export interface ArtistWebsite {
  /** `enabled` and `coverArt` are only kept for careers that have them. */
  enabled: boolean;
  theme: string;
  /** "#a855f7" */
  accentColor: string;
  headerStyle: string;
  font: string;
  coverArt: string;
  bio: string;
  sections: SiteSections;
  /** Empty for the address that is made of the artist's name. */
  customDomain: string;
  visitors: number;
  totalVisits: number;
  launched: boolean;
  launchWeek: number;
  /** The last week in which visitors were counted, and how many came. Missing until the first count. */
  countedWeek?: number;
  newVisitors?: number;
  /** Pinned to the top of the site, the oldest first. */
  announcements: string[];
}

/** What the site shows. The website that came with older careers knew other sections, which nothing shows any more. */
export interface SiteSections {
  music: boolean;
  merch: boolean;
  albums?: boolean;
  videos?: boolean;
  skills?: boolean;
  label?: boolean;
  tour?: boolean;
  gallery?: boolean;
  contact?: boolean;
  pressKit?: boolean;
}

interface WebsiteFields {
  artistWebsite: ArtistWebsite;
}

declare module '../../core/record/career' {
  interface Career extends WebsiteFields {}
}

keepInCareer<WebsiteFields>({ 'artistWebsite.announcements': { holds: 'texts' } }, () => ({
  artistWebsite: {
    enabled: false,
    theme: 'dark-neon',
    accentColor: '#a855f7',
    headerStyle: 'glassmorphism',
    font: 'modern',
    coverArt: '',
    bio: '',
    sections: { music: true, tour: true, gallery: false, merch: false, contact: true, pressKit: false },
    customDomain: '',
    visitors: 0,
    totalVisits: 0,
    launched: false,
    launchWeek: 0,
    announcements: [],
  },
}));
