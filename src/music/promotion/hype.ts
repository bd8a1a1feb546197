import { count } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

type Hyped = Pick<Song | Project, 'promotionBudget' | '_mogulPromotionFloor' | '_mogulPromoCaptureDepth'>;

/** Raises the hype of an unreleased song or album. Always use this. Hype has no limit. */
export function raiseHype(item: Hyped, hype: number): void {
  item.promotionBudget = count(item.promotionBudget) + Math.floor(count(hype));
  item._mogulPromotionFloor = Math.max(count(item._mogulPromotionFloor), item.promotionBudget);
}

/** Gives unreleased music its highest hype back, if something has lowered it since. */
export function keepHype(): void {
  for (const work of [...state.songs, ...state.projects]) {
    if (work.status === 'released' || count(work._mogulPromoCaptureDepth) > 0) continue;
    const hype = Math.max(count(work.promotionBudget), count(work._mogulPromotionFloor));
    // Most songs have none, and a field for each of them would make the save longer.
    if (hype > 0) work.promotionBudget = work._mogulPromotionFloor = hype;
  }
}
