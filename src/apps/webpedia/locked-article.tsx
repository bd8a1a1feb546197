import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { Bar } from './page';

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
      </article>
    </div>
  </div>
);
