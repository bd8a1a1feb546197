import { isRecorded } from '../../common/news';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { SheetRow } from '../../ui/sheet-row';

/** The way to the news: what they say about the artist this week, else one of its other stories. */
export function NewsLine() {
  const stories = state.news.filter(isRecorded);
  const fresh = stories.filter(({ week }) => week === `Week ${state.week}`);
  // The week's reports are always in the same order: another one has its turn each week.
  const story = fresh.find(({ isPlayer }) => isPlayer) ?? fresh[state.week % fresh.length] ?? stories[0];
  if (!story) return null;
  return (
    <section class="card mt-5 py-1">
      <SheetRow
        icon="newspaper"
        colour="#ffc3a0"
        label="Corvanta News"
        value={
          <span dir="auto" class="line-clamp-3 break-words">
            {story.headline}
          </span>
        }
        chevron
        onClick={() => open('news')}
      />
    </section>
  );
}
