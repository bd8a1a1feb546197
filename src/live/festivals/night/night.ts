import { isAwardEvening } from '../../../career/awards/night/stay-away';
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
 * A festival night goes through six beats. Each choice moves the score by what it was worth and is written down, and the
 * score decides what the night brings. All of it stands in `state.fes.night`: whoever was interrupted goes on there.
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

/** The night as far as this beat is on: a tap that comes late finds nothing to choose. */
export function nightAt(step: FestivalNight['step']): NightHere | null {
  const here = fesNight();
  return here?.night.step === step ? here : null;
}

/** The festival at which the player is expected now, or where they are already. During a break a night has to wait. */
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

/**
 * The week has been read, and somewhere a stage waits. Whoever is wanted at an award show finds it on the dashboard
 * afterwards: nobody is sent from one evening into the next.
 */
export function beginDueNight(): void {
  const fid = fesPendingNight();
  // A leak may want an answer first.
  if (fid) later(SUMMARY_CLOSES_MS, () => whenFree(() => isAwardEvening() || fesNightOpen(fid)));
}

const FIRST_SCORE = 28;

/** Takes the player to their night. One that has begun goes on where it was: nobody plays a bad set again. */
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
    showToast('Not yet', `First see your night at ${begun.short} to its end.`, 'info');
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

/** What the player did, and what it was worth. */
export function writeDown({ night }: NightHere, t: string, d: string, v: number): void {
  night.score += v;
  night.log.push({ t, d, v });
}
