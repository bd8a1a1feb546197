/*
 * Shows what a posted announcement achieved: its poster, views, pre-saves and score, and the views
 * on each app. The page gets only an id and reads the rest from the saved announcement, so the
 * figures stay as they were when it was posted. Its button leads back to the album.
 */
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { WorkPage } from '../../../ui/work-page';
import { projectWith } from '../../catalog/find';
import { APPS } from '../campaigns/audience';
import { APP_LOOK } from '../campaigns/pieces';
import { Poster } from './poster';
import { posterOf } from './posts';

/** Shows the posted poster and its views. */
export function AnnouncementResult({ id }: { id: string }) {
  const announcement = state.albumAnnouncements.find((each) => sameId(each.id, id));
  // Without a matching announcement there are no figures to show, so a notice takes the place of
  // the page.
  if (!announcement) return <EmptyState icon="bullhorn" title="This announcement is gone." />;
  const { projectId, projectTitle, platformViews, totalViews, preSaves, score } = announcement;
  // Null if neither a post nor a kept copy has the picture. Poster then shows an empty tile of the
  // same size.
  const poster = posterOf(announcement);
  // The count on the button comes from the album as it is now, or is 1 if the album can't be
  // found.
  return (
    <WorkPage
      isResult
      title="ANNOUNCEMENT LIVE"
      line="The full tracklist is visible"
      cover={poster}
      actions={[
        {
          name: sentence`BACK TO ALBUM · ${projectWith(projectId)?.albumAnnouncementCount ?? 1}/∞`,
          run: () => open('showProjectDetails', { id: projectId }),
          isMain: true,
        },
      ]}
    >
      <Poster src={poster} class="mt-2 w-full" />
      <h2 class="figure mt-6 break-words text-balance text-center text-[26px]">{projectTitle} is public</h2>
      <p class="mt-2 mb-5 text-center text-[14px] text-ink-2">
        {formatCompact(totalViews)} views · {formatCompact(preSaves)} pre-saves · viral score {score}/100
      </p>
      <div class="grid grid-cols-3 gap-2">
        {APPS.map((app) => (
          <FigureTile key={app} label={APP_LOOK[app].name} figure={formatCompact(platformViews[app])} />
        ))}
      </div>
    </WorkPage>
  );
}
