/*
 * Plays a label for 104 weeks the way a player would who follows the desk's main buttons, and
 * checks that it ends with over a million in the bank, a profitable last week and artists on the
 * roster. Each week the taps come first, then the clock moves on and the label's week is
 * processed. The page recorder links the two halves: a move opens a page, and the test reads which
 * one and does what that page's button would do.
 */
import { afterEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { seeded, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { DeptKey, FormatId, LabelDecision, OwnedLabel } from '../../core/record/own-label';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { isSafeAdvance } from './delegation';
import { nextMove } from './desk';
import { isWorthSigning, outlookFor } from './forecast';
import { confirmFoundLabel, newFoundation } from './found';
import { byUrgency, checkAnswer, isFirstAdvised, lblResolve } from './inbox';
import { lblReleaseProject, lblStartProject } from './projects';
import { hireHead, lblSignFromShortlist } from './scouting';
import { bestValue, lblScoutStaff, slotOf } from './staff';
import { LBL_FORMATS } from './tables.data';
import { processLabelEconomics } from './week';

afterEach(() => setChance(Math.random));

/** Somebody who taps the main button of each page, and nothing that is shown as a loss. */
function tapMainButtons(label: OwnedLabel): void {
  const page = recordPage();
  // The keys are the names under which the recorder notes an opened page or action. They must
  // match what the desk's moves open, because a name without an entry here makes the call below
  // throw.
  const pages: Record<string, (of: { dept: DeptKey; artist: string; id: string }) => void> = {
    'label-dept': ({ dept }) => {
      lblScoutStaff(label, dept, undefined);
      hireHead(label, dept, bestValue(slotOf(label, dept).candidates)!.id);
    },
    'label-shortlist': ({ id }) => offer(label, label.inbox.find((card) => card.id === id)!),
    commissionForLabel: ({ artist: name }) => {
      const artist = label.roster.find((each) => each.name === name)!;
      const pays = (id: FormatId, cost: number) =>
        outlookFor(label, artist, LBL_FORMATS.find((format) => format.id === id)!).likely > cost;
      // Takes the first format in the table whose likely income is above its cost, which need not
      // be the most profitable one. If none pays, nothing is started.
      const format = LBL_FORMATS.find(({ id, cost }) => pays(id, cost));
      if (format) lblStartProject(label, name, format.id);
    },
    reviewLabelProject: ({ id }) => lblReleaseProject(label, id),
  };
  // A tap may change nothing, for example when no prospect is worth an offer, and the desk may
  // then suggest the same move again. The limit of ten keeps such a week from going on forever.
  for (let tap = 0; tap < 10; tap++) {
    const move = nextMove(label);
    if (!move) break;
    move.go();
    const [name, of] = page.opened.pop()!;
    pages[name]!(of as never);
  }
  for (const card of byUrgency(label)) {
    const isBright = isFirstAdvised(label, card) && !whyNot(() => checkAnswer(card, 'a'));
    // An expiring contract gets 'c', which lets it lapse for free, because 'b' on that card is the
    // dearer extension. For the other kinds 'b' is the answer that pays nothing.
    if (card.kind === 'shortlist') offer(label, card);
    else lblResolve(label, card.id, isBright ? 'a' : card.kind === 'expiry' ? 'c' : 'b');
  }
}

function offer(label: OwnedLabel, { id, list }: LabelDecision): void {
  const affordable = list.filter(({ advance }) => isSafeAdvance(label, advance));
  const best = affordable.toSorted((one, other) => other.talent - one.talent)[0];
  if (!best || !isWorthSigning(label, best)) return;
  lblSignFromShortlist(label, id, best.name, best.interest);
}

test.each([1, 2, 3, 4, 5].flatMap((seed) => [[seed, false] as const, [seed, true] as const]))(
  'whoever follows the main buttons has a label that earns money after two years, %d, signed elsewhere: %s',
  (seed, signed) => {
    // The seed leaves out `signed`, so both runs of a number begin with the same luck.
    setChance(seeded(`first years ${seed}`));
    useCareer(career({ name: 'Ida Marlow', cash: 120_000_000, careerLevel: 5, fans: 1_000_000 }));
    Object.assign(state.label, { signed, name: 'Harbour Lights', relationship: 80 });
    CHART_DATA.songs = [];
    confirmFoundLabel({ ...newFoundation(), name: 'Undertow' });
    const label = state.ownedLabel!;
    for (let week = 1; week <= 104; week++) {
      tapMainButtons(label);
      state.week += 1;
      processLabelEconomics();
    }
    expect(label.bank).toBeGreaterThan(1_000_000);
    expect(label.history.at(-1)!.net).toBeGreaterThan(0);
    expect(label.roster.length).toBeGreaterThan(0);
  },
);
