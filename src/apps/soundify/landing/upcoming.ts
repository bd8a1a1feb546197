import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { PLAYLIST_COVERS } from '../../../data/pictures';
import { soundifyCountdown, soundifyScheduledWeek } from '../release-countdown';
import { isReleased } from '../tracks';
import type { Card } from './card';

/** The player's next releases, the soonest first. */
export function upcomingReleases(): Card[] {
  const albums = state.projects
    .filter((album) => !isReleased(album) && album.scheduledReleaseWeek)
    .map((album) => ({
      week: album.scheduledReleaseWeek!,
      kind: 'Album',
      title: album.title,
      cover: albumCover(album),
      isLive: album.presaveEnabled,
      to: ['albumPresave', { id: album.id }] as Card['to'],
    }));
  const singles = state.songs
    .filter(({ status }) => status === 'scheduled')
    .map((song) => ({
      week: soundifyScheduledWeek(song),
      kind: 'Single',
      title: song.title,
      cover: song.coverArt,
      isLive: true,
      to: ['singlePresave', { id: song.id }] as Card['to'],
    }));
  return [...albums, ...singles]
    .filter(({ week }) => week >= state.week)
    .sort((one, other) => one.week - other.week)
    .slice(0, 6)
    .map(({ week, kind, title, cover, isLive, to }) => ({
      title,
      line: `${kind} · ${soundifyCountdown(week - state.week)}`,
      cover: cover || PLAYLIST_COVERS.radar,
      badge: isLive ? 'PRE-SAVE LIVE' : 'COMING SOON',
      to,
    }));
}

/** An album without a cover of its own borrows that of its first released song. */
export const albumCover = ({ id, coverArt }: Pick<Project, 'id' | 'coverArt'>): string | null | undefined =>
  coverArt || state.songs.find((song) => song.project === id && isReleased(song))?.coverArt;
