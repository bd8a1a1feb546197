/*
 * Draws the last step of the creation, where the player sets the lifespan and the difficulty and
 * sees the artist as decided so far. Everything shown comes from the live draft. A tap on a
 * difficulty changes the draft, which redraws the pressed button, the starting conditions and the
 * preview together. The lifespan is chosen in a sheet of its own.
 */
import type { Difficulty } from '../../core/record/identity';
import { inLanguage, inSense } from '../../i18n/in-language';
import { SectionTitle } from '../../ui/section-title';
import { PeekingRecord } from '../../ui/sleeve';
import { useLive } from '../../ui/use-live';
import css from './create.module.css';
import { changeDraft, draft } from './draft';
import { openDeathSelector } from './lifespan-sheet';
import { Choice } from './origin-step';
import { DIFFICULTIES } from './origins';
import { startInWords } from './starting-career';

/** The step for difficulty and lifespan. It also shows the finished artist. */
export function DestinyStep() {
  const artist = useLive(draft);
  // Compares the text on display, not the plan itself. If the wording for a natural death changes
  // in the draft, it has to change here too, or that plan turns red as well.
  const isGrim = artist.lifespanText !== 'Natural Causes';
  return (
    <>
      <Choice label="Lifespan Plan" onClick={openDeathSelector}>
        <span id="disp-death" class={`title ${isGrim ? 'text-down' : ''}`}>
          {artist.lifespanText}
        </span>
      </Choice>
      <SectionTitle title="Difficulty" aside={startInWords(artist.origin, artist.difficulty).join(' · ')} />
      <div class={css.difficulties}>
        {(Object.keys(DIFFICULTIES) as Difficulty[]).map((difficulty) => {
          // The buttons follow the order of the keys in `DIFFICULTIES`, so reordering that table
          // reorders the screen.
          const { title, line, colour } = DIFFICULTIES[difficulty];
          return (
            <button
              key={difficulty}
              type="button"
              id={`diff-${difficulty}`}
              aria-pressed={artist.difficulty === difficulty}
              class={css.difficulty}
              style={{ '--accent': colour }}
              onClick={() => changeDraft({ difficulty })}
            >
              <span class="block font-[720]">{title}</span>
              <span class="block text-small font-[540]">{line}</span>
            </button>
          );
        })}
      </div>
      <SectionTitle title="Career Preview" />
      <div class={css.preview}>
        <PeekingRecord artist={artist} />
        <dl class="min-w-0 flex-1">
          <Fact id="prev-name" name="Artist" value={artist.name} />
          <Fact id="prev-genre" name="Genre" value={inLanguage(artist.genre)} />
          <Fact id="prev-origin" name={inSense('Origin', 'upbringing')} value={inLanguage(artist.origin)} />
        </dl>
      </div>
    </>
  );
}

/**
 * One line of the preview. An empty value shows a dash, so the row keeps its height. `dir="auto"`
 * lets a name in a right-to-left script read correctly while it stays aligned to the left.
 */
function Fact({ id, name, value }: { id: string; name: string; value: string }) {
  return (
    <div class="mb-1 last:mb-0">
      <dt class="label">{name}</dt>
      <dd id={id} dir="auto" class="line-clamp-3 text-left font-[680] leading-tight wrap-anywhere">
        {value || '—'}
      </dd>
    </div>
  );
}
