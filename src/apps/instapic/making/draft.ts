import { accountKey } from '../../../common/accounts';
import { CHART_DATA } from '../../../core/chart-world';
import { inWork } from '../../../core/in-work';
import { pickImages } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { guestNames } from '../../../core/record/song-credits';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { MOST_PHOTOS, type PostOrder } from './publish';

export interface PostDraft extends PostOrder {
  /** Every wizard counts its steps. This one has a single step, so it is always 1. */
  step: number;
}

const BLANK: PostDraft = {
  step: 1,
  images: [],
  caption: '',
  songId: null,
  tag: '',
  place: '',
  audience: 'everyone',
  hidesLikes: false,
};

/** The post that the player is making. */
export const draft = inWork<PostDraft>();

/** A new draft. If a song is given, it starts with that song and its cover. */
export function newPost(songId?: number): PostDraft {
  const song = songId === undefined ? undefined : songWith(songId);
  if (!song || !isReleased(song)) return { ...BLANK, images: [] };
  return { ...BLANK, songId: song.id, images: song.coverArt ? [song.coverArt] : [] };
}

export function addPhotos(photos: readonly string[]): void {
  if (!draft.value || photos.length === 0) return;
  refuseIfFull();
  draft.change({ images: [...draft.value.images, ...photos].slice(0, MOST_PHOTOS) });
}

const isFull = (): boolean => (draft.value?.images.length ?? 0) >= MOST_PHOTOS;

function refuseIfFull(): void {
  if (isFull()) throw new Refusal('Max Reached', sentence`You can add up to ${MOST_PHOTOS} photos.`);
}

/** Lets the player choose and crop photos from their phone. They are only added if the same draft is still open. */
export async function choosePhotos(): Promise<void> {
  refuseIfFull();
  addPhotos((await draft.forThisOne(pickImages({ shape: '4:5' }))) ?? []);
}

export function removePhoto(place: number): void {
  draft.change({ images: draft.value?.images.filter((_, index) => index !== place) ?? [] });
}

/** The songs that can be attached to a post, newest first. */
export const songsToPlay = (): Song[] =>
  state.songs.filter(isReleased).sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one));

const MOST_FRIENDS = 8;

/** Artists to tag: first guests on the player's songs, then artists whom they follow, then the most successful ones. */
export function tagCandidates(): string[] {
  const guests = songsToPlay().flatMap(({ collabs }) => guestNames(collabs));
  const followed = new Set(state.following.map(accountKey));
  const artists = CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer);
  const known = artists.filter(({ name }) => followed.has(accountKey(name)));
  const famous = [...artists].sort((one, other) => other.chartScore - one.chartScore);
  const names = [...guests, ...[...known, ...famous].map(({ name }) => name)];
  return [...new Set(names)].filter((name) => name && name !== state.name).slice(0, MOST_FRIENDS);
}

export const PLACES = [
  'Los Angeles, CA',
  'New York City',
  'Miami Beach',
  'London, UK',
  'Lagos, Nigeria',
  'Paris, France',
  'Tokyo, Japan',
  'Recording Studio',
] as const;
