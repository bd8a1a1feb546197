import { titleCover } from '../letter-picture';
import { emptyLists, type Lists } from './list';
import type { Email } from './mail';

/** One story. Only those with `facts` or a `refId` reach the news screens. */
export interface NewsItem {
  /** Stories of older careers have none. */
  id?: number;
  headline: string;
  body: string;
  /** "Week 12". */
  week: string;
  /** About the player rather than the industry. */
  isPlayer?: boolean;
  source?: string;
  facts?: NewsFacts;
  refType?: 'npcSong' | 'song';
  refId?: number | string;
  artist?: string;
  coverArt?: string | null;
  colorBorder?: string;
  icon?: string;
  /** How many stories the desk had written before: it words each article differently. */
  turn?: number;
  remark?: NewsRemark;
}

/** What the reporter couldn't resist saying about some of the figures. */
export interface NewsRemark {
  about: 'streams' | 'place' | 'downloads';
  text: string;
}

/** The figures of the day the story was written. */
export interface NewsFacts {
  title?: string;
  rank?: number;
  weeklyStreams?: number;
  totalStreams?: number;
  digitalSales?: number;
  quality?: number;
  followers?: number;
  monthlyListeners?: number;
  /** The milestone that was reached. */
  tier?: number;
  video?: string;
  views?: number;
  merch?: string;
  revenue?: number;
  playlist?: string;
  collaborators?: string;
  tour?: string;
  shows?: number;
  scheduledStops?: number;
  /** The week before; missing where the song was not on that chart. */
  lastWeeklyStreams?: number;
  /** Streams to the next song up, or down for number 1. */
  gap?: number;
}

/** A critic's review of a song or project. */
export interface Review {
  id: number | string;
  /** The reviewed song or project; until the critics' page links them, only the title says which. */
  workId?: number | string;
  type?: string;
  title: string;
  artist: string;
  genre: string;
  /** From 0 to 10. */
  score: number;
  blurb: string;
  /** Best New Music. */
  isBNM: boolean;
  cover?: string | null;
  date: string | null;
  isPlayer: boolean;
  reviewedWeek?: number;
  /** On older reviews: the song, by id or by title. */
  songId?: number;
  songTitle?: string;
}

/** What a fan wrote about a song or project of the player. */
export interface FanReview {
  id: number;
  /** The project's id where `isAlbum` is set. */
  songId: number;
  songTitle: string;
  artistName: string;
  isAlbum: boolean;
  /** Stars, from 1 to 5. */
  rating: number;
  text: string;
  reviewer: string;
  week: number;
  likes: number;
  isPlayer: boolean;
  isViral?: boolean;
}

/** A magazine with the player on its cover. */
export interface MagazineIssue {
  id: string;
  publication: string;
  headline: string;
  tone: string;
  layout: string;
  accent?: string;
  masthead?: string;
  mood?: string;
  projectId: number | null;
  projectTitle: string | null;
  cover: string | null;
  mediaKey?: string;
  week: number;
  score: number;
  reach: number;
  fansGained: number;
  reposts?: number;
  featured?: boolean;
  /** It was reposted in that week. */
  [repostWeek: `repostWeek${number}`]: true;
}

/** A notice that was shown as a toast, or one that waited here to be found. */
export interface Alert {
  id: number;
  title: string;
  msg: string;
  type: string;
  time: string;
  /** Where it is answered. */
  answeredIn?: 'interviews';
  /** Where there is more to see. */
  leadsTo?: 'plaques' | 'milestones';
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
  /** Newest first. */
  news: NewsItem[];
  /** The stories that the player saved, the last saved first. */
  savedNewsKeys: string[];
  /** The last week whose chart was reported. */
  _factualNewsWeek?: number;
  /** What was last announced of the artist: `follow`, `ml`, `hot100peak`; `passing` and `viral_<song>` with its week. */
  _storyFlags: Record<string, number>;
  /** The events of the career that were reported. */
  _careerNewsFlags: Record<string, true>;
  /** How many stories of each kind the desk has written. */
  _newsTurns: Record<string, number>;
  fanReviews: FanReview[];
  reviews: Review[];
  /** Newest first. */
  emails: Email[];
  alerts: Alert[];
  artistWebsite: ArtistWebsite;
  /** Newest first. */
  magazineIssues: MagazineIssue[];
  featuredMagazineIssueId?: string;
  /** Magazine covers published; careers older than the count have only the issues. */
  magazineCovers: number;
}

export const pressLists: Lists<PressFields> = {
  news: { least: { headline: '', body: '', week: '' }, stored: 500, texts: ['headline', 'body'] },
  savedNewsKeys: { holds: 'texts' },
  fanReviews: {
    least: { text: '', rating: 0, likes: 0 },
    stored: 600,
    names: ['artistName', 'reviewer'],
    // An album's review names the album where others name their song.
    aboutSong: (review) => (review.isAlbum ? null : review),
    findsSongByTitle: true,
  },
  reviews: {
    least: { title: '', artist: '', genre: '', score: 0, blurb: '' },
    most: 500,
    names: ['artist'],
    aboutSong: ({ workId, type, ...review }) =>
      type === 'song' && workId !== undefined ? { songId: workId } : review,
    findsSongByTitle: true,
  },
  emails: {
    least: { sender: '', subject: '', body: '', type: 'info', time: '' },
    ownIds: true,
    most: 100,
  },
  alerts: { least: { title: '', msg: '', type: 'info', time: '' }, most: 40 },
  magazineIssues: {
    least: {
      publication: '',
      headline: '',
      tone: '',
      layout: '',
      week: 0,
      score: 0,
      reach: 0,
      fansGained: 0,
    },
    pictures: [{ from: ['cover'], to: ['cover'], keyOf: (issue) => `socialMedia:${issueKey(issue)}` }],
  },
};

/** Joins the posts that show the issue. */
export const issueKey = ({ mediaKey, id }: { mediaKey?: unknown; id?: unknown }): unknown =>
  mediaKey || `magazine_${id}`;

export const pressDefaults = (): PressFields => ({
  ...emptyLists(pressLists),
  _storyFlags: {},
  _careerNewsFlags: {},
  _newsTurns: {},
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
  magazineCovers: 0,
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
    cover: titleCover('Neon Nights'),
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
    cover: titleCover('Guitar Zero'),
    date: '1 week ago',
    isPlayer: false,
  },
];
