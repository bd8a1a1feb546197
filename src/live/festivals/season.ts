import { sendMail } from '../../common/mail';
import { worded } from '../../common/worded';
import { chance, pick, uniform } from '../../core/chance';
import { formatNumber } from '../../core/format';
import { count } from '../../core/numbers';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { fesLineup } from './bill';
import { fesApplyWeek, fesDecisionWeek, fesWeekOfYear, fesYear, previewWeek } from './calendar';
import { FESTIVAL_DB, type Festival } from './catalogue.data';
import { fesNewsAccepted, fesNewsRejected } from './desk/player-articles';
import {
  fesNewsBooked,
  fesNewsClash,
  fesNewsLineup,
  fesNewsOpen,
  fesNewsPreview,
} from './desk/season-articles';
import { fesOdds, fesPull, slotFor } from './pull';
import { type FestivalEntry, fesEnsure, fesEntry, MOST_ENTRIES, moveStanding } from './record';
import { REFUSALS } from './refusals.data';
import { _fesRnd, _fesSeed } from './seeds';

/**
 * What happens at every festival once a year: the name of the step, its position on the calendar, and the action. Keep
 * the order.
 */
const MILESTONES: readonly (readonly [
  phase: string,
  position: (festival: Festival) => number,
  happens: (festival: Festival) => void,
])[] = [
  ['applications', fesApplyWeek, openApplications],
  ['decision', fesDecisionWeek, decide],
  ['preview', previewWeek, preview],
  // Nothing to do here: `fesEnsure` makes the show playable.
  ['event', ({ eventWeek }) => eventWeek, () => {}],
];

/** Handles all festivals for the new week. `since` is the date of the last one. */
export function fesWeeklyTick(since: Date): void {
  fesEnsure();
  for (const festival of FESTIVAL_DB) {
    for (const [phase, position, happens] of MILESTONES) {
      if (isDue(festival, phase, position(festival), since)) happens(festival);
    }
  }
  state.fes.entries = state.fes.entries.slice(0, MOST_ENTRIES);
}

/**
 * True in the week that reaches or passes this position of the calendar, once a year. Steps that are due during a week
 * in jail are skipped.
 */
function isDue(festival: Festival, phase: string, position: number, since: Date): boolean {
  const year = fesYear();
  const { processedMilestones: processed } = state.fes;
  const key = `${year}:${festival.id}:${phase}`;
  const start = since.getFullYear() === year ? fesWeekOfYear(since) : 0;
  if (key in processed || position <= start || position > fesWeekOfYear()) return false;
  processed[key] = state.week;
  for (const old of Object.keys(processed)) {
    if (Number.parseInt(old, 10) < year - 1) delete processed[old];
  }
  return true;
}

function openApplications(festival: Festival): void {
  if (fesEntry(festival.id)) return;
  const { id: fid, name, short, city, venue, blurb } = festival;
  const [year, odds] = [fesYear(), fesOdds(festival)];
  const edition = `${name} ${year}`;
  const entry: FestivalEntry = {
    fid,
    year,
    status: 'open',
    openedWeek: state.week,
    odds,
    slot: null,
    result: null,
  };
  state.fes.entries.unshift(entry);
  write(festival, `${edition} — Applications Are Open`, [
    blurb,
    `We are building the ${year} bill for ${venue} in ${city}. Submissions close in four weeks, and the lineup is confirmed in week ${fesDecisionWeek(festival)}.`,
    'To submit or pass, open the Festival Circuit: Festivals in World.',
  ]);
  fesNewsOpen(festival, odds);
  showToast(`🎪 ${short}`, 'Applications are open. Check your mail.', 'info');
}

/** Publishes the poster. */
function decide(festival: Festival): void {
  const entry = fesEntry(festival.id);
  if (entry?.status === 'submitted') answer(festival, entry);

  fesNewsLineup(festival);
  const lineup = fesLineup(festival);
  const booked = _fesRnd(_fesSeed(`${festival.id}${fesYear()}`) + 5) * Math.min(4, lineup.length);
  fesNewsBooked(festival, lineup[Math.floor(booked)]);
}

/**
 * Answers the player's application. The chance is the one from the day of the application, but the place on the poster
 * depends on today's score.
 */
function answer(festival: Festival, entry: FestivalEntry): void {
  const { name, short, city, venue, cap, eventWeek, prestige } = festival;
  const edition = `${name} ${entry.year}`;
  if (uniform(0, 100) <= entry.odds) {
    const slot = slotFor(festival, fesPull().score);
    Object.assign(entry, { slot, status: 'accepted' });
    moveStanding(festival.id, 1);
    write(festival, `You’re In — ${edition}`, [
      `Congratulations, ${state.name}. You are confirmed for ${edition} at ${venue}, ${city}.`,
      [`Slot: ${slot}`, `Gates: week ${eventWeek}`, `Capacity: ${formatNumber(cap)} a day`].join('\n'),
      'Details will follow closer to the date.',
    ]);
    fesNewsAccepted(festival, slot);
    state.buzz = count(state.buzz) + Math.floor(prestige / 6);
    showToast('🎟️ Accepted', `${short} — ${slot}.`, 'success');
  } else {
    entry.status = 'rejected';
    write(festival, `${edition} — Application Update`, [
      `Thank you for submitting to ${edition}.`,
      worded(pick(REFUSALS), { artist: state.name }),
      'We would be glad to hear from you again next year.',
    ]);
    fesNewsRejected(festival, entry.odds);
    showToast('Not This Year', `${short} passed on the application.`, 'info');
  }
}

function write({ id: fid, name }: Festival, subject: string, paragraphs: readonly string[]): void {
  const sender = `${name} Talent Office`;
  const body = [...paragraphs, `— ${sender}`].join('\n\n');
  sendMail('festival', { sender, subject, body, data: { fid } });
}

function preview(festival: Festival): void {
  fesNewsPreview(festival);
  if (chance(0.55)) fesNewsClash(festival);
}
