/*
 * Draws the part of the festival night that is stored in the state, or nothing once no night is
 * running. When the stored step changes, the next render picks the matching component and hands it
 * the festival and the night.
 */
import type { FunctionComponent } from 'preact';
import { useLeaveIfGone, useTopOf } from '../../../shell/phone/app-pages';
import type { FestivalNight } from '../record';
import { ArrivalBeat } from './arrival-beat';
import { BackstageBeat } from './backstage-beat';
import { fesNight, type NightHere } from './night';
import css from './night.module.css';
import { fesNightTier } from './outcome';
import { ResultBeat } from './result-beat';
import { SetBeat } from './set-beat';
import { SetlistBeat } from './setlist-beat';
import { SiteBeat } from './site-beat';

/**
 * As a Record over the step type, this fails type checking if a step has no component.
 */
const BEATS: Record<FestivalNight['step'], FunctionComponent<NightHere>> = {
  arrival: ArrivalBeat,
  site: SiteBeat,
  backstage: BackstageBeat,
  setlist: SetlistBeat,
  set: SetBeat,
  result: ResultBeat,
};

/** The current part of the festival night. */
export function NightPage() {
  // Both hooks below run before the early return, since hooks must run in the same order on every
  // render. The key includes `enc`, so going from `backstage 0` to `backstage 1` builds a new
  // page.
  const here = fesNight();
  const beat = here && `${here.night.step} ${here.night.enc}`;
  useLeaveIfGone(here);
  useTopOf(beat);
  if (!here) return null;
  const { step, score, log } = here.night;
  const Beat = BEATS[step];
  return (
    <>
      {/* How the last choice went down. Screen readers only say what changes, and the rest of the page is new. */}
      <p role="status" class="sr-only">
        {step === 'result' ? fesNightTier(score).label : log.at(-1)?.d}
      </p>
      <div
        key={beat}
        class={`rests-first flex flex-col ${css.night}`}
        style={{ '--accent': here.festival.accent }}
      >
        <Beat {...here} />
      </div>
    </>
  );
}
