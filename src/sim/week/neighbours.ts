import { notBuilt } from '../../core/not-built';
import type { WeeklyEventLog } from './week';

/** What the week asks of other subsystems in the middle of its own phases. They join it in wiring/. */
export interface Neighbours {
  /** Releases never lie in the future. */
  cvtRepairReleaseTimeline(): void;
  /** Snippets and dances spread for a week. */
  cvtProcessViralCampaignWeek(log: WeeklyEventLog): void;
  processJailWeek(): void;
  triggerDeathSequence(): void;
  triggerPoliceEncounter(job: unknown): void;
  /** Whether taxes are waived: nobody pays them in the finished game unless that is switched off. */
  bankTaxExempt(): boolean;
  /** The label acts on its own. */
  _processWeeklyLabelEvents(log: WeeklyEventLog): void;
  cvtTourSellWeek(log: WeeklyEventLog): void;
  cvtTourAutoWeek(log: WeeklyEventLog): void;
  checkLeaks(log: WeeklyEventLog): void;
}

const nobody: Neighbours = {
  cvtRepairReleaseTimeline: notBuilt('cvtRepairReleaseTimeline'),
  cvtProcessViralCampaignWeek: notBuilt('cvtProcessViralCampaignWeek'),
  processJailWeek: notBuilt('processJailWeek'),
  triggerDeathSequence: notBuilt('triggerDeathSequence'),
  triggerPoliceEncounter: notBuilt('triggerPoliceEncounter'),
  bankTaxExempt: () => true,
  _processWeeklyLabelEvents: notBuilt('_processWeeklyLabelEvents'),
  cvtTourSellWeek: notBuilt('cvtTourSellWeek'),
  cvtTourAutoWeek: notBuilt('cvtTourAutoWeek'),
  checkLeaks: notBuilt('checkLeaks'),
};

export let neighbours: Neighbours = nobody;

export function joinWeek(joined: Partial<Neighbours>): void {
  neighbours = { ...nobody, ...joined };
}
