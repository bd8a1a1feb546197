/*
 * Builds the dashboard's note about open applications: how many festivals are open, and a
 * suggestion to apply where the odds are highest. With none open there is no note at all.
 */
import { capitalised, withArticle } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import { fesDecisionWeek, fesYear, monthOf } from './calendar';
import { fesById } from './catalogue.data';
import { fesOdds } from './pull';

/** With a lower chance in percent, the dashboard doesn't suggest a festival. */
const WORTH_A_TRY = 25;

/** Festivals that accept applications now. Suggests the one with the best chance. */
export function openWindows(): Invitation | undefined {
  // An entry whose festival isn't in the catalogue is dropped here, so it isn't counted either.
  const festivals = state.fes.entries
    .filter(({ status, year }) => status === 'open' && year === fesYear())
    .flatMap(({ fid }) => fesById(fid) ?? []);
  const [best] = festivals
    .map((festival) => ({ festival, odds: fesOdds(festival) }))
    .sort((one, other) => other.odds - one.odds);
  if (!best) return undefined;
  const { festival, odds } = best;
  // The count stays even when the advice is left out: best odds of 24 give the number alone, and
  // 25 is enough for a suggestion.
  return {
    call: `${festivals.length} open`,
    advice:
      odds < WORTH_A_TRY
        ? undefined
        : {
            name: `Apply to ${festival.name}`,
            why: `${capitalised(withArticle(`${odds}% chance`))} of a slot as things stand. They decide in ${monthOf(fesDecisionWeek(festival))}.`,
            go: () => open('fesOpenDetail', { id: festival.id }),
          },
  };
}
