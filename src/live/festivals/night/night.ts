import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { open, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { later } from '../../../core/this-career';
import { whenFree } from '../../../shell/overlays/modal';
import { fesYear } from '../calendar';
import { type Festival, fesById } from '../catalogue.data';
import { isNightOn } from '../is-night-on';
import { fesPull } from '../pull';
import { type FestivalEntry, type FestivalNight, fesEnsure, fesEntry, isBooked } from '../record';

/**
 * A running festival night. It has six parts. Each choice changes the score, is recorded in the log, and counts for the
 * result. Everything is stored in `state.fes.night`, so an interrupted night continues where it stopped.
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

/** The festival at which the player is expected now, or has begun their night. Null during a break. */
export function fesPendingNight(): string | null {
  const here = fesNight();
  if (here) return here.festival.id;
  if (!cvtCareerActionAllowed('performance', true)) return null;
  const due = state.fes.entries.find((entry) => {
    const festival = fesById(entry.fid);
    return festival && entry.year === fesYear() && isNightOn(festival, entry);
  });
  return due?.fid ?? null;
}

const SUMMARY_CLOSES_MS = 260;

/** Opens a due festival night after the weekly review. */
export function beginDueNight(): void {
  const fid = fesPendingNight();
  // If the player has to answer something first, such as a leak, this waits.
  if (fid) later(SUMMARY_CLOSES_MS, () => whenFree(() => fesNightOpen(fid)));
}

const FIRST_SCORE = 28;

/** Opens the night. If it has begun, it continues where it stopped, so a bad show can't be repeated. */
export function fesNightOpen(fid: string): void {
  fesEnsure();
  if (!fesById(fid)) return;
  const begun = fesNight()?.festival;
  if (!begun) {
    if (!cvtCareerActionAllowed('performance')) return;
    const entry = fesEntry(fid);
    if (!entry || !isBooked(entry)) return void showToast('Not yet', 'You are not on this bill.', 'info');
    begin(entry);
  } else if (begun.id !== fid) {
    showToast('Not yet', `Finish your night at ${begun.short} first.`, 'info');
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
