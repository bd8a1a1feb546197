import { listed } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { unfinished } from '../../../core/unfinished';
import { sentence } from '../../../i18n/sentence';
import { faceOf } from '../../../world/artists/account-picture';
import { albumCost, featureTerms, jointAlbumTerms, MOST_TRACKS, type Proposal, type Terms } from './offers';
import { generateCollabTitle, newTrackTitle, shortName } from './titles';
import { refuseSecondAlbum } from './unanswered';

/** A record with label mates that still needs a title. The player pays when it has one. */
export interface Draft extends Terms {
  /** The other artists, with their names on the day they agreed. */
  names: readonly string[];
  suggested: string;
  title: string;
  /** Only used for albums. */
  trackTitles: readonly string[];
  cover: string;
  /** The player has changed something. Otherwise, nothing is lost if the draft is thrown away. */
  isChanged: boolean;
}

export const draft = unfinished<Draft>(
  'labelRecord',
  ({ isChanged, names }) => isChanged && names.length > 0 && names.every((name) => placeOf(name) >= 0),
  {
    least: {
      kind: 'song',
      mates: [],
      names: [],
      price: { cash: 0, bookedAs: 'Album Production' },
      buzz: 0,
      quality: 0,
      tracks: 0,
      suggested: '',
      title: '',
      trackTitles: [],
      cover: '',
      isChanged: false,
    },
    lists: {
      mates: 'counts',
      names: 'texts',
      trackTitles: 'texts',
      'price.tooPoor': 'texts',
      'price.tooTired': 'texts',
    },
  },
);

/** The current position of a label mate, because the list may have changed. */
const placeOf = (name: string): number => state.label.mates.findIndex((mate) => mate.name === name);

export const changeDraft = (changes: Partial<Draft>): void => draft.change({ ...changes, isChanged: true });

/** The current price and effect of a waiting draft. Refuses if the record is no longer possible. */
function termsNow({ kind, names, trackTitles }: Draft): Partial<Terms> {
  const mates = names.map(placeOf);
  if (kind === 'song') return featureTerms(mates[0]!);
  if (kind === 'album') {
    const terms = jointAlbumTerms(mates[0]!);
    return { ...terms, price: priceOf(trackTitles.length, terms) };
  }
  refuseSecondAlbum();
  return { mates };
}

/** Every additional song costs extra studio time. */
const priceOf = (tracks: number, { price }: Pick<Terms, 'price'>): Terms['price'] =>
  Object.assign({}, price, { cash: albumCost(price.cash, tracks) });

/** Opens the screen for naming the record. If there is an unfinished one that the player has changed, asks first. */
export function nameRecord(terms: Terms | Proposal): void {
  const { kept } = draft;
  const names = terms.mates.map((place) => state.label.mates[place]?.name);
  const resume = () => {
    if (draft.value) draft.change(termsNow(draft.value));
    open('label-record');
  };
  const startFresh = () => {
    beginDraft(terms);
    open('label-record');
  };
  if (!kept) startFresh();
  else if (kept.kind === terms.kind && kept.names.join() === names.join()) resume();
  else {
    const text = sentence`Your record with ${listed(kept.names)} isn't finished yet. If you start fresh, it's gone.`;
    open('foundDraft', { text, resume, startFresh });
  }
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
  draft.set({ ...terms, names, suggested, title: suggested, trackTitles, cover, isChanged: false });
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
