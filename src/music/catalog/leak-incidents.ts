import { wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { projectWith, songWith } from './find';
import type { LeakIncident } from './leak';
import './leak';

/** Whether the music has never been released. This includes scrapped music, whose recordings still exist. */
export const isSecret = (work: Pick<Song, 'status'>): boolean => !wasReleased(work);

export const leakWith = (id: string): LeakIncident | undefined =>
  state.leakIncidents.find((incident) => String(incident.id) === id);

/** The song or album that leaked. Undefined if it has been released since. */
export function targetOf({ kind, songId, projectId }: LeakIncident): Song | Project | undefined {
  const target = kind === 'album' ? projectWith(projectId ?? '') : songWith(songId ?? '');
  return target && isSecret(target) ? target : undefined;
}

export const leakedSongs = ({ trackIds }: LeakIncident): Song[] =>
  trackIds.flatMap((id) => songWith(id) ?? []);

/** The leak that isn't settled yet. There is never more than one. */
export const openLeak = (): LeakIncident | undefined =>
  state.leakIncidents.find(({ status }) => status === 'unresolved');

/** The open leak if the player still has to decide this week. */
export function leakToAnswer(): LeakIncident | undefined {
  const leak = openLeak();
  return leak && targetOf(leak) && !isAnswered(leak) ? leak : undefined;
}

export const isAnswered = ({ history }: LeakIncident): boolean => history.at(-1)?.week === state.week;
