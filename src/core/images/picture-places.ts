import { isRecord, type JsonRecord } from '../../platform/store/json';

/**
 * Where the pictures of a career stand and under which key the image store keeps them. Saving takes them out and
 * loading puts them back by the same tables. The keys are those of stored careers and never change.
 */

/** A picture that each record of a list may carry. */
export interface ListedPicture {
  list: string;
  /** Where it may stand. Of several different ones the last is kept. */
  from: readonly string[];
  /** Where screens look for it after a load. */
  to: readonly string[];
  /** Null for a picture that no screen shows again. */
  keyOf: (record: JsonRecord, career: JsonRecord) => string | null;
}

const byId = (kind: string) => (record: JsonRecord) => `${kind}:${record.id}`;

/** Posts in several apps that show one picture carry the same media key. */
const byMediaKey = (kind: string) => (record: JsonRecord) =>
  record.mediaKey ? `socialMedia:${record.mediaKey}` : `${kind}:${record.id}`;

const notKept = () => null;

const COVER = { from: ['coverArt', 'cover'], to: ['coverArt'] };
const PHOTO = { from: ['img', 'image', 'media'], to: ['img'] };
const ARTWORK = { from: ['cover', 'image', 'poster'], to: [] };

export const LISTED_PICTURES: readonly ListedPicture[] = [
  { list: 'songs', ...COVER, keyOf: byId('song') },
  { list: 'projects', ...COVER, keyOf: byId('project') },
  { list: 'videos', from: ['thumbnail', 'cover'], to: ['cover', 'thumbnail'], keyOf: byId('video') },
  { list: 'merch', from: ['image'], to: ['image'], keyOf: byId('merch') },
  { list: 'merch', from: ['designImg'], to: ['designImg'], keyOf: byId('merchDesign') },
  { list: 'merch', from: ['labelImage'], to: ['labelImage'], keyOf: byId('merchLabel') },
  { list: 'instapicPosts', ...PHOTO, keyOf: byMediaKey('insta') },
  { list: 'instapicStories', ...PHOTO, keyOf: byMediaKey('instaStory') },
  {
    list: 'tiktokVideos',
    from: ['cover', 'image', 'img', 'media'],
    to: ['cover'],
    keyOf: byMediaKey('clip'),
  },
  { list: 'posts', from: ['postImg', 'image', 'img', 'media'], to: ['postImg'], keyOf: chirpKey },
  {
    list: 'magazineIssues',
    from: ['cover'],
    to: ['cover'],
    keyOf: (issue) => `socialMedia:${issueKey(issue)}`,
  },
  { list: 'snippetCampaigns', ...ARTWORK, keyOf: notKept },
  { list: 'albumAnnouncements', ...ARTWORK, keyOf: notKept },
];

export function recordsOf(career: JsonRecord, list: string): JsonRecord[] {
  const records = career[list];
  return Array.isArray(records) ? records.filter(isRecord) : [];
}

/** Other accounts attach what the game draws anew; only the player's own pictures are worth their space. */
function chirpKey(post: JsonRecord, career: JsonRecord): string | null {
  const isPlayers = post.isPlayer ?? post.user === career.name;
  return post.mediaKey || isPlayers ? byMediaKey('chirp')(post) : null;
}

export const issueKey = (issue: JsonRecord): unknown => issue.mediaKey || `magazine_${issue.id}`;

/** Lists whose records may carry several pictures in `images`. */
export const CAROUSELS: readonly [list: string, kind: string][] = [
  ['instapicPosts', 'insta'],
  ['instapicStories', 'instaStory'],
  ['tiktokVideos', 'clip'],
  ['posts', 'chirp'],
];

export const carouselKey = (kind: string, record: JsonRecord, index: number): string =>
  `${kind}:${record.id}:img${index}`;

/** Single pictures. Those without a record stand in the career itself. */
export const SINGLE_PICTURES: readonly { record?: string; field: string; key: string }[] = [
  { field: 'avatar', key: 'avatar' },
  { field: 'avatarMotion', key: 'avatarMotion' },
  { field: 'profilePic', key: 'soundifyPfp' },
  { field: 'merchBannerImg', key: 'merchBanner' },
  { record: 'settings', field: 'homeBgImage', key: 'homeBackground' },
];

/** Records that hold one picture a field. */
export const PICTURE_MAPS: readonly [record: string, kind: string][] = [
  ['platformAvatars', 'platformAvatar'],
  ['platformMotions', 'platformMotion'],
];

export const npcKey = (name: string): string => `npc:${name}`;

const ANYWHERE = 'generic:';

/**
 * A field, a position in a list, or the record of a list by its id: positions change with every new entry, and the
 * game may be killed when only half of the pictures have followed.
 */
export type Step = string | number | { id: unknown };

/** For a picture in any other place: the steps that lead to it from the career. */
export const pathKey = (path: Step[]): string => ANYWHERE + JSON.stringify(path);

export const isPathKey = (key: string): boolean => key.startsWith(ANYWHERE);

/** The record or list that a path leads into, with the last step. Nothing when the career has no such place now. */
export function placeUnder(key: string, career: object): [holder: JsonRecord, field: string] | null {
  let path: unknown;
  try {
    path = JSON.parse(key.slice(ANYWHERE.length));
  } catch {
    return null;
  }
  if (!Array.isArray(path)) return null;
  let place: [holder: JsonRecord, field: string] | null = null;
  let holder: unknown = career;
  for (const step of path) {
    if (typeof holder !== 'object' || holder === null) return null;
    const field = fieldOf(holder, step);
    // The path comes from a file: it must not lead out of the career.
    if (!Object.hasOwn(holder, field) || ['__proto__', 'prototype', 'constructor'].includes(field))
      return null;
    place = [holder as JsonRecord, field];
    holder = place[0][field];
  }
  return place;
}

function fieldOf(holder: object, step: unknown): string {
  if (!isRecord(step)) return String(step);
  return String(Array.isArray(holder) ? holder.findIndex((record) => record?.id === step.id) : -1);
}
