import { live } from '../../core/live';
import { open } from '../../core/page';
import type { LabelDecision, OwnedLabel } from '../../core/record/own-label';

export type LabelTab = 'dashboard' | 'studio' | 'artists' | 'office';
export type OfficeSection = 'studio' | 'disc' | 'services' | 'finance' | 'feed' | 'settings';

/** The rooms shown last. They stay the same if another career with a label is opened. */
export const _lblTab = live<LabelTab>('dashboard');
export const _lblOfficeSection = live<OfficeSection>('studio');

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
