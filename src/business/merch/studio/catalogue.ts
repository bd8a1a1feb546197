import { sameId } from '../../../core/ids';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { draft, type MerchDraft, type MusicKind } from './draft';

type Work = Pick<Song | Project, 'id' | 'title' | 'coverArt' | 'status'>;

const MOST = 120;

/** Music that a product can belong to. */
export const musicCatalog = (kind: MusicKind): Work[] =>
  (kind === 'album' ? state.projects : state.songs.filter(({ guestFeature }) => !guestFeature))
    // Older careers keep what was deleted.
    .filter(({ title, status }: { title: string; status: string }) => title && status !== 'deleted')
    .slice(0, MOST);

/** Links a product to music, so that its fans want to buy it. */
export const linkTo = (kind: MusicKind, { id, title }: Work): void =>
  draft.change({ linkedMusic: title, linkedMusicId: id, linkedMusicType: kind });

export const unlink = (): void =>
  draft.change({ linkedMusic: null, linkedMusicId: null, linkedMusicType: null });

export const isLinked = (
  { linkedMusicType, linkedMusicId }: MerchDraft,
  kind: MusicKind,
  work: Work,
): boolean => linkedMusicType === kind && sameId(linkedMusicId, work.id);

const ON_SHELF = 24;

/** The covers of the player's music, each once. */
export function coversOnShelf(): (Work & { coverArt: string })[] {
  const seen = new Set<string>();
  const works = (['album', 'song'] as const).flatMap(musicCatalog).flatMap((work) => {
    if (!work.coverArt || seen.has(work.coverArt)) return [];
    seen.add(work.coverArt);
    return { ...work, coverArt: work.coverArt };
  });
  return works.slice(0, ON_SHELF);
}
