/*
 * Builds the cards for the player's coming releases and finds a cover for each. `upcomingReleases`
 * counts the weeks left from the current week in `state`. If neither the work nor, for an album,
 * `albumCover` yields a picture, the radar playlist's cover is used.
 */
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { PLAYLIST_COVERS } from '../../../data/pictures';
import { comingReleases } from '../presaves/coming';
import { soundifyCountdown } from '../release-countdown';
import type { Card } from './card';

/**
 * Applied before the mapping, so with nine coming releases only the first six get a countdown and
 * a cover lookup.
 */
const MOST = 6;

/** The player's next releases, the earliest first. */
export const upcomingReleases = (): Card[] =>
  comingReleases()
    .slice(0, MOST)
    .map(({ isAlbum, work, week, to }) => ({
      title: work.title,
      line: `${isAlbum ? 'Album' : 'Single'} · ${soundifyCountdown(week - state.week)}`,
      cover: (isAlbum ? albumCover(work) : work.coverArt) || PLAYLIST_COVERS.radar,
      badge: isAlbum && !work.presaveEnabled ? 'COMING SOON' : 'PRE-SAVE LIVE',
      to,
    }));

/** An album without a cover shows the cover of its first released song. */
export const albumCover = ({ id, coverArt }: Pick<Project, 'id' | 'coverArt'>): string | null | undefined =>
  coverArt || state.songs.find((song) => song.project === id && isReleased(song))?.coverArt;
