/*
 * Renders the full-screen message pages: a list of updates in a light paper look, and two dark
 * pages with longer texts. The words come from the data modules, so the components only lay them
 * out. The update page links to the two dark ones through `open`, while the close buttons call
 * `goBack`. The dark pages share one frame, which supplies heading, close button and scrolling
 * area.
 */
import type { ComponentChildren } from 'preact';
import { open } from '../../core/page';
import { CloseButton } from '../../ui/close-button';
import { Icon } from '../../ui/icon';
import { goBack } from '../router/path';
import { GAME_CHANGELOG, type Update } from './dev-log.data';
import { APOLOGY_LETTER } from './letter.data';
import css from './makers-pages.module.css';
import { STREAM_GUIDE } from './stream-guide.data';

/** Messages from the makers to the player: one looks like printed paper, two have a dark page. */

export const DevLog = () => (
  <div id="dev-log-screen" data-theme="light" class={`on-paper ${css.paper}`}>
    <header class={css.masthead}>
      <div class="min-w-0 flex-1">
        <h1>Dev Log</h1>
        <p>What’s changed in Corvanta Sim</p>
      </div>
      <CloseButton onClick={goBack} />
    </header>
    <div class={css.body}>
      <Door isDark onClick={() => open('stream-guide')}>
        How Streams Work — Full Guide
      </Door>
      <Door onClick={() => open('apology-letter')}>A message to anyone who lost a save</Door>
      {GAME_CHANGELOG.map((update) => (
        <UpdateCard key={update.version} update={update} />
      ))}
      {GAME_CHANGELOG.length === 0 && <p class="py-10 text-center">No updates logged yet.</p>}
    </div>
  </div>
);

/**
 * A missing `isDark` counts as false and gives the plain look. The arrow is hidden from screen
 * readers, so they announce just the label in `children`.
 */
const Door = ({ isDark, onClick, children }: { isDark?: boolean; onClick: () => void; children: string }) => (
  <button type="button" class={`${css.door} ${isDark ? css.dark : ''}`} onClick={onClick}>
    <span class="min-w-0 flex-1">{children}</span>
    <span aria-hidden="true">›</span>
  </button>
);

/**
 * An empty `version` shows "Update" as the heading. The text of an item is also its list key, so
 * two items with the same words in one update would clash. The caller keys the cards by `version`,
 * so those have to differ as well.
 */
const UpdateCard = ({ update: { version, items } }: { update: Update }) => (
  <section class={css.update}>
    <h2>{version || 'Update'}</h2>
    <ul>
      {items.map((item) => (
        <li key={item}>
          <span class={`sign ${css.tick}`}>
            <Icon name="check" />
          </span>
          {item}
        </li>
      ))}
    </ul>
  </section>
);

/**
 * `title` is used twice: as the visible heading and as the name of the scrolling section, which
 * needs one because it can take the focus. The header stands outside that section, so the close
 * button isn't part of what scrolls.
 */
const DarkPage = ({ id, title, children }: { id: string; title: string; children: ComponentChildren }) => (
  <div id={id} class={css.night}>
    <header class={css.heading}>
      <h1 class="title min-w-0 flex-1">{title}</h1>
      <CloseButton onClick={goBack} />
    </header>
    {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
    <section aria-label={title} class={css.body} tabIndex={0}>
      {children}
    </section>
  </div>
);

/**
 * Two nested loops turn the groups into second-level headings and their topics into third-level
 * ones, under the page title from `DarkPage`. Group titles must differ from each other, and so
 * must the `h` texts within a group, because they serve as keys.
 */
export const StreamGuide = () => (
  <DarkPage id="stream-guide-screen" title="How Streams Work">
    <p class="text-ink-2">
      Every week, a song's streams depend on how well known you are, how good the song is and how long it's
      been out. Here's how it all adds up.
    </p>
    {STREAM_GUIDE.map(({ title, topics }) => (
      <section key={title}>
        <h2 class={css.gold}>{title}</h2>
        <ul>
          {topics.map(({ h, p }) => (
            <li key={h} class={css.topic}>
              <h3 class="font-bold">{h}</h3>
              <p class="mt-1 text-ink-2">{p}</p>
            </li>
          ))}
        </ul>
      </section>
    ))}
  </DarkPage>
);

/**
 * Each entry of the letter becomes a paragraph, the signature included, so the seven entries give
 * seven paragraphs. The full text is the key, so no two may be equal.
 */
export const ApologyLetter = () => (
  <DarkPage id="apology-letter-screen" title="A Note From the Developer">
    <div class={css.letter}>
      {APOLOGY_LETTER.map((paragraph) => (
        <p key={paragraph}>{paragraph}</p>
      ))}
    </div>
  </DarkPage>
);
