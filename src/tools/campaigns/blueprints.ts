import { addNewest } from '../../core/add-newest';
import { nextId, sameId } from '../../core/ids';
import { count, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { raiseHype } from '../../music/promotion/hype';
import type { Blueprint } from './record';
import { isAlbum, type Target, workOf } from './target';

/** The steps that a release takes into account. */
export const STEPS = ['Pre-saves', 'Teaser', 'Press'] as const;

/** How viral a work gets at least, by the intensity of the blueprint. */
export const VIRALITY = { Major: 82, Balanced: 68, Light: 55 } as const;

const DEMAND_A_STEP = 900;
const HYPE_A_STEP = 240;

export type BlueprintDraft = Omit<Blueprint, 'id'>;

/** Whole dollars that the player has. */
const affordable = (budget: number): number =>
  within(0, Math.floor(count(budget)), Math.max(0, Math.floor(state.cash)));

export function mogulSaveBlueprint(draft: BlueprintDraft): void {
  const name = draft.name.trim() || 'Campaign';
  const known = state.mogulBlueprints.find((each) => each.name === name);
  if (known) throw new Refusal('Name Taken', sentence`You already have a blueprint called ${name}.`);
  addNewest('mogulBlueprints', {
    ...draft,
    id: `bp_${nextId()}`,
    name,
    budget: affordable(draft.budget),
    steps: [...draft.steps],
  });
  showToast('Blueprint Saved', sentence`${name} is ready to reuse.`, 'success');
  updateUI();
}

/**
 * Prepares the promotion of an unreleased work as the blueprint says. Only the first blueprint of a work adds demand and
 * hype, because it costs nothing.
 */
export function mogulApplyBlueprint(id: string, target: Target): void {
  const blueprint = state.mogulBlueprints.find((each) => sameId(each.id, id));
  const work = workOf(target);
  if (!blueprint || !work) return;
  if (isReleased(work)) throw new Refusal('Already Released', 'A blueprint prepares a release.');
  const { name, budget, intensity, steps } = blueprint;
  const isFirst = !work.mogulBlueprintId;
  work.mogulBlueprintId = blueprint.id;
  work.promotionBudget = Math.max(count(work.promotionBudget), affordable(budget));
  const virality: Partial<Record<string, number>> = VIRALITY;
  work.socialViralScore = Math.max(count(work.socialViralScore), virality[intensity] ?? VIRALITY.Light);
  const demand = isFirst ? DEMAND_A_STEP * steps.length : 0;
  const hype = isFirst ? HYPE_A_STEP * steps.length : 0;
  if (isAlbum(work)) {
    work.albumSocialDemand = count(work.albumSocialDemand) + demand;
    work.promoHype = count(work.promoHype) + hype;
    const flags = steps.map((step) => [step.toLowerCase().replace(/[^a-z]/g, ''), true]);
    work.promoSettings = { ...work.promoSettings, ...Object.fromEntries(flags) };
  } else {
    work.preReleaseDemand = count(work.preReleaseDemand) + demand;
    raiseHype(work, hype);
  }
  showToast('Blueprint Applied', sentence`${name} now controls ${work.title}.`, 'success');
  updateUI();
}
