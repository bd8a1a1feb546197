import { isRecorded } from '../../common/news';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { SheetRow } from '../../ui/sheet-row';

/** The way to the news: what they say about the artist this week, else their newest story. */
export function NewsLine() {
  const stories = state.news.filter(isRecorded);
  const isAboutPlayer = ({ isPlayer, week }: (typeof stories)[number]) =>
    isPlayer && week === `Week ${state.week}`;
  const story = stories.find(isAboutPlayer) ?? stories[0];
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
