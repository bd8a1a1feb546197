import { inWork } from '../../../core/in-work';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { MOST_TRACKS, type Terms } from './offers';
import { albumTrackTitle, compilationTrackTitle, generateCollabTitle, shortName } from './titles';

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

/** Opens the screen for naming the record. */
export function nameRecord(terms: Terms): void {
  beginDraft(terms);
  open('label-record');
}

export function beginDraft(terms: Terms): void {
  const joining = terms.mates.flatMap((place) => state.label.mates[place] ?? []);
  const [first] = joining;
  if (!first) return;
  const names = joining.map(({ name }) => name);
  const suggested = titleFor(terms, first.name);
  const isCompilation = terms.kind === 'compilation';
  const length = terms.kind === 'song' ? 0 : Math.min(terms.tracks, MOST_TRACKS);
  const trackTitles = Array.from({ length }, (_, track) =>
    isCompilation ? compilationTrackTitle(ownerOf(track, names)) : albumTrackTitle(),
  );
  const cover = isCompilation ? '' : first.img;
  draft.set({ ...terms, names, suggested, title: suggested, trackTitles, cover });
}

function titleFor(terms: Terms, mate: string): string {
  if (terms.title) return terms.title;
  return terms.kind === 'song' ? generateCollabTitle(mate) : `${shortName(state.name)} x ${shortName(mate)}`;
}

/**
 * The main artist of a track on a compilation. The artists take turns, starting with the player, who is `undefined`
 * here.
 */
export const ownerOf = (track: number, names: readonly string[]): string | undefined =>
  names[(track % (names.length + 1)) - 1];

/** Adds a track, for the same price. Only possible on an album by two artists. */
export function addTrack(): void {
  if (!draft.value || draft.value.trackTitles.length >= MOST_TRACKS) return;
  draft.change({ trackTitles: [...draft.value.trackTitles, albumTrackTitle()] });
}

export function nameTrack(track: number, title: string): void {
  if (draft.value) draft.change({ trackTitles: draft.value.trackTitles.with(track, title) });
}
