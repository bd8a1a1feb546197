/*
 * Offers the festival decisions that an automatic player can take: apply, play a night, or turn a
 * festival down. Each function returns something falsy while its decision isn't available, and
 * otherwise the target and a `tap` that carries it out.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { fesConfirmDecline, fesSubmit } from './apply';
import { fesYear } from './calendar';
import { fesNightRide, fesNightRides } from './night/arrival';
import { fesNightEncounter, sceneNow } from './night/backstage';
import { fesNight, fesNightOpen, fesPendingNight, nightAt } from './night/night';
import { fesNightFinish } from './night/outcome';
import { fesNightPlay } from './night/set';
import { fesNightCatalogue, fesNightConfirmSet, fesNightToggleSong } from './night/setlist';
import { fesNightSiteChoice } from './night/site';

/** The energy for a festival show. */
const A_SET = 35;

/**
 * Only this year's entries count, so an entry left open from an earlier year is never chosen.
 */
const openWindow = () =>
  pick(state.fes.entries.filter(({ status, year }) => status === 'open' && year === fesYear()));

export const choices: Ideas = {
  'apply to a festival': () => {
    const entry = openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesSubmit(entry.fid) };
  },
  'play a festival night': () => {
    // A player with less energy than the night needs would fail from the start.
    const fid = state.energy >= A_SET && fesPendingNight();
    // The steps follow the order of a night, each one acting on the state that the one before
    // left. The backstage loop runs until the night moves on, however many encounters there are.
    // The cast holds because `tap` is returned only when `fid` is set.
    const tap = () => {
      fesNightOpen(fid as string);
      fesNightRide(pick(fesNightRides())!.id);
      fesNightSiteChoice(pick(['watch', 'walk'] as const));
      while (nightAt('backstage')) fesNightEncounter(sceneNow(fesNight()!).encounter.id, whole(0, 2));
      for (const { id } of fesNightCatalogue().slice(0, whole(0, 4))) fesNightToggleSong(id);
      fesNightConfirmSet();
      fesNightPlay(pick(['straight', 'crowd', 'guest', 'new'] as const));
      fesNightFinish();
    };
    return fid && { on: fid, price: { energy: A_SET }, isOnce: true, tap };
  },
  'turn a festival down': () => {
    // The chance keeps refusals rare, since they compete with applications for the same open
    // entries.
    const entry = chance(0.2) && openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesConfirmDecline(entry.fid) };
  },
};
