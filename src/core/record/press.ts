import { letterPicture } from '../letter-picture';

export interface NewsItem {
  id: number | string;
  [field: string]: unknown;
}

/** A critic's review. */
export interface Review {
  id: number | string;
  title: string;
  artist: string;
  genre: string;
  /** From 0 to 10. */
  score: number;
  blurb: string;
  isBNM: boolean;
  cover: string;
  date: string;
  isPlayer: boolean;
  songId?: number;
  songTitle?: string;
  [field: string]: unknown;
}

export interface FanReview {
  songId?: number;
  songTitle?: string;
  [field: string]: unknown;
}

export interface Email {
  id: number | string;
  sender: string;
  subject: string;
  body: string;
  type: string;
  time: string;
  read: boolean;
  actionTaken?: boolean;
  data?: unknown;
}

/** A notice that was shown as a toast. */
export interface Alert {
  id: number;
  title: string;
  msg: string;
  type: string;
  time: string;
}

export interface ArtistWebsite {
  enabled: boolean;
  theme: string;
  accentColor: string;
  headerStyle: string;
  font: string;
  coverArt: string;
  bio: string;
  sections: {
    music: boolean;
    tour: boolean;
    gallery: boolean;
    merch: boolean;
    contact: boolean;
    pressKit: boolean;
  };
  customDomain: string;
  visitors: number;
  totalVisits: number;
  launched: boolean;
  launchWeek: number;
  announcements: unknown[];
}

/** What is written about the artist and to the artist. */
export interface PressFields {
  news: NewsItem[];
  fanReviews: FanReview[];
  reviews: Review[];
  emails: Email[];
  alerts: Alert[];
  artistWebsite: ArtistWebsite;
  magazineIssues?: Record<string, unknown>[];
}

export const pressDefaults = (): PressFields => ({
  news: [],
  fanReviews: [],
  reviews: [],
  emails: [],
  alerts: [],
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
});

/** What the critics' page shows before anybody has reviewed the player. */
export const firstReviews = (): Review[] => [
  {
    id: 'fake_1',
    title: 'Neon Nights',
    artist: 'Velvet Ansel',
    genre: 'R&B',
    score: 8.8,
    blurb: 'A haunting return to the dancefloor.',
    isBNM: true,
    cover: letterPicture('V', '#0b0b0e'),
    date: '2 days ago',
    isPlayer: false,
  },
  {
    id: 'fake_2',
    title: 'Guitar Zero',
    artist: 'The Broken Capos',
    genre: 'Rock',
    score: 5.4,
    blurb: 'Loud, aggressive, and ultimately empty.',
    isBNM: false,
    cover: letterPicture('T', '#5c0f14'),
    date: '1 week ago',
    isPlayer: false,
  },
];
