import type { JsonRecord } from '../../platform/store/json';
import type { Career } from '../record/career';

const PICTURE = 2_000;

const PICTURE_FIELDS: Partial<Record<keyof Career, readonly string[]>> = {
  songs: ['coverArt', 'cover', 'image', 'art'],
  projects: ['coverArt', 'cover', 'image', 'art'],
  videos: ['thumbnail', 'thumb', 'coverArt', 'cover', 'image'],
  merch: ['image', 'designImg', 'labelImage', 'img'],
  instapicPosts: ['image', 'img', 'media'],
  instapicStories: ['image', 'img', 'media'],
  tiktokVideos: ['cover', 'image', 'img', 'media'],
  posts: ['postImg', 'image', 'img', 'media'],
  snippetCampaigns: ['cover', 'image', 'poster'],
  albumAnnouncements: ['cover', 'image', 'poster'],
};

const NEWEST: Partial<Record<string, number>> = {
  news: 500,
  emails: 500,
  alerts: 500,
  feed: 500,
  fanReviews: 600,
  pastEvents: 400,
  tiktokVideos: 400,
  communityFeed: 300,
  snippetCampaigns: 120,
  albumAnnouncements: 80,
};

const CHART_WEEKS = 260;

/** A plain copy without the large pictures, for when they could not be taken out in the proper way. */
export function buildSlimSave(career: Career): JsonRecord {
  const slim = withoutPictures({ ...career }, ['avatar', 'coverArt']);
  for (const [list, fields] of Object.entries(PICTURE_FIELDS)) {
    const entries = slim[list];
    if (Array.isArray(entries)) slim[list] = entries.map((entry) => entry && withoutPictures(entry, fields));
  }
  for (const [list, count] of Object.entries(NEWEST)) {
    const entries = slim[list];
    if (Array.isArray(entries)) slim[list] = entries.slice(0, count);
  }
  const { hot100, top200, artists } = career.chartHistory ?? {};
  slim.chartHistory = { hot100: newest(hot100), top200: newest(top200), artists: newest(artists) };
  return slim;
}

function withoutPictures(record: JsonRecord, fields: readonly string[]): JsonRecord {
  const copy = { ...record };
  for (const field of fields) {
    const value = copy[field];
    if (typeof value === 'string' && value.length > PICTURE && value.startsWith('data:')) copy[field] = null;
  }
  return copy;
}

const newest = (weeks: unknown): unknown => (Array.isArray(weeks) ? weeks.slice(-CHART_WEEKS) : weeks);
