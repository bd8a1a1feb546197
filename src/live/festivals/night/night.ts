import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { open, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { later } from '../../../core/this-career';
import { whenFree } from '../../../shell/overlays/modal';
import { fesYear } from '../calendar';
import { type Festival, fesById } from '../catalogue.data';
import { fesPull } from '../pull';
import { type FestivalEntry, type FestivalNight, fesEnsure, fesEntry, isBooked } from '../record';

/**
 * A running festival night. It has six parts. Each choice changes the score, is recorded in the log, and counts for the
 * result. Everything is stored in `state.fes.night`.
 */
export interface NightHere {
  festival: Festival;
  night: FestivalNight;
}

export function fesNight(): NightHere | null {
  const { night } = state.fes;
  const festival = night && fesById(night.fid);
  return festival ? { festival, night } : null;
}

/** The night if it is in this part, or null. So a late tap can't choose anything. */
export function nightAt(step: FestivalNight['step']): NightHere | null {
  const here = fesNight();
  return here?.night.step === step ? here : null;
}

/** The festival at which the player has begun their night, or is expected now. During a break, the night waits. */
export function fesPendingNight(): string | null {
  const { entries } = fesEnsure();
  if (!cvtCareerActionAllowed('performance', true)) return null;
  const due = entries.find(({ status, year }) => status === 'awaiting_night' && year === fesYear());
  return fesNight()?.festival.id ?? due?.fid ?? null;
}

const SUMMARY_CLOSES_MS = 260;

/** Opens a due festival night after the weekly review. */
export function beginDueNight(): void {
  const fid = fesPendingNight();
  // If the player has to answer something first, such as a leak, this waits.
  if (fid) later(SUMMARY_CLOSES_MS, () => whenFree(() => fesNightOpen(fid)));
}

const FIRST_SCORE = 28;

/**
 * Opens a night from its beginning, also if one has begun. Only one that has been played, or one of last year, which no
 * festival expects any more, goes on where it stopped. Opening the hub continues every night.
 */
export function fesNightOpen(fid: string): void {
  fesEnsure();
  if (!fesById(fid)) return;
  const entry = fesEntry(fid);
  const isPlayed = nightAt('result')?.festival.id === fid;
  if (!isPlayed && entry && isBooked(entry)) {
    if (!cvtCareerActionAllowed('performance')) return;
    begin(entry);
  } else if (fesNight()?.festival.id !== fid) {
    return void showToast('Not yet', 'You are not on this bill.', 'info');
  }
  open('fesOpenHub');
}

function begin({ fid, slot }: FestivalEntry): void {
  state.fes.night = {
    fid,
    year: fesYear(),
    step: 'arrival',
    slot: slot ?? 'Undercard',
    score: FIRST_SCORE + Math.min(14, Math.round(fesPull().score / 7)),
    ride: null,
    setlist: [],
    project: null,
    log: [],
    enc: 0,
    seen: [],
  };
  updateUI();
}

/** Adds a choice and its effect to the log. */
export function writeDown({ night }: NightHere, t: string, d: string, v: number): void {
  night.score += v;
  night.log.push({ t, d, v });
}
