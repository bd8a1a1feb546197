/*
 * Shows the headline of the week's story as a row, and a click opens that story by its key.
 */
import { storyKey } from '../../common/news';
import { open } from '../../core/page';
import { SheetRow } from '../../ui/sheet-row';
import { storyOfTheWeek } from './story-of-the-week';

/** A headline that opens the news. */
export function NewsLine() {
  const story = storyOfTheWeek();
  // In a week without a story the whole card is left out, not just its text.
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
        onClick={() => open('readStory', { story: storyKey(story) })}
      />
    </section>
  );
}
