/*
 * Offers moves on paid campaigns and blueprints, as a table of functions that look at the current
 * state. Each returns nothing when its move is impossible, or a description with a `tap` that
 * carries it out. Drawing up an offer leaves the state alone; only `tap` calls the functions that
 * change it. Works and campaigns are drawn with `pick`, so two calls can make different offers.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { state } from '../../core/state';
import { forgetBlueprint, mogulApplyBlueprint, mogulSaveBlueprint, STEPS } from './blueprints';
import { mogulActivateBlueprint, mogulDeleteBlueprint, mogulToggleBlueprint } from './campaigns';
import { gainOf } from './gain';
import { targetOf, worksToPush } from './target';

export const choices: Ideas = {
  'start a paid campaign': () => {
    const work = pick(worksToPush());
    // Below zero cash not even a free campaign gets through a week, because the weekly run asks
    // for cash of at least the budget.
    if (!work || state.cash < 0) return;
    // With $25,099 in cash the three shares give $0, $250 or $2,509 a week.
    const weeklyBudget = Math.floor(state.cash * pick([0, 0.01, 0.1]));
    const push = { intensity: 'Major', platform: 'Radio', weeklyBudget } as const;
    const gain = gainOf(work, push);
    const plan = { ...push, target: targetOf(work), weeks: 3, beside: state.mogulBlueprintCampaigns };
    // Price and pay are both those of a single week, though the plan lasts three. Unreleased music
    // brings demand instead of income, so it pays 0.
    return {
      on: work.title,
      price: { cash: weeklyBudget, bookedAs: 'Promotion' },
      pays: gain.isOut ? gain.income : 0,
      isOnce: true,
      tap: () => mogulActivateBlueprint(plan),
    };
  },
  'pause a paid campaign': () => {
    const campaign = pick(state.mogulBlueprintCampaigns);
    if (!campaign) return;
    // The new value comes from what was seen here, not from the campaign at the time of the tap. A
    // paused campaign is switched on by this same move.
    const { id, active, title } = campaign;
    return { on: title, isOnce: true, tap: () => mogulToggleBlueprint(id, !active) };
  },
  'delete a paid campaign': () => {
    const campaign = pick(state.mogulBlueprintCampaigns);
    return campaign && { on: campaign.title, isOnce: true, tap: () => mogulDeleteBlueprint(campaign.id) };
  },
  'save a promotion blueprint': () => {
    const name = `Plan ${state.week}`;
    // The steps are copied, so the draft has a list of its own and a change to it can't reach
    // `STEPS`.
    const draft = { name, intensity: 'Balanced', budget: 2_000, steps: [...STEPS] };
    return { on: name, tap: () => mogulSaveBlueprint(draft) };
  },
  'delete a promotion blueprint': () => {
    const blueprint = pick(state.mogulBlueprints);
    return blueprint && { on: blueprint.name, isOnce: true, tap: () => forgetBlueprint(blueprint.id) };
  },
  'apply a promotion blueprint': () => {
    const blueprint = pick(state.mogulBlueprints);
    const work = pick(worksToPush());
    if (!blueprint || !work) return;
    return { on: work.title, isOnce: true, tap: () => mogulApplyBlueprint(blueprint.id, targetOf(work)) };
  },
};
