/*
 * Draws the store's first page from the shelves that `homeShelves` computes. A seed drawn once per
 * opening is passed in at each render, so the shuffled shelf keeps its order while the page stays
 * open. The two upper shelves are drawn directly. The others travel as one unread object through
 * `Below` to `LowerShelves`, which fills them by reading them. Taps on banners go through
 * `follow`, as they do on the cards.
 */
import { useState } from 'preact/hooks';
import { uniform } from '../../../core/chance';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { follow } from '../item';
import { ItemShelf, SongShelf } from '../pieces/shelf';
import { StoreHeader } from '../pieces/store-header';
import { openCharts } from '../way';
import css from './home.module.css';
import { type Banner, homeShelves, type Shelves } from './shelves';

/** The shop window: what sells, what is new, and the player's music among it. */
export function HomePage() {
  // Shuffled when the page opens. It is drawn again after every change.
  const [seed] = useState(() => String(uniform(0, 1)));
  const shelves = homeShelves(seed);
  return (
    <>
      <StoreHeader />
      <SongShelf title="Recent Hits" items={shelves.recentHits} seesAll={openCharts} />
      <ItemShelf title="Recent Arrivals" items={shelves.arrivals} seesAll="dimmed" />
      <Below>
        <LowerShelves of={shelves} />
      </Below>
    </>
  );
}

/**
 * Taking `of` apart here runs the getters of all four lower shelves. Doing that in `HomePage`
 * instead would compute them with the first draw, even before `Below` shows its content.
 */
function LowerShelves({ of: { heroes, featured, viral, trending } }: { of: Shelves }) {
  return (
    <>
      <Banners banners={heroes} isBig />
      {heroes.length === 0 && <p class="px-edge py-6 text-ink-2">Release music to feature here.</p>}
      <Banners banners={featured} />
      <hr class={css.divider} />
      <SongShelf title="Viral Hits" items={viral} seesAll />
      <hr class={css.divider} />
      <ItemShelf title="Trending Now" items={trending} seesAll />
      {trending.length === 0 && (
        <EmptyState icon="music" title="No Music Yet">
          Release songs to see them featured here.
        </EmptyState>
      )}
    </>
  );
}

/**
 * Without banners nothing is drawn, not even the padding. Title and artist appear only on big
 * banners, so on small ones `line` has to name whatever the reader should know. An empty `photo`
 * leaves just the cover.
 */
const Banners = ({ banners, isBig }: { banners: readonly Banner[]; isBig?: boolean }) =>
  banners.length === 0 ? null : (
    <div class="px-edge">
      <div class={`side-scroll ${css.banners} ${isBig ? css.big : ''}`}>
        {banners.map((banner) => (
          <button key={banner.key} type="button" class={css.banner} onClick={() => follow(banner)}>
            <span class={css.picture}>
              <Cover src={banner.cover} size="100%" radius={0} />
              {banner.photo && <img src={banner.photo} alt="" draggable={false} loading="lazy" />}
            </span>
            <span class={css.words}>
              <span class={css.kicker}>{banner.label}</span>
              {isBig && (
                <b dir="auto" class={`truncate ${css.bannerTitle}`}>
                  {banner.title}
                </b>
              )}
              {isBig && (
                <span dir="auto" class="block truncate">
                  {banner.artist}
                </span>
              )}
              <span dir="auto" class={`truncate ${css.bannerLine}`}>
                {textOrName(banner.line)}
              </span>
            </span>
          </button>
        ))}
      </div>
    </div>
  );
