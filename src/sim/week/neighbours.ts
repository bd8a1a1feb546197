import { notBuilt } from '../../core/not-built';
import type { Job } from '../../core/record/life';
import type { MerchItem } from '../../core/record/merch';
import type { Song } from '../../core/record/song';
import type { PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import type { WeeklyEventLog } from './week';

/** What the week asks of other subsystems in the middle of its own phases. They join it in wiring/. */
export interface Neighbours {
  /** Releases never lie in the future. */
  cvtRepairReleaseTimeline(): void;
  /** Snippets and dances spread for a week. */
  cvtProcessViralCampaignWeek(log: WeeklyEventLog): void;
  /** These two end the week. Only where they answer `false`, nobody came, and it goes on like any other. */
  processJailWeek(): unknown;
  triggerDeathSequence(): unknown;
  /** The streams that a forced hit will have this week; nothing for other songs. */
  getForceHitWeeklyTarget(song: Song, age: number): number | undefined;
  /** What the campaign of the player's own label makes of a song's streams, and which services it favours. */
  lblBoostWeeklyStreams(song: Song, streams: number): number;
  lblApplyCampaignPlatformMix(song: Song, split: PlatformStreams): void;
  /** True when the police have the player's whole attention. */
  triggerPoliceEncounter(job: Job): boolean | undefined;
  /** Whether taxes are waived: nobody pays them in the finished game unless that is switched off. */
  bankTaxExempt(): boolean;
  /** The label acts on its own. Answers how many of the week's streams still make people talk. */
  _processWeeklyLabelEvents(streams: number): number;
  cvtTourSellWeek(log: WeeklyEventLog): void;
  cvtTourAutoWeek(): void;
  /** What a week without a show tells of the tour. */
  newsFromTheRoad(): string;
  checkLeaks(log: WeeklyEventLog): void;
  getPlayerAwardWinCount(): number;
  openAwardSeasons(weekOfYear: number, log: WeeklyEventLog): void;
  generateSoundifyWrapped(year: number): void;
  createReview(song: Song, kind: 'song'): void;
  triggerEventInvite(): void;
  /** A name for somebody whom the charts don't know. */
  inventedArtist(): string;
  /** What the player could have done, after a week in which there was nothing to listen to. */
  whatWasMissing(): string;

  /** What the store takes in the week, in dollars. */
  sellMerch(): number;
  /** A pressing has sold; its edition and album count it. */
  cvtRecordVinylSale(item: MerchItem, units: number, isPreorder: boolean): void;
}

const nothing = () => undefined;

/** What they answer where nobody lives, or where something went wrong. */
const nobody: Neighbours = {
  cvtRepairReleaseTimeline: nothing,
  cvtProcessViralCampaignWeek: nothing,
  processJailWeek: notBuilt('processJailWeek', false),
  triggerDeathSequence: notBuilt('triggerDeathSequence', false),
  getForceHitWeeklyTarget: notBuilt('getForceHitWeeklyTarget'),
  lblBoostWeeklyStreams: (_song, streams) => streams,
  lblApplyCampaignPlatformMix: notBuilt('lblApplyCampaignPlatformMix'),
  triggerPoliceEncounter: notBuilt('triggerPoliceEncounter'),
  bankTaxExempt: () => true,
  _processWeeklyLabelEvents: (streams) => streams,
  cvtTourSellWeek: nothing,
  cvtTourAutoWeek: nothing,
  newsFromTheRoad: () => '',
  checkLeaks: nothing,
  getPlayerAwardWinCount: () => state.myAwards.length,
  openAwardSeasons: nothing,
  generateSoundifyWrapped: notBuilt('generateSoundifyWrapped'),
  createReview: notBuilt('createReview'),
  triggerEventInvite: notBuilt('triggerEventInvite'),
  inventedArtist: () => 'Somebody New',
  whatWasMissing: () => '',
  sellMerch: () => 0,
  cvtRecordVinylSale: notBuilt('cvtRecordVinylSale'),
};

export let neighbours: Neighbours = nobody;

/** A neighbour that fails spoils no week: the fault is logged, and the week goes on as if nobody lived there. */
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
      // It would stay in the career for good.
      if (Object.values({ answer, ...Object(answer) }).some(isNoFigure)) throw new Error('That is no figure');
      return answer;
    } catch (error) {
      console.error(`[the week] "${name}" failed`, error);
      return (nobody[name] as Door)(...asked);
    }
  };

const isNoFigure = (value: unknown): boolean => typeof value === 'number' && !Number.isFinite(value);
