import type { JsonRecord } from '../../platform/store/json';
import { shortenLists } from '../images/saved-lengths';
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

const CHART_WEEKS = 260;

/** A plain copy without the large pictures, for when they could not be taken out in the proper way. */
export function buildSlimSave(career: Career): JsonRecord {
  const slim = withoutPictures({ ...career }, ['avatar', 'coverArt']);
  for (const [list, fields] of Object.entries(PICTURE_FIELDS)) {
    const entries = slim[list];
    if (Array.isArray(entries)) slim[list] = entries.map((entry) => entry && withoutPictures(entry, fields));
  }
  shortenLists(slim, CHART_WEEKS);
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
