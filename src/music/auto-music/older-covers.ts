import { saveGame } from '../../core/page';
import { state } from '../../core/state';
import { forThisCareer, later } from '../../core/this-career';
import { isOffline } from '../../platform/device';
import { validCoverUrl } from './cover-address';
import { firstCover } from './covers';

/** Waits until the career is on the screen. */
export const keepOlderCovers = () => later(1_000, () => cacheOlderImports().catch(() => {}));

/** Older imports only stored the address of their cover. This downloads the pictures one by one. */
export async function cacheOlderImports(): Promise<void> {
  if (isOffline()) return;
  const works = [
    ...state.projects.map((work) => ({ work, source: work.albumMeta?.autoMusicSource })),
    ...state.songs.map((work) => ({ work, source: work.autoMusicSource })),
  ].filter(({ work, source }) => source && validCoverUrl(work.coverArt));

  let kept = 0;
  let failures = 0;
  for (const { work, source } of works) {
    const address = work.coverArt!;
    const cover = await forThisCareer(firstCover([address, ...source!.coverAlternates]).catch(() => null));
    failures = cover ? 0 : failures + 1;
    if (failures === 2) break;
    // The player may have chosen another cover in the meantime.
    if (!cover || work.coverArt !== address) continue;
    work.coverArt = cover;
    kept += 1;
    if (kept % 5 === 0) saveGame();
  }
  if (kept > 0) saveGame();
}
