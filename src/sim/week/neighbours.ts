import type { Job } from '../../core/record/life';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import type { WeeklyEventLog } from './week';

/** What the weekly simulation needs from other subsystems while it runs. `wiring/` connects them. */
export interface Neighbours {
  /** Corrects songs whose release week lies in the future. */
  cvtRepairReleaseTimeline(): void;
  /** Works out one week of the snippet and dance campaigns. */
  cvtProcessViralCampaignWeek(log: WeeklyEventLog): void;
  /** If one of these handles the week, it ends there. `false` means that it had nothing to do, and the week goes on. */
  processJailWeek(): unknown;
  triggerDeathSequence(): unknown;
  /** The streams planned for a forced hit this week. Undefined for all other songs. */
  getForceHitWeeklyTarget(song: Song): number | undefined;
  /** True if the police scene has opened. */
  triggerPoliceEncounter(job: Job): boolean | undefined;
  /** Whether the player pays no taxes. They never do in the finished game; only tests of the taxes say otherwise. */
  bankTaxExempt(): boolean;
  /** The player's label acts on its own. Returns how many of the week's streams still count for the buzz. */
  _processWeeklyLabelEvents(streams: number): number;
  cvtTourSellWeek(): void;
  cvtTourAutoWeek(log: WeeklyEventLog): void;
  checkLeaks(log: WeeklyEventLog): void;
  getPlayerAwardWinCount(): number;
  /** The critics review a song. */
  createReview(song: Song): void;
  triggerEventInvite(): void;
  /** A name for an artist who is not in the charts. */
  inventedArtist(): string;

  /** Sells the store's products and returns the income in dollars. */
  sellMerch(): number;
}

const nothing = () => undefined;

/** The answers if a neighbour is not connected or has failed. */
const nobody: Neighbours = {
  cvtRepairReleaseTimeline: nothing,
  cvtProcessViralCampaignWeek: nothing,
  // Whatever goes wrong there, an inmate has no ordinary week, and a dead artist has none at all.
  processJailWeek: nothing,
  triggerDeathSequence: nothing,
  getForceHitWeeklyTarget: nothing,
  triggerPoliceEncounter: nothing,
  bankTaxExempt: () => true,
  _processWeeklyLabelEvents: (streams) => streams,
  cvtTourSellWeek: nothing,
  cvtTourAutoWeek: nothing,
  checkLeaks: nothing,
  getPlayerAwardWinCount: () => state.myAwards.length,
  createReview: nothing,
  triggerEventInvite: nothing,
  inventedArtist: () => 'Somebody New',
  sellMerch: () => 0,
};

export let neighbours: Neighbours = nobody;

/** Connects the neighbours. If one fails during a week, the error is logged and its answer from `nobody` is used. */
export function setNeighbours(joined: Partial<Neighbours>): void {
  const doors = Object.entries({ ...nobody, ...joined }) as [keyof Neighbours, Door][];
  neighbours = Object.fromEntries(doors.map(([name, ask]) => [name, guarded(name, ask)])) as never;
}

type Door = (...asked: unknown[]) => unknown;

const guarded =
  (name: keyof Neighbours, ask: Door): Door =>
  (...asked) => {
    try {
      const answer = ask(...asked);
      // A value that isn't a finite number would stay in the career for good.
      const parts = typeof answer === 'object' && answer !== null ? Object.values(answer) : [];
      if (isNoFigure(answer) || parts.some(isNoFigure)) throw new Error('That is no figure');
      return answer;
    } catch (error) {
      console.error(`[the week] "${name}" failed`, error);
      return (nobody[name] as Door)(...asked);
    }
  };

const isNoFigure = (value: unknown): boolean => typeof value === 'number' && !Number.isFinite(value);
