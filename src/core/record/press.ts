import { letterPicture } from '../letter-picture';
import { emptyLists, type Lists } from './list';
import type { Email } from './mail';

/** One news story. The news screens only show those with `facts` or a `refId`. */
export interface NewsItem {
  /** Missing in older careers. */
  id?: number;
  headline: string;
  body: string;
  /** "Week 12". */
  week: string;
  /** The story is about the player rather than the industry. */
  isPlayer?: boolean;
  source?: string;
  facts?: NewsFacts;
  refType?: 'npcSong' | 'song';
  refId?: number | string;
  artist?: string;
  coverArt?: string | null;
  colorBorder?: string;
  icon?: string;
}

/** The figures as they were on the day of the story. */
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
}

/** A critic's review of a song or project. */
export interface Review {
  id: number | string;
  /** The reviewed song or project. Reviews from older versions only have its title until they are found again. */
  workId?: number | string;
  /** "song" or "project". */
  type?: string;
  title: string;
  artist: string;
  genre: string;
  /** From 0 to 10. */
  score: number;
  /** The verdict in one sentence. */
  blurb: string;
  /** Labelled "Best New Music". */
  isBNM: boolean;
  cover?: string | null;
  date: string | null;
  isPlayer: boolean;
  /** The week in which it was written. */
  reviewedWeek?: number;
  /** Older reviews have the song's id or its title here. */
  songId?: number;
  songTitle?: string;
}

/** What a fan wrote about a song or project of the player. */
export interface FanReview {
  id: number;
  /** The song's id, or the project's if `isAlbum` is set. */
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
  /** Set if the player reposted the issue in that week. */
  [repostWeek: `repostWeek${number}`]: true;
}

/** A notice: either shown as a toast, or left here for the player to find. */
export interface Alert {
  id: number;
  title: string;
  msg: string;
  type: string;
  time: string;
  /** The screen that shows more about it. */
  leadsTo?: 'plaques';
  /** The yearly Wrap that is ready, by its id. For the first one of a year that is the year. */
  wrapYear?: number;
}

/** News, reviews, mail and notices. */
export interface PressFields {
  /** Newest first. */
  news: NewsItem[];
  /** Keys of the stories that the player saved, the latest first. */
  savedNewsKeys: string[];
  /** The last week whose charts were in the news. */
  _factualNewsWeek?: number;
  /**
   * What the last stories about the artist announced, so that none repeats: `follow`, `ml`, `hot100peak`.
   * `viral_<song>` holds its week.
   */
  _storyFlags: Record<string, number>;
  /** Events of the career that have been in the news. */
  _careerNewsFlags: Record<string, true>;
  fanReviews: FanReview[];
  reviews: Review[];
  /** Newest first. */
  emails: Email[];
  alerts: Alert[];
  /** Newest first. */
  magazineIssues: MagazineIssue[];
  featuredMagazineIssueId?: string;
  /** How many magazine covers the artist has had. Careers older than this count only know the stored issues. */
  magazineCovers: number;
}

export const pressLists: Lists<PressFields> = {
  news: {
    least: { headline: '', body: '', week: '' },
    stored: 500,
  },
  savedNewsKeys: { holds: 'texts' },
  fanReviews: {
    least: { text: '', rating: 0, likes: 0 },
    stored: 600,
    storesEach: ({ songId }) => songId,
    // For the review of an album, `songId` is the id of the album.
    aboutSong: (review) => (review.isAlbum ? null : review),
    findsSongByTitle: true,
  },
  reviews: {
    least: { title: '', artist: '', genre: '', score: 0, blurb: '' },
    // What critics wrote stays when a song is removed. Only older reviews name it by its id.
    aboutSong: true,
    findsSongByTitle: true,
  },
  emails: {
    least: { sender: '', subject: '', body: '', type: 'info', time: '' },
    ownIds: true,
    most: 100,
    // Whoever asks for a feature is the sender, and becomes the artist of the song.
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

/** The key under which all posts that show this issue share its picture. */
export const issueKey = ({ mediaKey, id }: { mediaKey?: unknown; id?: unknown }): unknown =>
  mediaKey || `magazine_${id}`;

export const pressDefaults = (): PressFields => ({
  ...emptyLists(pressLists),
  _storyFlags: {},
  _careerNewsFlags: {},
  magazineCovers: 0,
});

/** What the critics' page shows before the player has any reviews. */
export const firstReviews = (): Review[] => [
  {
    id: 'fake_1',
    title: 'Neon Nights',
    artist: 'Velvet Ansel',
    genre: 'R&B',
    score: 8.8,
    blurb: 'A haunting return to the dancefloor.',
    isBNM: true,
    cover: letterPicture('V', '#1a1a1a'),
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
    cover: letterPicture('T', '#4a0d0d'),
    date: '1 week ago',
    isPlayer: false,
  },
];
