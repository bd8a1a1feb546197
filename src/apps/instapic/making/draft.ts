import { inWork } from '../../../core/in-work';
import { pickImages, showToast } from '../../../core/page';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { adviceOn } from '../../../platform/hidden-drawings';
import { MOST_PHOTOS, type PostOrder } from './publish';

export const newPost = (): PostOrder => ({
  images: [],
  caption: '',
  songId: null,
  tag: '',
  place: '',
  audience: 'everyone',
  hidesLikes: false,
});

/** The post that the player is making. */
export const draft = inWork<PostOrder>();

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
  const onNoneRead = (error: unknown) => {
    if (draft.value?.images.length === 0) {
      showToast('Upload Failed', adviceOn(error, "That image couldn't be read. Try another photo."), 'error');
    }
  };
  addPhotos((await draft.forThisOne(pickImages({ shape: '4:5', onNoneRead }))) ?? []);
}

export function removePhoto(place: number): void {
  draft.change({ images: draft.value?.images.filter((_, index) => index !== place) ?? [] });
}

/** The songs that can be attached to a post, newest first. */
export const songsToPlay = (): Song[] =>
  releasedSongs().sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one));

const MOST_FRIENDS = 8;
const MOST_FROM_FEED = 6;
/** They can always be tagged. */
const FRIENDS = ['Marlo Finch', 'Sena Okoro', 'Tilda Voss'];

/** Names to tag: whoever posted last on Chirp, then three friends. */
export function tagCandidates(): string[] {
  const authors = state.posts.map(({ user }) => user).filter((user) => user && user !== state.name);
  return [...new Set(authors)].slice(0, MOST_FROM_FEED).concat(FRIENDS).slice(0, MOST_FRIENDS);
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
