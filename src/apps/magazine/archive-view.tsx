/*
 * Shows the published covers as a rack of buttons, each of which opens its issue by id. The covers
 * appear in the order in which `state.magazineIssues` holds them. Nothing is sorted here, so
 * whatever adds an issue has to put it at the front.
 */
import { open } from '../../core/page';
import { state } from '../../core/state';
import { EmptyState } from '../../ui/empty-state';
import { Page } from '../../ui/page';
import { IssueCover } from './covers';
import css from './magazine.module.css';

/** All covers with the artist, newest first. */
export function ArchiveView() {
  const issues = state.magazineIssues;
  // Only a count of exactly 1 drops the plural: "0 published covers", "1 published cover", "2
  // published covers".
  return (
    <div class={`on-paper ${css.page}`} data-theme="light">
      <Page title="ISSUE ARCHIVE" line={`${issues.length} published cover${issues.length === 1 ? '' : 's'}`}>
        {issues.length === 0 && <EmptyState icon="book-open" title="No issues published yet." />}
        <div class={css.rack}>
          {issues.map((issue) => (
            <button key={issue.id} type="button" onClick={() => open('openMagazineIssue', { id: issue.id })}>
              <IssueCover issue={issue} isLazy />
              <b class="mt-3 text-[14px] font-[800]">{issue.publication}</b>
              <span class="small">
                Week {issue.week} · {issue.score}/100
              </span>
            </button>
          ))}
        </div>
      </Page>
    </div>
  );
}
