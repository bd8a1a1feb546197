import { isRecord, type JsonRecord } from '../../platform/store/json';
import { storedDay } from '../game-date';
import type { Career } from '../record/career';

/** How much of its long lists a stored career keeps. Those with the newest entry first are cut at the end. */
const NEWEST_FIRST: Record<string, number> = {
  news: 500,
  emails: 500,
  alerts: 500,
  feed: 500,
  fanReviews: 600,
  pastEvents: 400,
  communityFeed: 300,
  tiktokVideos: 400,
  snippetCampaigns: 120,
  albumAnnouncements: 80,
};
const NEWEST_LAST: Record<string, number> = { financialHistory: 2600 };
const CHART_WEEKS = 6;

/** Shortens the lists of a copy of the career; the lists of the career itself stay whole. */
export function shortenLists(copy: JsonRecord, chartWeeks = CHART_WEEKS): void {
  for (const [field, length] of Object.entries(NEWEST_FIRST)) {
    const list = copy[field];
    if (Array.isArray(list) && list.length > length) copy[field] = list.slice(0, length);
  }
  for (const [field, length] of Object.entries(NEWEST_LAST)) {
    const list = copy[field];
    if (Array.isArray(list) && list.length > length) copy[field] = list.slice(-length);
  }
  const charts = copy.chartHistory;
  if (isRecord(charts)) {
    const lastWeeks = (weeks: unknown) => (Array.isArray(weeks) ? weeks.slice(-chartWeeks) : []);
    copy.chartHistory = {
      hot100: lastWeeks(charts.hot100),
      top200: lastWeeks(charts.top200),
      artists: lastWeeks(charts.artists),
    };
  }
}

const PICTURE = 2_000;
const SLIM_CHART_WEEKS = 260;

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

/** A plain copy without the large pictures, for when they could not be taken out in the proper way. */
export function buildSlimSave(career: Career): JsonRecord {
  const slim = withoutPictures({ ...career, date: storedDay(career.date) }, ['avatar', 'coverArt']);
  for (const [list, fields] of Object.entries(PICTURE_FIELDS)) {
    const entries = slim[list];
    if (Array.isArray(entries)) slim[list] = entries.map((entry) => entry && withoutPictures(entry, fields));
  }
  shortenLists(slim, SLIM_CHART_WEEKS);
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
