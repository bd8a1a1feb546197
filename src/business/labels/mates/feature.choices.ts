/*
 * Suggests moves with label mates that a simulated player could make. Each idea looks at the
 * current career and returns a tap with its price, or nothing when the move isn't possible now.
 */
import type { Ideas } from '../../../../testing/choice';
import { picture } from '../../../../testing/picture';
import { chance, pick } from '../../../core/chance';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { giftPrice, praiseMate, sendLabelMateGift, startBeefWithMate } from './befriend';
import { beginDraft, draft } from './draft';
import { featureTerms, jointAlbumTerms, proposeCompilation } from './offers';
import { finalizeCollabAndRelease } from './record-together';
import { confirmScoutArtist, findCandidate, scoutingPrice, scoutingRest } from './scouting';

const placeOfMate = () => pick([...state.label.mates.keys()]);

export const choices: Ideas = {
  'send a gift': () => {
    const place = placeOfMate();
    // Compared with `undefined`, because 0 is the place of the first mate.
    return place !== undefined && { price: giftPrice(), tap: () => sendLabelMateGift(place) };
  },
  'speak of a label mate': () => {
    const place = placeOfMate();
    return place !== undefined && { tap: () => (chance(0.8) ? praiseMate(place) : startBeefWithMate(place)) };
  },
  'bring somebody to the label': () => {
    if (!state.label.signed || scoutingRest()) return;
    const candidate = findCandidate();
    return {
      on: candidate.name,
      price: scoutingPrice(),
      isOnce: true,
      tap: () => confirmScoutArtist(candidate),
    };
  },
  'record with label mates': () => {
    const place = placeOfMate();
    if (place === undefined) return;
    const ask = pick([featureTerms, jointAlbumTerms, proposeCompilation]);
    // Asking throws when a mate declines, so it is tried out first.
    if (whyNot(() => ask(place))) return;
    const terms = ask(place);
    // A compilation that nobody joins doesn't throw. `beginDraft` would then return early, and the
    // tap would work with whatever draft was there before.
    if (terms.mates.length === 0) return;
    beginDraft(terms);
    draft.change({ cover: picture() });
    return { on: terms.kind, price: terms.price, isOnce: true, tap: finalizeCollabAndRelease };
  },
};
