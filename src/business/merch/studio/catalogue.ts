import { sameId } from '../../../core/ids';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { projectWith, songWith } from '../../../music/catalog/find';
import { ownSongs } from '../../../music/catalog/ownership';
import { changeLink, type MerchDraft } from './draft';

export type MusicKind = 'song' | 'album';
export type Work = Pick<Song | Project, 'id' | 'title' | 'coverArt' | 'status'>;

const MOST = 120;

const outFirst = (one: Work, other: Work): number => Number(isReleased(other)) - Number(isReleased(one));

/** Music that a product can belong to. Released music comes first. */
export const musicCatalog = (kind: MusicKind): Work[] =>
  (kind === 'album' ? state.projects : ownSongs())
    .filter((work: Work) => work.title.trim() !== '' && !isGone(work))
    .sort(outFirst)
    .slice(0, MOST);

/** Links a product to music, so that its fans want to buy it. */
export const linkOf = (kind: MusicKind, { id, title }: Work) => ({
  linkedMusic: title,
  linkedMusicId: id,
  linkedMusicType: kind,
});

export const linkTo = (kind: MusicKind, work: Work): void => changeLink(linkOf(kind, work));

export const unlink = (): void =>
  changeLink({ linkedMusic: null, linkedMusicId: null, linkedMusicType: null });

/** The linked music was deleted or taken down while the design was unfinished. */
export function isLinkGone({ linkedMusicId: id, linkedMusicType }: MerchDraft): boolean {
  const work = id != null && (linkedMusicType === 'album' ? projectWith(id) : songWith(id));
  return id != null && (!work || isGone(work));
}

export const isLinked = (
  { linkedMusicType, linkedMusicId }: MerchDraft,
  kind: MusicKind,
  work: Work,
): boolean => linkedMusicType === kind && sameId(linkedMusicId, work.id);

const ON_SHELF = 24;

/** Music with a cover: albums first, and released music before the rest. */
export function coversOnShelf(): (Work & { coverArt: string })[] {
  const seen = new Set<string>();
  const works = (['album', 'song'] as const).flatMap(musicCatalog).flatMap((work) => {
    if (!work.coverArt || seen.has(work.coverArt)) return [];
    seen.add(work.coverArt);
    return { ...work, coverArt: work.coverArt };
  });
  return works.sort(outFirst).slice(0, ON_SHELF);
}
