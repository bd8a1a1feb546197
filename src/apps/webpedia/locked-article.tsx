import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { goBack } from '../../shell/router/path';
import { Icon } from '../../ui/icon';

/** The encyclopedia's page for artists without an article. Looks like plain paper. */
export function LockedArticle() {
  return (
    <div id="wiki-locked-screen" class="flex h-full flex-col bg-[#f8f6f0] font-serif text-[#202122]">
      <header class="grid min-h-[60px] shrink-0 grid-cols-[44px_1fr_44px] items-center border-b border-black/10 px-3 pt-[env(safe-area-inset-top)] text-center">
        <button type="button" aria-label="Back" class="size-11 rounded-full bg-black/5" onClick={goBack}>
          <Icon name="arrow-left" />
        </button>
        <div>
          <h1 class="text-title leading-tight">Webpedia</h1>
          <p class="text-label text-black/60">The Free Encyclopedia</p>
        </div>
      </header>
      <div class="grid min-h-0 flex-1 place-items-center overflow-y-auto p-6">
        <article class="w-full max-w-[340px] rounded-tile border border-black/10 bg-white px-6 py-8 text-center shadow-sm">
          <div class="mx-auto grid size-16 place-items-center rounded-full bg-black/5 text-[24px] text-black/45">
            <Icon name="magnifying-glass" />
          </div>
          <h2 class="mt-5 text-title leading-snug">No article with this exact name</h2>
          <p class="mt-3 text-body leading-relaxed break-words text-black/75">
            {sentence`The subject ${<b dir="auto">{state.name}</b>} does not currently meet Webpedia's general notability guidelines.`}
          </p>
          <hr class="my-5 border-black/10" />
          <p class="font-sans text-label font-bold tracking-[0.06em] text-[#3366cc] uppercase">
            Reach 100K fans to unlock your Webpedia page
          </p>
        </article>
      </div>
    </div>
  );
}
