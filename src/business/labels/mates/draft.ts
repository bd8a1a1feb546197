import { inWork } from '../../../core/in-work';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { faceOf } from '../../../world/artists/account-picture';
import { albumCost, MOST_TRACKS, type Proposal, type Terms } from './offers';
import { generateCollabTitle, newTrackTitle, shortName } from './titles';

/** A record with label mates that still needs a title. The player pays when it has one. */
export interface Draft extends Terms {
  /** The other artists, with their names on the day they agreed. */
  names: readonly string[];
  suggested: string;
  title: string;
  /** Only used for albums. */
  trackTitles: readonly string[];
  cover: string;
}

export const draft = inWork<Draft>();

export const changeDraft = (changes: Partial<Draft>): void => draft.change(changes);

/** Every additional song costs extra studio time. */
const priceOf = (tracks: number, { price }: Pick<Terms, 'price'>): Terms['price'] =>
  Object.assign({}, price, { cash: albumCost(price.cash, tracks) });

/** Opens the screen for naming the record. */
export function nameRecord(terms: Terms | Proposal): void {
  beginDraft(terms);
  open('label-record');
}

export function beginDraft(terms: Terms | Proposal): void {
  const joining = terms.mates.flatMap((place) => state.label.mates[place] ?? []);
  const [first] = joining;
  if (!first) return;
  const names = joining.map(({ name }) => name);
  const suggested = titleFor(terms, first.name);
  const isCompilation = terms.kind === 'compilation';
  const trackTitles: string[] = [];
  const tracks = terms.kind === 'song' ? 0 : Math.min(terms.tracks, MOST_TRACKS);
  for (let track = 0; track < tracks; track++) {
    trackTitles.push(newTrackTitle(isCompilation ? 'compilation' : 'album', trackTitles));
  }
  const cover = isCompilation ? '' : faceOf(first);
  draft.set({ ...terms, names, suggested, title: suggested, trackTitles, cover });
}

function titleFor(terms: Terms | Proposal, mate: string): string {
  if ('title' in terms) return terms.title;
  return terms.kind === 'song' ? generateCollabTitle() : `${shortName(state.name)} x ${shortName(mate)}`;
}

/**
 * The main artist of a track on a compilation. The artists take turns, starting with the player, who is `undefined`
 * here.
 */
export const ownerOf = (track: number, names: readonly string[]): string | undefined =>
  names[(track % (names.length + 1)) - 1];

/** Adds a track. Only possible on an album by two artists. */
export function addTrack(): void {
  if (!draft.value || draft.value.trackTitles.length >= MOST_TRACKS) return;
  const { trackTitles } = draft.value;
  const longer = [...trackTitles, newTrackTitle('album', trackTitles)];
  changeDraft({ trackTitles: longer, price: priceOf(longer.length, draft.value) });
}

export function nameTrack(track: number, title: string): void {
  if (draft.value) changeDraft({ trackTitles: draft.value.trackTitles.with(track, title) });
}
