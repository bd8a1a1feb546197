import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** A single needs that long before the next one takes nothing from it. */
const WEEKS_BETWEEN = 4;

export type NextStep =
  | { what: 'interview'; outlet: string; isAccepted: boolean }
  | { what: 'release'; song: Song }
  | { what: 'record' };

/** What a quiet week is good for. Nothing, while new music is out or on its way and nobody has called. */
export function nextStep(): NextStep | null {
  const { scheduled, requests } = state.interviews;
  if (scheduled[0]) return { what: 'interview', outlet: scheduled[0].outlet.name, isAccepted: true };
  if (isTimeForMusic()) {
    const song = state.songs.find(({ status, project }) => status === 'unreleased' && !project);
    return song ? { what: 'release', song } : { what: 'record' };
  }
  return requests[0] ? { what: 'interview', outlet: requests[0].outlet.name, isAccepted: false } : null;
}

function isTimeForMusic(): boolean {
  const works = [...state.songs, ...state.projects];
  return !works.some(
    (work) =>
      work.status === 'scheduled' ||
      (work.status === 'released' && state.week - releaseWeekOf(work) < WEEKS_BETWEEN),
  );
}
