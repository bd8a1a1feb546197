/*
 * Shows the written guide as a list of sections that fold open, with a button that starts the
 * interactive tour instead. The texts come from `cvtGuideSections`, and each section keeps its own
 * open state, so opening one doesn't close another.
 */
import { useState } from 'preact/hooks';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import css from './guide.module.css';
import { cvtGuideSections, type GuideSection } from './read-guide.data';
import { startGuideTour } from './tour';

/**
 * `index` is passed along just to build element ids, while `title` is the key that ties a section
 * to its open state.
 */
export const ReadGuide = () => (
  <Page
    title="Game Guide"
    line="Corvanta Simulator"
    trailing={
      <button
        type="button"
        aria-label="Start Tour"
        title="Start Tour"
        class="finger grid size-9 place-items-center rounded-full bg-up text-black"
        onClick={startGuideTour}
      >
        <Icon name="play" />
      </button>
    }
    id="cvt-read-guide"
  >
    <div class="flex flex-col gap-2.5">
      <p class="card text-small text-ink-2">
        Tap any section to expand it. Tap the play button in the top-right to switch to the Interactive Tour.
      </p>
      {cvtGuideSections.map((section, index) => (
        <Section key={section.title} section={section} index={index} />
      ))}
    </div>
  </Page>
);

/**
 * The topics stay in the document while the section is closed; `hidden` takes them off the screen
 * and away from screen readers.
 */
function Section({ section, index }: { section: GuideSection; index: number }) {
  const { icon, color, title, content } = section;
  // Sections start closed, and the state is lost when the page is removed.
  const [isOpen, setOpen] = useState(false);
  // The button names this id in `aria-controls`, so both places must use the same value. The first
  // section gets `cvt-guide-body-0`.
  const body = `cvt-guide-body-${index}`;
  // The colour goes in as the custom property `--hue`, so the stylesheet can use a different one
  // for each section.
  return (
    <section class={css.section} style={{ '--hue': color }}>
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={body}
        class={css.head}
        onClick={() => setOpen(!isOpen)}
      >
        <span class={css.glyph}>
          <Icon name={icon} />
        </span>
        <span class="min-w-0 flex-1">
          <b class="block">{title}</b>
          <span class="small">{content.length} topics</span>
        </span>
        <span
          id={`cvt-guide-chev-${index}`}
          class={`${css.chevron} text-small text-ink-3 ${isOpen ? 'rotate-180' : ''}`}
        >
          <Icon name="chevron-down" />
        </span>
      </button>
      <div id={body} hidden={!isOpen}>
        {content.map(({ h, p }) => (
          <div key={h} class="border-line border-t px-4 py-3">
            <h3 class="font-bold">{h}</h3>
            <p class="mt-1 text-ink-2">{p}</p>
          </div>
        ))}
      </div>
    </section>
  );
}
