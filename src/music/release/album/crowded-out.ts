import type { Project } from '../../../core/record/project';
import type { Rival } from './attention';
import { asRival, type Coming, comingAlbums } from './coming-albums';
import { campaignOutlook, firstWeekOutlook } from './outlook';
import { hasCampaign } from './pre-saves';

/** An album that opens lower because another one comes out shortly before it. */
export interface CrowdedOut extends Coming {
  /** Its streams in the first week without the other album, and after it. */
  alone: number;
  after: number;
}

/** A smaller difference isn't worth a word. */
const NOTICED = 0.95;

/** The albums with a date that lose listeners if this one comes out in so many weeks. */
export function crowdedOutBy(project: Project, weeks: number): CrowdedOut[] {
  const coming = comingAlbums(project, weeks);
  const place = coming.findIndex(({ album }) => album === project);
  return coming
    .slice(place + 1)
    .map((each, index) => {
      const before = coming.slice(0, place + 1 + index);
      const others = before.filter(({ album }) => album !== project);
      return {
        ...each,
        alone: opening(each, others.map(asRival)),
        after: opening(each, before.map(asRival)),
      };
    })
    .filter(({ alone, after }) => after < NOTICED * alone);
}

/** The others would lose more listeners than this album finds in its first week. */
export const takesMoreThanItFinds = (project: Project, weeks: number): boolean =>
  crowdedOutBy(project, weeks).reduce((sum, { alone, after }) => sum + alone - after, 0) >
  firstWeekOutlook(project, { weeks });

/** The first week of an album on the date that it has. */
const opening = ({ album, weeks }: Coming, rivals: readonly Rival[]): number =>
  hasCampaign(album)
    ? campaignOutlook(album, weeks, rivals).streams
    : firstWeekOutlook(album, { weeks, rivals });
