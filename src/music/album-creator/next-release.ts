import { cvtCareerActionAllowed } from '../../common/career-guard';
import { canPay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { ProjectDraft } from '../../core/record/project-draft';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { ownSongs } from '../catalog/ownership';
import { isSavedForAnEP, isSingleAnEvent } from '../release/saved-for-ep';
import { singleOutlook } from '../release/single-outlook';
import { albumAtLabel, isTimeForMusic, waitingAlbum, waitingSongs } from '../release/waiting';
import { albumOutlook } from './album-outlook';
import { productionPrice } from './costs';
import { isKnownSingle, suggestedAlbum } from './suggested-album';

/** A suggestion for releasing finished music. */
export type ReleaseStep =
  | { what: 'release album'; album: Project }
  | { what: 'make album'; album: ProjectDraft }
  | { what: 'release'; song: Song };

/** Suggested releases, the best first. None if something new is out or scheduled, or during a break. */
export function* releaseSteps(): Generator<ReleaseStep> {
  if (!isTimeForMusic() || !cvtCareerActionAllowed('release', true)) return;
  const album = waitingAlbum();
  if (album) yield { what: 'release album', album };
  // Don't suggest a new album while the label still has to approve another one.
  const suggested = !albumAtLabel() && suggestedAlbum();
  const [song] = waitingSongs();
  if (song && suggested && isSingleNext(song, suggested)) yield { what: 'release', song };
  if (suggested && canPay(productionPrice(suggested))) yield { what: 'make album', album: suggested };
  if (song && !isSavedForAnEP()) yield { what: 'release', song };
}

/** The singles of the greatest stars open higher than their EPs, so they take turns. */
const isSingleNext = (song: Song, album: ProjectDraft): boolean =>
  isSingleAnEvent() &&
  lastWeekOf(state.projects) > lastWeekOf(ownSongs().filter(({ project }) => !project)) &&
  singleOutlook(song) > albumOutlook(album);

/** The week of the newest release. */
const lastWeekOf = (works: readonly (Song | Project)[]): number =>
  Math.max(...works.filter(isReleased).map(releaseWeekOf), 0);

/** The texts of a suggestion. */
export interface StepText {
  icon: string;
  /** What to do, in a few words. */
  name: string;
  /** The reason, or the expected result. */
  why: string;
  /** The energy that it takes, such as "15 NRG", if any. It is a part of `why`, too. */
  takes?: string;
  go: () => void;
}

export function releaseText(step: ReleaseStep): StepText {
  switch (step.what) {
    case 'release album': {
      const { id, title, type } = step.album;
      return {
        icon: 'compact-disc',
        name: sentence`Release your ${kindOf(type)}`,
        why: sentence`“${title}” is finished and ready for release.`,
        go: () => open('openAlbumReleaseSetup', { id }),
      };
    }
    case 'make album': {
      const { albumType, songs } = step.album;
      const kind = kindOf(albumType);
      const waiting = songs.filter((id) => !isKnownSingle(id)).length;
      const streams = formatCompact(albumOutlook(step.album));
      return {
        icon: 'compact-disc',
        name: sentence`Make an ${kind}`,
        why: sentence`You have ${waiting} unreleased songs. An ${kind} would open with about ${streams} streams.`,
        go: () => open('openProjectCreator', { known: step.album }),
      };
    }
    case 'release': {
      const { id, title } = step.song;
      return {
        icon: 'music',
        name: 'Release your song',
        why: sentence`“${title}” is ready in the vault.`,
        go: () => open('openReleaseStrategy', { id }),
      };
    }
  }
}

export const kindOf = (type: string): string => (type === 'EP' ? 'EP' : 'album');
