import { notBuilt } from '../../core/not-built';
import type { MerchDemandSignals, MerchItem, ScheduledVideo } from '../../core/record/catalogue';
import type { Job } from '../../core/record/life';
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
  processJailWeek(): void;
  triggerDeathSequence(): void;
  /** The streams that a forced hit will have this week; nothing for other songs. */
  getForceHitWeeklyTarget(song: Song, age: number): number | undefined;
  /** What the campaign of the player's own label makes of a song's streams, and which services it favours. */
  lblBoostWeeklyStreams(song: Song, streams: number): number;
  lblApplyCampaignPlatformMix(song: Song, split: PlatformStreams): void;
  /** True when the police have the player's whole attention. */
  triggerPoliceEncounter(job: Job): boolean | undefined;
  /** Whether taxes are waived: nobody pays them in the finished game unless that is switched off. */
  bankTaxExempt(): boolean;
  /** The label acts on its own. */
  _processWeeklyLabelEvents(log: WeeklyEventLog): void;
  cvtTourSellWeek(log: WeeklyEventLog): void;
  cvtTourAutoWeek(log: WeeklyEventLog): void;
  checkLeaks(log: WeeklyEventLog): void;
  getPlayerAwardWinCount(): number;
  openAwardSeasons(weekOfYear: number): void;
  generateSoundifyWrapped(year: number): void;
  createReview(song: Song, kind: 'song'): void;
  triggerEventInvite(): void;
  /** A name for somebody whom the charts don't know. */
  inventedArtist(): string;

  /** More people wait for a song that is not out. */
  raiseHype(song: Song, hype: number): void;
  /** What the choices of its makers add to a video's views. */
  videoProductionMultiplier(video: ScheduledVideo): number;
  getMerchDemandSignals(item: MerchItem): MerchDemandSignals;
  merchUnitCost(type: string): number;
  /** A pressing has sold; its edition and album count it. */
  cvtRecordVinylSale(item: MerchItem, units: number, isPreorder: boolean): void;
  _checkMerchMilestones(): void;
}

/** Until the merch store knows better: nothing speaks for a product, and nothing against it. */
const STEADY: MerchDemandSignals = {
  audienceScore: 50,
  energyScore: 50,
  musicScore: 50,
  playerMultiplier: 1,
  musicMultiplier: 1,
  campaignMultiplier: 1,
  campaignActive: false,
  demandMultiplier: 1,
  weeklyStreams: 0,
  totalStreams: 0,
  sourceLabel: '',
  tone: 'Steady',
};

const nobody: Neighbours = {
  cvtRepairReleaseTimeline: notBuilt('cvtRepairReleaseTimeline'),
  cvtProcessViralCampaignWeek: notBuilt('cvtProcessViralCampaignWeek'),
  processJailWeek: notBuilt('processJailWeek'),
  triggerDeathSequence: notBuilt('triggerDeathSequence'),
  getForceHitWeeklyTarget: notBuilt('getForceHitWeeklyTarget'),
  lblBoostWeeklyStreams: (_song, streams) => streams,
  lblApplyCampaignPlatformMix: notBuilt('lblApplyCampaignPlatformMix'),
  triggerPoliceEncounter: notBuilt('triggerPoliceEncounter'),
  bankTaxExempt: () => true,
  _processWeeklyLabelEvents: notBuilt('_processWeeklyLabelEvents'),
  cvtTourSellWeek: notBuilt('cvtTourSellWeek'),
  cvtTourAutoWeek: notBuilt('cvtTourAutoWeek'),
  checkLeaks: notBuilt('checkLeaks'),
  getPlayerAwardWinCount: () => state.myAwards.length,
  openAwardSeasons: notBuilt('openAwardSeasons'),
  generateSoundifyWrapped: notBuilt('generateSoundifyWrapped'),
  createReview: notBuilt('createReview'),
  triggerEventInvite: notBuilt('triggerEventInvite'),
  inventedArtist: () => 'Somebody New',
  raiseHype: notBuilt('raiseHype'),
  videoProductionMultiplier: () => 1,
  getMerchDemandSignals: () => STEADY,
  merchUnitCost: () => 7,
  cvtRecordVinylSale: notBuilt('cvtRecordVinylSale'),
  _checkMerchMilestones: notBuilt('_checkMerchMilestones'),
};

export let neighbours: Neighbours = nobody;

export function joinWeek(joined: Partial<Neighbours>): void {
  neighbours = { ...nobody, ...joined };
}

/** For neighbours that the week can do without: what goes wrong there is logged, and the week goes on. */
export function letAct(name: '_processWeeklyLabelEvents' | 'checkLeaks', log: WeeklyEventLog): void {
  try {
    neighbours[name](log);
  } catch (error) {
    console.error(`[the week] "${name}" failed`, error);
  }
}
