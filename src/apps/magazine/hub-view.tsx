/*
 * Draws the hub of the magazine app from the career's state. The player's representative cover
 * comes first, or a hint if there is none, and below it a rack with one card for each entry of the
 * newsstand. Covers of the player open the issue, while everything else on a card leads to the
 * creator with that magazine chosen.
 */
import { energyCost } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import type { MagazineIssue } from '../../core/record/press';
import { state } from '../../core/state';
import { drawn } from '../../i18n/sentence';
import { Growing } from '../../ui/growing';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { IssueCover, RivalCover } from './covers';
import css from './magazine.module.css';
import { newsstand, type Sale, shownIssue } from './newsstand';
import { COVER_SHOOT } from './publish-issue';

/** The newsstand with the current covers, and the button for making one. */
export function HubView() {
  // Undefined only while the career has no issues, because without a favourite the first stored
  // issue is taken. The hint below relies on this.
  const mine = shownIssue();
  // The price goes through energyCost instead of being shown as the plain 20, and the note beside
  // the title is left out when the result is zero.
  const energy = energyCost(COVER_SHOOT.energy);
  return (
    <div class={`on-paper ${css.page}`} data-theme="light">
      <Page
        title="Magazines"
        trailing={
          <button
            type="button"
            class="finger font-[680] text-ink"
            onClick={() => open('openMagazineArchive')}
          >
            Archive
          </button>
        }
      >
        <p class="label">ON SALE IN WEEK {state.week}</p>
        <h2 class={`mt-1.5 mb-4 text-[37px] ${css.headline}`}>Newsstand</h2>
        {mine ? (
          <Mine issue={mine} />
        ) : (
          <p class="text-[15px] text-ink-2">
            Eight magazines, and you're not on any of them yet. Pick one and design your cover.
          </p>
        )}
        <SectionTitle title="Get on the cover" aside={energy > 0 && `${energy} energy each`} />
        <div class={css.rack}>
          <Growing onePhone={4}>
            {newsstand().map((sale) => (
              <Magazine key={sale.publication.id} {...sale} />
            ))}
          </Growing>
        </div>
      </Page>
    </div>
  );
}

/**
 * Shared by the large cover and the rack, so both open an issue by its id.
 */
const read = ({ id }: MagazineIssue) => open('openMagazineIssue', { id });

/**
 * The headline has its own text direction, since it may be written in another script than the
 * page, and is cut after three lines.
 */
function Mine({ issue }: { issue: MagazineIssue }) {
  return (
    <button type="button" class={css.mine} onClick={() => read(issue)}>
      <IssueCover issue={issue} />
      <span class="block min-w-0">
        <span class="label block">{issue.featured ? 'Your featured cover' : 'Your latest cover'}</span>
        <span dir="auto" class="title mt-1 line-clamp-3 break-words">
          {issue.headline}
        </span>
        <span class="small mt-2 block">
          {issue.publication} · week {issue.week}
        </span>
        <span class="small block">
          {formatCompact(issue.reach)} readers · {issue.score}/100
        </span>
      </span>
    </button>
  );
}

/**
 * The player's issue takes precedence over the star. With neither, the label is just the
 * magazine's name, and RivalCover gets an undefined star.
 */
function Magazine({ publication, issue, star }: Sale) {
  const { id, name, tone } = publication;
  // Also the action of the picture while no issue of the player is on sale, so that in this case
  // both buttons do the same.
  const design = () => open('openMagazineCreator', { publication: id });
  return (
    <section aria-label={name}>
      <button
        type="button"
        aria-label={issue ? drawn`Your ${name} cover` : star ? drawn`${name} with ${star.name}` : name}
        onClick={issue ? () => read(issue) : design}
      >
        {issue ? <IssueCover issue={issue} isLazy /> : <RivalCover publication={publication} star={star} />}
      </button>
      <b class="mt-3 text-[14px] font-[800]">{name}</b>
      <span class="small mb-2.5">{tone}</span>
      <button
        type="button"
        class="finger mt-auto rounded-full bg-ink py-2 text-center text-[13px] font-[680] text-night"
        onClick={design}
      >
        Make a cover
      </button>
    </section>
  );
}
