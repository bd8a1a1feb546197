import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { StepText } from '../../../music/album-creator/next-release';
import { counted } from '../../../music/catalog/counted';
import { waitingAlbum, waitingSongs } from '../../../music/release/waiting';

export interface AwaitedLead {
  song: Song;
  /** The album that contains the song. */
  album?: Project;
  /** The last week in which the release still counts as a comeback. */
  until: number;
}

/** The song chosen to lead the comeback, as long as it can still be released in time. */
export function awaitedLead(): AwaitedLead | undefined {
  const { comebackPlan, comebackBoostUntil: until = 0 } = state.careerEvolution ?? {};
  if (!comebackPlan?.leadSongId || until < state.week) return;
  const isLead = ({ id }: Song) => sameId(id, comebackPlan.leadSongId);
  const single = waitingSongs().find(isLead);
  if (single) return { song: single, until };
  const album = waitingAlbum();
  const song = album && state.songs.find((each) => isLead(each) && sameId(each.project, album.id));
  return song && { song, album, until };
}

export const bringOutLead = ({ song, album, until }: AwaitedLead): StepText => ({
  icon: album ? 'compact-disc' : 'music',
  name: 'Release your comeback',
  why: `Everyone's waiting for “${song.title}”. You have ${counted(until - state.week + 1, 'week')} left.`,
  go: () =>
    album ? open('openAlbumReleaseSetup', { id: album.id }) : open('openReleaseStrategy', { id: song.id }),
});
