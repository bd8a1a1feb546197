import { formatCompact } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { confirmSheet } from '../../../shell/overlays/question';
import { projectWith } from '../../catalog/find';
import { openAlbumReleaseSetup } from './open-setup';
import { cancelAlbumTimer } from './plan-album';
import { hasCampaign } from './pre-saves';
import type { ReleaseNews } from './release-album';
import { celebrateFirstSingle, celebrateRelease } from './success-card';

declare module '../../../core/page' {
  interface Views {
    'album-release-setup': { id: number };
  }
  interface Screens {
    openAlbumReleaseSetup: { id: number };
    cancelAlbumTimer: { id: number };
    releaseSuccessful: ReleaseNews;
    firstSingleOut: { id: number };
  }
}

/** The release of an album: with preparations, as a surprise, or on a set date. */
export const albumReleases: Feature = {
  views: {
    'album-release-setup': {
      draw: onDemand(async () => (await import('./setup-view')).ReleaseSetup),
      full: true,
      passes: true,
    },
  },
  screens: {
    openAlbumReleaseSetup: ({ id }) => openAlbumReleaseSetup(id),
    cancelAlbumTimer: ({ id }) => askToCancel(id),
    releaseSuccessful: celebrateRelease,
    firstSingleOut: celebrateFirstSingle,
  },
};

function askToCancel(id: number): void {
  const album = projectWith(id);
  if (!album) return;
  const { title, presaveCount } = album;
  confirmSheet(
    hasCampaign(album) && presaveCount > 0
      ? sentence`${formatCompact(presaveCount)} people have pre-saved “${title}”. If you cancel, you'll lose them, and a new campaign costs money again.`
      : sentence`"${title}" will return to your vault and will not release automatically.`,
    () => cancelAlbumTimer(id),
    { title: 'Cancel Scheduled Release?', yesLabel: 'Cancel release', noLabel: 'Keep date' },
  );
}
