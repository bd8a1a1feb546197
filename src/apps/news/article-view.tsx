/*
 * Shows a single news story as a page with a back button, a save toggle, the picture, the text and
 * a table of facts. The story arrives as a key and is looked up in the state, so the page holds no
 * copy of it. Article then gets the text from paragraphs and the table from glance, both built
 * from the figures stored with the story.
 */
import { storyKey } from '../../common/news';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';
import { inLanguage, inSense, textOrName } from '../../i18n/in-language';
import { goBack } from '../../shell/router/path';
import { EmptyState } from '../../ui/empty-state';
import { glance, paragraphs } from './article';
import { isSaved, toggleSaved } from './feed';
import css from './news.module.css';
import { Meta } from './news-view';
import { imageFor } from './picture';
import { StoryPicture } from './story-picture';

export function ArticleView({ story: key }: { story: string }) {
  // Finds nothing once the story has left the news. The save button is then dropped and the empty
  // state takes the place of the article.
  const story = state.news.find((each) => storyKey(each) === key);
  return (
    <div id="news-detail-overlay" class={css.page}>
      <div class={css.articleBar}>
        <button type="button" id="nv2-back" onClick={goBack}>
          ← Back to News
        </button>
        {story && <SaveToggle story={story} />}
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <article tabIndex={0} class="custom-scroll min-h-0 flex-1 px-edge -outline-offset-2">
        {story ? (
          <Article story={story} />
        ) : (
          <EmptyState icon="newspaper" title="This story is no longer online." />
        )}
      </article>
    </div>
  );
}

function SaveToggle({ story }: { story: NewsItem }) {
  // The label, the colour and aria-pressed all follow this one value, so they can't disagree.
  const saved = isSaved(story);
  return (
    <button
      type="button"
      id="nv2-detail-save"
      aria-pressed={saved}
      class={saved ? 'text-(--paper)' : ''}
      onClick={() => toggleSaved(story)}
    >
      {saved ? '★ Saved' : '☆ Save article'}
    </button>
  );
}

function Article({ story }: { story: NewsItem }) {
  const facts = glance(story);
  // The player's own stories show the current name, not one stored with the story. If there is no
  // name, the caption falls back to “Release artwork”.
  const by = story.isPlayer ? state.name : story.artist;
  // Each paragraph is its own key, so the texts within a story have to differ. The facts are keyed
  // by name, which is unique in the stored object.
  return (
    <>
      <Meta story={story} class="mt-3" />
      <h1 dir="auto" class={`mt-1.5 text-[34px] ${css.headline}`}>
        {story.headline}
      </h1>
      {imageFor(story).source && (
        <figure class="mt-4">
          <StoryPicture story={story} class="aspect-[4/3] w-full" />
          <figcaption dir="auto" class="small mt-2 break-words">
            {by || inLanguage('Release artwork')}
          </figcaption>
        </figure>
      )}
      <section class={`mt-6 ${css.text}`}>
        <h2 class="label mb-2">{inSense('The story', 'in the news')}</h2>
        {paragraphs(story).map((paragraph) => (
          <p key={paragraph} dir="auto">
            {paragraph}
          </p>
        ))}
      </section>
      {facts.length > 0 && (
        <section class="mt-8">
          <h2 class="title mb-3">At a glance</h2>
          <dl class={css.glance}>
            {facts.map(({ name, label, value, isFigure }) => (
              <div key={name} class={isFigure ? '' : css.words}>
                <dt class="small">{label}</dt>
                <dd dir="auto" class={`mt-1 ${isFigure ? 'text-[30px]' : 'text-[20px]'} ${css.headline}`}>
                  {textOrName(value)}
                </dd>
              </div>
            ))}
          </dl>
        </section>
      )}
      <p class="mt-5 text-[12px] text-ink-3 text-balance">
        Figures are captured when this game event is recorded; later weeks may differ. No interviews or future
        results are assumed.
      </p>
    </>
  );
}
