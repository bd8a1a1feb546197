/*
 * Gives the tests random things to do with vinyl: press a released album, order another batch of
 * an edition, or release a waiting vinyl-only track. Each idea looks for a subject in the game
 * state and gives back a label with a tap that does the work later, or something falsy when
 * nothing fits. The pressing idea goes through the shared draft and leaves it empty again.
 */
import { anyAlbum, type Ideas } from '../../../../testing/choice';
import { picture } from '../../../../testing/picture';
import { chance, pick } from '../../../core/chance';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { bonusSongs, draft, newDraft, vinylToggleExclusive } from './draft';
import { isEdition } from './editions';
import {
  BATCHES,
  plan,
  pressingPrice,
  QUANTITIES,
  repressPrice,
  vinylManufacture,
  vinylRepress,
} from './press';
import { VINYL_PRESSING_TYPES } from './pressing-types.data';
import { isWaiting, vinylReleaseExclusive, waysOf } from './upload';

const someRecord = () => pick(state.merch.filter(isEdition));

export const choices: Ideas = {
  'press a record': () => {
    const album = anyAlbum();
    if (!album || !isReleased(album)) return;
    const { name } = pick(VINYL_PRESSING_TYPES)!;
    // The toggle below is given a song and no draft, so the draft has to be in the shared store
    // first.
    draft.set({
      ...newDraft(album),
      editionName: 'Blue Edition',
      coverArt: picture(),
      editionType: name,
      quantity: pick(QUANTITIES)!,
    });
    const bonus = chance(0.5) && pick(bonusSongs());
    if (bonus) vinylToggleExclusive(bonus);
    // Read again after the toggle, since the bonus may have changed it. The tap keeps this value,
    // so clearing the store does not harm it.
    const made = draft.value!;
    draft.set(null);
    return {
      on: album.title,
      price: pressingPrice(made, plan(made, album).copies),
      tap: () => vinylManufacture(made),
    };
  },
  'press it again': () => {
    const item = someRecord();
    const copies = pick(BATCHES)!;
    return (
      item && { on: item.name, price: repressPrice(item, copies), tap: () => vinylRepress(item, copies) }
    );
  },
  'release what is only on vinyl': () => {
    const item = someRecord();
    const entry = item && pick((item.vinylData.entries ?? []).filter(isWaiting));
    const way = item && pick(waysOf(item));
    return (
      entry &&
      way && { on: entry.title, isOnce: true, tap: () => vinylReleaseExclusive(item, entry.key, way.id) }
    );
  },
};
