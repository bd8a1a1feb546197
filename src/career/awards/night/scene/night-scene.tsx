/*
 * Chooses the component for the night's current page, or renders nothing if there is no night.
 */
import type { ComponentType } from 'preact';
import type { AwardNight } from '../../record';
import { type NightHere, nightHere } from '../night';
import { Envelope, Result } from './envelope';
import { Finale } from './finale';
import { Category, Intro, Nominees } from './presenting';

const PAGES: Readonly<Record<AwardNight['page'], ComponentType<{ here: NightHere }>>> = {
  intro: Intro,
  category: Category,
  nominees: Nominees,
  envelope: Envelope,
  result: Result,
  finale: Finale,
};

/** The running ceremony. Every page starts at its top. */
export function NightScene() {
  const here = nightHere();
  if (!here) return null;
  const { page, currentIdx } = here.night;
  const Page = PAGES[page];
  // Skipping can lead from one category page to the next. The index in the key makes Preact mount
  // it anew, so state, timers and effects start over.
  return <Page key={`${page} ${currentIdx}`} here={here} />;
}
