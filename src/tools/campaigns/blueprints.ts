import { addNewest } from '../../core/add-newest';
import { typedOr } from '../../core/blank';
import { nextId, sameId } from '../../core/ids';
import { count } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Blueprint } from './record';
import { type Target, workOf } from './target';

/** The steps that a release takes into account. */
export const STEPS = ['Pre-saves', 'Teaser', 'Press'] as const;

/** How viral a work gets at least, by the intensity of the blueprint. */
export const VIRALITY = { Major: 82, Balanced: 68, Light: 55 } as const;

const DEMAND_A_STEP = 900;
const HYPE_A_STEP = 240;

export type BlueprintDraft = Omit<Blueprint, 'id'>;

export function mogulSaveBlueprint(draft: BlueprintDraft): void {
  const name = typedOr(draft.name, 'Campaign');
  addNewest('mogulBlueprints', {
    ...draft,
    id: `bp_${nextId()}`,
    name,
    budget: count(draft.budget),
    steps: [...draft.steps],
  });
  showToast('Blueprint Saved', sentence`${name} is ready to reuse.`, 'success');
  updateUI();
}

/** Promotes a song or an album as the blueprint says, as often as the player likes. */
export function mogulApplyBlueprint(id: string, target: Target): void {
  const blueprint = state.mogulBlueprints.find((each) => sameId(each.id, id));
  const work = workOf(target);
  if (!blueprint || !work) return;
  const { name, budget, intensity, steps } = blueprint;
  const virality: Partial<Record<string, number>> = VIRALITY;
  const flags = steps.map((step) => [step.toLowerCase().replace(/[^a-z]/g, ''), true]);
  Object.assign(work, {
    mogulBlueprintId: blueprint.id,
    promotionBudget: Math.max(count(work.promotionBudget), budget),
    preReleaseDemand: count(work.preReleaseDemand) + DEMAND_A_STEP * steps.length,
    promoHype: count(work.promoHype) + HYPE_A_STEP * steps.length,
    socialViralScore: Math.max(count(work.socialViralScore), virality[intensity] ?? VIRALITY.Light),
    promoSettings: { ...work.promoSettings, ...Object.fromEntries(flags) },
  });
  showToast('Blueprint Applied', sentence`${name} now controls ${work.title}.`, 'success');
  updateUI();
}

/** Removes a blueprint from the library. What it has promoted stays as it is. */
export function forgetBlueprint(id: string): void {
  state.mogulBlueprints = state.mogulBlueprints.filter((each) => !sameId(each.id, id));
  updateUI();
}
