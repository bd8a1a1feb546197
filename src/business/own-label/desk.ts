import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { DeptKey, LabelDecision, OwnedLabel } from '../../core/record/own-label';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import { isEligible, SEED } from './found';
import { byUrgency } from './inbox';
import { weeksLeftInBank } from './money';
import { projectOf } from './projects';
import { lblScoutStaffCost, lblStaff } from './staff';
import { LBL_FORMATS, LBL_FOUND_COST } from './tables.data';

export type LabelTab = 'dashboard' | 'studio' | 'artists' | 'office';
export type OfficeSection = 'studio' | 'disc' | 'services' | 'finance' | 'feed' | 'settings';

export const _lblTab = careerMemory<LabelTab>(() => 'dashboard');
export const _lblOfficeSection = careerMemory<OfficeSection>(() => 'studio');

export function showTab(tab: LabelTab, section?: OfficeSection): void {
  if (section) _lblOfficeSection.set(section);
  _lblTab.set(tab);
}

/** Records that are done and wait for the player. */
export const delivered = ({ projects }: OwnedLabel) => projects.filter(({ stage }) => stage === 'ready');

export const waitingOnDesk = (label: OwnedLabel): number => label.inbox.length + delivered(label).length;

/** A decision opens as a card, and the report of the scouts as a page. */
export const lblOpenDecision = ({ id, kind }: LabelDecision): void =>
  kind === 'shortlist' ? open('label-shortlist', { id }) : open('decideForLabel', { id });

export interface Move {
  name: string;
  go: () => void;
}

/** Money that nobody has to count. */
const COMFORTABLE = 5_000_000;

/** Without these, no record of a new label earns what it costs. */
const HEADS: readonly (readonly [DeptKey, find: (price: string) => string])[] = [
  ['promo', (price) => sentence`Find a head of promotion · ${price}`],
  ['creative', (price) => sentence`Find a creative director · ${price}`],
  ['dist', (price) => sentence`Find a head of distribution · ${price}`],
];

/** Whoever is signed elsewhere also needs somebody who keeps that label from hearing of this one. */
const COUNSEL: (typeof HEADS)[number] = ['legal', (price) => sentence`Find a label counsel · ${price}`];

/** What a label that is still being set up needs next. Null once it runs. */
export function nextMove(label: OwnedLabel): Move | null {
  const [done] = delivered(label);
  if (done)
    return { name: sentence`Hear “${done.title}”`, go: () => open('reviewLabelProject', { id: done.id }) };
  if (isShortOfMoney(label)) return null;
  if (!lblStaff(label, 'anr')) {
    const price = formatMoney(lblScoutStaffCost('anr'));
    return { name: sentence`Find a head of A&R · ${price}`, go: () => open('label-dept', { dept: 'anr' }) };
  }
  const report = label.inbox.find(({ kind }) => kind === 'shortlist');
  if (label.roster.length === 0 && report) {
    return { name: 'See who they found', go: () => lblOpenDecision(report) };
  }
  const heads = state.label.signed ? [...HEADS, COUNSEL] : HEADS;
  const missing = label.roster.length > 0 && heads.find(([dept]) => !lblStaff(label, dept));
  if (missing && label.bank > COMFORTABLE) {
    const [dept, find] = missing;
    return { name: find(formatMoney(lblScoutStaffCost(dept))), go: () => open('label-dept', { dept }) };
  }
  const free = label.roster.find(({ name }) => !projectOf(label, name));
  if (free && label.releases.length === 0) {
    const name = sentence`Make their first single · ${formatMoney(LBL_FORMATS[0].cost)}`;
    return { name, go: () => open('commissionForLabel', { artist: free.name }) };
  }
  return null;
}

const SOON = 8;

/** Whether the label has to save money or get some before it can think of anything else. */
export function isShortOfMoney(label: OwnedLabel): boolean {
  const weeks = weeksLeftInBank(label);
  return label.bank < LBL_FORMATS[0].cost || (weeks !== null && weeks < SOON);
}

/** What the rest of the game says about the label. */
export function labelInvitation(): Invitation | undefined {
  const label = state.ownedLabel;
  if (!label) return foundingInvitation();
  const go = () => open('openMyLabel');
  const weeks = weeksLeftInBank(label);
  if (weeks !== null && weeks < SOON) {
    const why = sentence`At this rate, ${label.name} will soon run out of money.`;
    return { call: 'Bank is running low', advice: { name: 'Look after your label', why, go } };
  }
  const cards = waitingOnDesk(label);
  const urgent = byUrgency(label).find(({ kind }) => kind !== 'shortlist');
  const why = urgent ? sentence`${urgent.title}. ${urgent.blurb}` : reasonToCome(label);
  if (cards === 0 && !why) return undefined;
  const decide = () => {
    go();
    if (urgent) lblOpenDecision(urgent);
  };
  return {
    call: cards === 0 ? 'Needs you' : cards === 1 ? '1 decision' : sentence`${cards} decisions`,
    advice: why ? { name: 'Sit down at your desk', why, go: decide } : undefined,
  };
}

/** The scouts find somebody every week. Only a label that needs artists has to look at each list. */
function reasonToCome(label: OwnedLabel): string | undefined {
  const isNew = label.releases.length === 0 || label.roster.length === 0;
  return delivered(label).length > 0 || isNew ? nextMove(label)?.name : undefined;
}

/** A label is a work of love, so it is only proposed to those who can spare half of their money. */
function foundingInvitation(): Invitation | undefined {
  if (!isEligible() || state.cash < 2 * (LBL_FOUND_COST + SEED.usual)) return undefined;
  return {
    call: 'Found your own',
    advice: {
      name: 'Found your own label',
      why: 'You have the money and the name for it. Sign artists and release their records.',
      go: () => open('openMyLabel'),
    },
  };
}
