import type { GoneSongs } from '../../common/gone-songs';
import { sameId } from '../../core/ids';
import { isGone, isReleased, wasReleased } from '../../core/record/is-it-out';
import type { MerchItem, VinylEntry } from '../../core/record/merch';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songWith } from '../../music/catalog/find';

/** Keeps the songs that are only on this record off streaming, until the player uploads them. */
export function holdExclusives({
  id,
  status,
  vinylData,
}: Pick<MerchItem, 'id' | 'status' | 'vinylData'>): void {
  for (const { kind, songId, digitalRelease } of vinylData?.entries ?? []) {
    const song = kind === 'exclusive' && !digitalRelease ? songWith(songId!) : undefined;
    if (song) holdForRecord(song, { id, status }, vinylData?.projectId);
  }
}

/** One that is out already stays out. */
function holdForRecord(
  song: Song,
  { id, status }: Pick<MerchItem, 'id' | 'status'>,
  album?: Project['id'] | string,
): void {
  if (isReleased(song) || isGone(song)) return;
  const isAhead = status === 'preorder';
  song.physicalOnly = true;
  song.vinylExclusiveOf = id;
  song.vinylExclusiveProjectId = album ?? null;
  song.physicalReleaseWeek = isAhead ? null : (song.physicalReleaseWeek ?? state.week);
  song.physicalReleaseStatus = isAhead ? 'scheduled' : 'released';
  song.status = isAhead ? 'vinyl-scheduled' : 'vinyl-exclusive';
}

const isHeld = (song: Song): boolean =>
  !wasReleased(song) &&
  (song.physicalOnly === true || song.status === 'vinyl-exclusive' || song.status === 'vinyl-scheduled');

/** The song lies in the vault again, and can come out in any way. */
function giveBack(song: Song): void {
  song.status = 'unreleased';
  song.physicalOnly = false;
  delete song.vinylExclusiveOf;
  delete song.physicalReleaseStatus;
  delete song.physicalReleaseWeek;
}

/** Songs whose record is no longer sold return to the vault. Otherwise no list would show them any more. */
export function returnExclusives(): void {
  const isSold = ({ vinylExclusiveOf }: Song) => state.merch.some(({ id }) => sameId(id, vinylExclusiveOf));
  for (const song of state.songs) if (isHeld(song) && !isSold(song)) giveBack(song);
}

/** Songs that were deleted are on no record any more. */
export function takeOffRecords({ ids }: GoneSongs): void {
  const isLeft = ({ songId, sourceSongId }: VinylEntry) =>
    !ids.has(String(songId)) && !ids.has(String(sourceSongId));
  for (const { vinylData } of state.merch) {
    if (vinylData?.entries) vinylData.entries = vinylData.entries.filter(isLeft);
  }
}
