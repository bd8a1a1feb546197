/*
 * Lays out the Studio tab: a header with the page switch and the actions menu, and one of two
 * pages below it. The switch writes to studioPage, and useLive redraws the tab with the chosen
 * page. The catalogue brings its own scrolling area, while the overview is wrapped in one here and
 * gets a docked button for recording.
 */
import { whyNotPay } from '../../common/price';
import { open } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { MainButton } from '../../ui/main-button';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { Catalog } from './catalog';
import { Overview } from './overview';
import { StudioActions } from './studio-actions';

/**
 * The constant assertion keeps the ids as literal types, from which the type of studioPage below
 * is derived.
 */
const PAGES = [
  ['overview', 'Overview'],
  ['catalog', 'Catalog'],
] as const;

/**
 * A new page added to PAGES is accepted here at once, but StudioTab draws the overview for
 * anything except 'catalog'.
 */
const studioPage = careerMemory<(typeof PAGES)[number][0]>(() => 'overview');

/** The Studio tab, for making music and finding all of it again. */
export function StudioTab() {
  const page = useLive(studioPage);
  return (
    <div class="flex h-full flex-col">
      <header class="relative z-10 flex flex-wrap items-center gap-x-3 gap-y-1 px-edge pt-1 pb-2">
        <h1 class="figure text-[28px]">Studio</h1>
        <div class="flex min-w-52 flex-1 items-center gap-3 large-text:contents">
          <div class="min-w-0 flex-1 large-text:order-last large-text:basis-full">
            <SegmentedTabs sharesRow tabs={PAGES} current={page} onChange={studioPage.set} label="Studio" />
          </div>
          <div class="relative z-10 ml-auto">
            <StudioActions />
          </div>
        </div>
      </header>
      {page === 'catalog' ? (
        <Catalog />
      ) : (
        <>
          <div class="custom-scroll flex-1 scroll-pb-44 px-edge pb-44">
            <Overview />
          </div>
          <div class="thumb-dock">
            <MainButton
              icon="microphone-lines"
              obstacle={whyNotPay({ activity: 'studio' })}
              onClick={() => open('openSongCreator', {})}
            >
              Record a Song
            </MainButton>
          </div>
        </>
      )}
    </div>
  );
}
