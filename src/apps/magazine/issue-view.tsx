/*
 * Shows one printed issue with its figures and lets the player repost or feature it. The view gets
 * only an id and looks the issue up in the state whenever it is drawn. The buttons pass the same
 * id to the functions in issues, which change the stored issue and then ask for an update of the
 * page.
 */
import { formatCompact } from '../../core/format';
import { inLanguage } from '../../i18n/in-language';
import { drawn } from '../../i18n/sentence';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { IssueCover } from './covers';
import { featureIssue, issueBy, repostIssue } from './issues';
import css from './magazine.module.css';

export function IssueView({ id }: { id: string }) {
  // The id may match nothing, and then a page with an empty state takes the place of the issue.
  // The destructuring further down relies on this early return.
  const issue = issueBy(id);
  if (!issue)
    return (
      <div class={`on-paper ${css.page}`} data-theme="light">
        <Page title="Magazines">
          <EmptyState icon="book-open" title="This issue is out of print." />
        </Page>
      </div>
    );
  // An issue without a repost count is treated as never reposted, which hides the line at the
  // bottom.
  const { publication, week, headline, tone, projectTitle, score, reach, fansGained, reposts = 0 } = issue;
  return (
    <div class={`on-paper ${css.page}`} data-theme="light">
      <Page title={publication} line={`Week ${week}`}>
        <div class="mx-auto w-[min(100%,290px)]">
          <IssueCover issue={issue} />
        </div>
        <h2 dir="auto" class={`mt-6 text-balance text-[24px] ${css.headline}`}>
          {headline}
        </h2>
        <p class="mt-2 text-[14px] text-ink-2">
          {projectTitle
            ? drawn`${inLanguage(tone)} interview about ${projectTitle}`
            : drawn`${inLanguage(tone)} interview`}
          {issue.featured && ' · Your featured cover'}
        </p>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile label="Score" figure={score} note={verdict(score)} />
          <FigureTile label="Readers" figure={formatCompact(reach)} note="of this issue" />
          <FigureTile label="New fans" figure={`+${formatCompact(fansGained)}`} note="from the cover" />
        </div>
        <div class="mt-5 flex flex-col gap-2.5">
          <MainButton onClick={() => repostIssue(id)}>Repost on Chirp</MainButton>
          {!issue.featured && <PlainButton onClick={() => featureIssue(id)}>Feature this cover</PlainButton>}
        </div>
        {reposts > 0 && (
          <p class="small mt-3 text-center">
            Reposted {reposts} {reposts === 1 ? 'time' : 'times'}
          </p>
        )}
      </Page>
    </div>
  );
}

/**
 * Each limit belongs to the better word: 85 is iconic, 84 is talked about, 69 is solid and 54 is
 * quiet. The checks must run from the highest limit down, since a score of 90 passes all of them.
 */
function verdict(score: number): string {
  if (score >= 85) return 'Iconic';
  if (score >= 70) return 'Talked about';
  return score >= 55 ? 'Solid' : 'Quiet';
}
