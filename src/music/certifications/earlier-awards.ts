import { type CertificationStep, type Certified, certificationSteps } from '../../core/record/release';
import { state } from '../../core/state';
import { _miaaAwardValue, _miaaMilestones } from './ladder';

/** Every award of a song or album, oldest first. */
export function awardsOf(work: Certified): readonly CertificationStep[] {
  const { earlierAwards, miaaHistory = [] } = work;
  if (!earlierAwards) return miaaHistory;
  const levels = ladderOf(work);
  const earlier = earlierAwards
    .split(',')
    .map((week, place) => ({ level: levels[place] ?? '', week: Number(week) }));
  return [...earlier, ...miaaHistory];
}

/** This many of the latest awards are never written short. */
const RECENT = 4;

/**
 * Great hits get a new award every few weeks for decades, and were a tenth of a long career. Each award is the next step
 * of the same ladder, so the weeks are enough to tell the older ones.
 */
export function shortenAwards(work: Certified): void {
  if (!(work.miaaHistory?.length > 2 * RECENT)) return;
  const all = awardsOf(work);
  const levels = ladderOf(work);
  // In older careers, some awards are missing or have no week.
  if (!all.every(({ level, week, legacy }, place) => week && !legacy && level === levels[place])) return;
  work.earlierAwards = all
    .slice(0, -RECENT)
    .map(({ week }) => week)
    .join();
  work.miaaHistory = certificationSteps(all.slice(-RECENT));
}

/** All levels up to the one that the work has reached. */
const ladderOf = ({ certLabel }: Certified): string[] => _miaaMilestones(0, _miaaAwardValue(certLabel));

/** Careers of earlier versions store every award in full. */
export function shortenAllAwards(): void {
  for (const work of [...state.songs, ...state.projects]) shortenAwards(work);
}
