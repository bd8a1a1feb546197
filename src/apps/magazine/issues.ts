/*
 * Looks up printed issues and carries out what the player can do with them afterwards. Both
 * actions find the issue by id, do nothing if it is gone, change the stored object itself and
 * finish with an update and a toast.
 */
import { addPostToFeed } from '../../common/posts';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { sameId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import type { MagazineIssue } from '../../core/record/press';
import { state } from '../../core/state';

export const issueBy = (id: string): MagazineIssue | undefined =>
  state.magazineIssues.find((issue) => sameId(issue.id, id));

/**
 * The week is part of the key, so a mark set in week 7 doesn't count in week 8 and nothing has to
 * be reset.
 */
const wasReposted = (issue: MagazineIssue): boolean => issue[`repostWeek${state.week}`] === true;

/** Posts an old cover again for the followers, once a week. */
export function repostIssue(id: string): void {
  const issue = issueBy(id);
  if (!issue) return;
  if (wasReposted(issue)) {
    showToast('Already Shared', 'This issue was already reposted this week.', 'info');
    return;
  }
  // Between 8 and 16 percent of the original readers, but at least 300.
  const views = Math.floor(Math.max(300, issue.reach * (0.08 + uniform(0, 0.08))));
  issue[`repostWeek${state.week}`] = true;
  issue.reposts = (issue.reposts ?? 0) + 1;
  state.buzz += Math.max(1, Math.floor(2 * Math.log10(views + 10)));
  addPostToFeed(state.name, `From the archive: my ${issue.publication} cover — “${issue.headline}”.`, {
    byHand: 'shared',
    postImg: issue.cover,
    mediaKey: issue.mediaKey || `magazine_${issue.id}`,
  });
  updateUI();
  showToast('Cover Reposted', `${formatCompact(views)} people rediscovered this issue.`, 'success');
}

/** Marks this cover as the artist's favourite, which comes before all others. */
export function featureIssue(id: string): void {
  const issue = issueBy(id);
  if (!issue) return;
  // Compares the objects themselves, so one pass marks this issue and unmarks the others.
  for (const each of state.magazineIssues) each.featured = each === issue;
  state.featuredMagazineIssueId = issue.id;
  updateUI();
  showToast('Issue Featured', `${issue.publication} is now your featured magazine cover.`, 'success');
}
