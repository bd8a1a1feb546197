import { pick, uniform, whole } from '../../core/chance';
import { nextId } from '../../core/ids';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { DepartmentSlot, LabelStaff, OwnedLabel } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { payFromBank, spendFromBank } from './bank';
import { lblMoney } from './money-text';
import { lblGainMgmt, lblGainXp } from './standing';
import { type DeptKey, LBL_DEPTS, LBL_FIRST, LBL_LAST, LBL_TRAITS } from './tables.data';

export const emptySlot = (): DepartmentSlot => ({ hired: null, candidates: [], scoutedWeek: 0 });

export const slotOf = (label: OwnedLabel, key: DeptKey): DepartmentSlot => (label.depts[key] ??= emptySlot());

export const deptOf = (key: DeptKey) => LBL_DEPTS.find((dept) => dept.key === key)!;

/** The head of a department. */
export const lblStaff = (label: OwnedLabel, key: DeptKey): LabelStaff | null =>
  label.depts[key]?.hired ?? null;

/** 0 if nobody runs it. */
export const lblSkill = (label: OwnedLabel, key: DeptKey): number => lblStaff(label, key)?.skill ?? 0;

export const staffOf = (label: OwnedLabel): LabelStaff[] =>
  LBL_DEPTS.flatMap(({ key }) => lblStaff(label, key) ?? []);

/** Somebody for this department. Without hints, experience and skill are left to chance. */
export function _lblMakeStaff(key: DeptKey, skillHint?: number, expHint?: number): LabelStaff {
  const { base } = deptOf(key);
  const trait = pick(LBL_TRAITS)!;
  const exp = expHint ?? whole(1, 26);
  const skill = within(
    5,
    Math.round(skillHint ?? Math.floor(12 + 2.4 * exp + uniform(0, 26) + trait.skill)),
    99,
  );
  return {
    id: `s${nextId()}`,
    name: `${pick(LBL_FIRST)} ${pick(LBL_LAST)}`,
    dept: key,
    exp,
    skill,
    salary: Math.max(600, Math.round((0.35 * base + 0.014 * base * skill + 240 * exp) * trait.salary)),
    loyalty: within(5, 55 + trait.loyalty + whole(0, 19), 100),
    trait: trait.id,
    traitName: trait.name,
    traitDesc: trait.desc,
    growth: trait.growth,
  };
}

export const lblScoutStaffCost = (key: DeptKey): number => deptOf(key).base * 55;
/** New heads get four weeks of salary when they begin, and when they have to go. */
export const signingFee = ({ salary }: LabelStaff): number => 4 * salary;

/** Finds new candidates. `seen` is the number of the last search that the player saw, so that a double tap pays once. */
export function lblScoutStaff(label: OwnedLabel, key: DeptKey, seen: string | undefined): void {
  const slot = slotOf(label, key);
  if (slot.candidates[0]?.id !== seen) return;
  const fee = lblScoutStaffCost(key);
  payFromBank(label, fee, sentence`A search costs ${lblMoney(fee)}.`);
  slot.candidates = Array.from({ length: whole(15, 30) }, () => _lblMakeStaff(key)).sort(
    (one, other) => other.skill - one.skill,
  );
  slot.scoutedWeek = state.week;
  updateUI();
}

export function lblHireStaff(label: OwnedLabel, key: DeptKey, id: string): void {
  const slot = slotOf(label, key);
  const staff = slot.candidates.find((each) => each.id === id);
  if (!staff) return;
  payFromBank(label, signingFee(staff), 'Signing on costs four weeks of salary.');
  slot.hired = staff;
  slot.candidates = [];
  lblGainMgmt(0.6, 'You built out the team.');
  lblGainXp(label, 30);
  showToast('Hired', sentence`${staff.name} now runs ${deptOf(key).name}.`, 'success');
  updateUI();
}

/** The severance is paid even if the bank can't cover it. */
export function lblConfirmFire(label: OwnedLabel, key: DeptKey, id: string): void {
  const slot = slotOf(label, key);
  const { hired } = slot;
  if (hired?.id !== id) return;
  spendFromBank(label, signingFee(hired));
  slot.hired = null;
  showToast('Let Go', sentence`${hired.name} has left the label.`, 'info');
  updateUI();
}
