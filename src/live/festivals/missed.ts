import { fesById } from './catalogue.data';
import { fesNewsNight } from './desk/night-article';
import { fesEnsure, moveStanding } from './record';

/** Every show that is due this week is missed, because the artist can't come. The festivals don't forget it. */
export function missFestivals(): void {
  const fes = fesEnsure();
  for (const entry of fes.entries) {
    if (entry.status !== 'awaiting_night') continue;
    Object.assign(entry, { status: 'flopped', result: 'no-show', score: 0 });
    moveStanding(entry.fid, -3);
    const festival = fesById(entry.fid);
    if (festival) fesNewsNight(festival, 'noshow', 0, entry.slot ?? 'Undercard');
  }
  fes.night = null;
}
