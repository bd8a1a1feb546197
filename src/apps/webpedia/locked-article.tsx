import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { FANS_FOR_AN_ARTICLE } from './has-article';
import { Bar } from './page';
import { way } from './way';

/** Stands in for the article about an artist whom few people know. */
export const LockedArticle = () => (
  <div id="wiki-locked-screen">
    <Bar line="The Free Encyclopedia" />
    <div class="grid place-items-center p-6">
      <article class="w-full max-w-[340px] rounded-tile border border-line bg-stage px-6 py-8 text-center shadow-sm">
        <div class="mx-auto grid size-16 place-items-center rounded-full bg-riser text-[24px] text-ink-2">
          <Icon name="magnifying-glass" />
        </div>
        <h2 class="mt-5 text-title leading-snug">No article with this exact name</h2>
        <p class="mt-3 text-body leading-relaxed break-words text-ink-2">
          {sentence`The subject ${<b dir="auto">{state.name}</b>} does not currently meet Webpedia's general notability guidelines.`}
        </p>
        <hr class="my-5 border-line" />
        <p class="font-sans text-label font-bold tracking-[0.06em] text-[#2a55ad] uppercase">
          Reach 100K fans to unlock your Webpedia page
        </p>
        <div class="mt-4">
          <ProgressBar value={state.fans / FANS_FOR_AN_ARTICLE} />
        </div>
        <p class="mt-2 font-sans text-small">{sentence`${formatCompact(state.fans).replace('.0', '')} of 100K fans`}</p>
      </article>
      <button
        type="button"
        class="mt-5 flex w-full max-w-[340px] items-center gap-3 rounded-tile border border-line bg-stage px-4 py-3 text-start"
        onClick={() => way.visit('concepts')}
      >
        <Icon name="book-open" class="text-[#2a55ad]" />
        <span class="flex-1">
          <b class="block">Game concepts</b>
          <span class="font-sans text-ink-2 text-small">Buzz, royalties and career levels explained</span>
        </span>
        <Icon name="chevron-right" class="text-ink-3" />
      </button>
    </div>
  </div>
);
