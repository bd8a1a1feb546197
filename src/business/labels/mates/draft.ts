import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { faceOf } from '../../../world/artists/account-picture';
import { albumCost, MOST_TRACKS, type Proposal, type Terms } from './offers';
import { generateCollabTitle, newTrackTitle, shortName } from './titles';

/** A record with label mates that has no name yet. Nothing is paid before it has one. */
export interface Draft extends Terms {
  /** Who is on it beside the player, as they were called when they agreed. */
  names: readonly string[];
  suggested: string;
  title: string;
  /** Of an album. */
  trackTitles: readonly string[];
  cover: string;
}

export const draft = careerMemory<Draft | null>(() => null);

export function changeDraft(changes: Partial<Draft>): void {
  if (draft.value) draft.set({ ...draft.value, ...changes });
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
    const owner = isCompilation ? ownerOf(track, names) : undefined;
    trackTitles.push(newTrackTitle(isCompilation ? 'compilation' : 'album', trackTitles, owner));
  }
  const cover = isCompilation ? '' : faceOf(first);
  draft.set({ ...terms, names, suggested, title: suggested, trackTitles, cover });
}

function titleFor(terms: Terms | Proposal, mate: string): string {
  if ('title' in terms) return terms.title;
  return terms.kind === 'song' ? generateCollabTitle(mate) : `${shortName(state.name)} x ${shortName(mate)}`;
}

/** Everybody on a compilation leads a track in turn, the player first. Undefined is the player. */
export const ownerOf = (track: number, names: readonly string[]): string | undefined =>
  names[(track % (names.length + 1)) - 1];

/** Only an album of two can grow. Another song takes more of the studio's time. */
export function addTrack(): void {
  if (!draft.value || draft.value.trackTitles.length >= MOST_TRACKS) return;
  const { price, trackTitles } = draft.value;
  const longer = [...trackTitles, newTrackTitle('album', trackTitles)];
  const cash = albumCost(price.cash, longer.length);
  changeDraft({ trackTitles: longer, price: Object.assign({}, price, { cash }) });
}

export function nameTrack(track: number, title: string): void {
  if (draft.value) changeDraft({ trackTitles: draft.value.trackTitles.with(track, title) });
}
