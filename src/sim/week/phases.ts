/*
 * Turns one week into the next by listing its steps as pairs of a name and a function.
 * `processNextWeek` walks the list from top to bottom and hands the same `Week` object to each
 * function, so a phase can use what earlier ones have left there or in the shared state. The order
 * is therefore part of the rules. The names matter, too: if a phase throws, its name goes into the
 * error message, after the career has been restored. A phase ends the week early by returning
 * exactly "stopped", and other results are ignored.
 */
import { recordAlbumDebuts, sellAlbumCopies } from './album-sales';
import { appsPublish, haveAppsWeek, startAppsWeek } from './apps-week';
import { growFans, moveAudience } from './audience';
import { startTotals, startWeek, stopForJailOrDeath, weighWeek } from './begin-week';
import { settleCashAndBuzz } from './cash-and-buzz';
import { advanceDate } from './date-advance';
import { endWeek } from './end-of-week';
import { shareIncome } from './label-and-tax';
import { payUpkeep, work } from './life-and-work';
import { payInterest } from './loan-interest';
import { neighbours } from './neighbours';
import { pruneLists } from './prune-lists';
import { playSongs } from './song-streams';
import { turnMonth } from './turn-month';
import type { Week } from './week';
import { askEverybody } from './weekly-hooks';

/**
 * The phases of a week in order. If one returns "stopped", the week ends there because the artist is in jail or has
 * died.
 */
export const PHASES: readonly (readonly [name: string, run: (week: Week) => unknown])[] = [
  ['the past is in order, and the week starts from here', startWeek],
  ['lists keep what is newest', pruneLists],
  ['totals start at nothing', startTotals],
  ['jail, the police and death have the first word', stopForJailOrDeath],
  ['luck, spam and buzz set what a week is worth', weighWeek],
  ['every released song is played', playSongs],
  ['albums sell copies', sellAlbumCopies],
  ['albums have their official debut', recordAlbumDebuts],
  ['music videos come out', appsPublish.run],
  ['the player pays for their life', payUpkeep],
  ['the bank takes its interest', payInterest],
  ['the player works, tours and is on the radio', work],
  [
    'merch sells',
    (week) => {
      // `sellMerch` is looked up when the phase runs, not when this list is built, so it may be
      // set after this module has loaded.
      week.merchEarnings = neighbours.sellMerch();
    },
  ],
  ['the apps look at the week', startAppsWeek],
  ['followers come, posts and clips earn', haveAppsWeek],
  ['the label and the state take their share', shareIncome],
  ['the date moves on', advanceDate],
  ['a new month is accounted for', turnMonth],
  ['cash, energy and buzz are settled', settleCashAndBuzz],
  ['fans come', growFans],
  ['fans go, listeners come and go', moveAudience],
  ['everybody else has their week', askEverybody],
  ['the player reads what happened', endWeek],
];
