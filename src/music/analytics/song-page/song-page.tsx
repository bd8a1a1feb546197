/*
 * Looks up a song by id and puts one of three bodies below the same hero: Record for a song that
 * is out, Gone for one taken down, Readiness for the rest. The main button follows the same state:
 * releaseActions before the release, and afterwards a way to the promotion panel, which goes away
 * once useIsReached reports the panel as reached. Features get no such button. Without a song,
 * only an empty state is shown.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { open } from '../../../core/page';
import { isGone, isReleased, wasReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { WorkPage } from '../../../ui/work-page';
import { songWith } from '../../catalog/find';
import { WhatHappened } from '../../catalog/what-happened';
import { PlaqueCard } from '../../certifications/plaque-card';
import { PromotionPanel } from '../../promotion/panel/promotion-panel';
import { chartRunFacts } from '../figures/song-chart';
import { ChartHistory } from './chart-history';
import { Credits } from './credits';
import { PastFigures } from './past-figures';
import { Readiness } from './readiness';
import { releaseActions } from './release-actions';
import { SalesAndReach } from './sales-and-reach';
import { SongHero } from './song-hero';
import { FirstWeek, SongStats } from './song-stats';
import { TrackActions } from './track-actions';
import { WherePlaying } from './where-playing';

/** The page of one of the player's songs, with its figures and the next things to do. */
export function SongPage({ id }: { id: number }) {
  const song = songWith(id);
  const isOut = song && isReleased(song);
  const promotion = useRef<HTMLDivElement>(null);
  // Called even if there is no song, because hooks have to run in the same order on each render.
  // The status is passed because it is also the key of WorkPage: a new status mounts a new
  // element, which has to be watched instead of the old one.
  const isAtPromotion = useIsReached(promotion, song?.status);
  // The element is not rendered for a gone or missing song, so this may only run from a button
  // that is shown for a released one.
  const toPromotion = () => promotion.current!.scrollIntoView({ behavior: 'smooth' });
  // The button that scrolls to the promotion disappears once the player is there.
  const wayToPromotion = isAtPromotion ? [] : [{ name: 'Promote it', run: toPromotion, isMain: true }];
  return (
    // After its release, a song gets a different page, which starts at the top.
    <WorkPage
      key={song?.status}
      title="Song Detail"
      cover={song?.coverArt}
      trailing={isOut && <ShareButton onClick={() => open('openSingleSnapshot', { id: song.id })} />}
      actions={isOut && !song.isFeature ? wayToPromotion : song && releaseActions(song)}
      id="track-detail-content"
    >
      {song ? (
        <>
          <SongHero song={song} />
          {isOut ? <Record song={song} /> : isGone(song) ? <Gone song={song} /> : <Readiness song={song} />}
          <Below isNear={!isOut}>
            <Credits song={song} />
          </Below>
          {!isGone(song) && (
            <div ref={promotion}>
              <Below>
                <PromotionPanel song={song} />
              </Below>
            </div>
          )}
        </>
      ) : (
        <EmptyState icon="music" title="Song not found." />
      )}
    </WorkPage>
  );
}

/** Whether the player has scrolled to this element. `page` identifies the page it is on. */
function useIsReached(place: { current: Element | null }, page: unknown): boolean {
  const [isReached, setReached] = useState(false);
  useLayoutEffect(() => {
    if (!place.current) return;
    // The margin cuts off the lower half of the window, so the element counts once its top passes
    // the middle, which is 400px in a window 800px high. After it has scrolled out above, it no
    // longer intersects, and its negative top keeps it reached.
    const watcher = new IntersectionObserver(
      ([entry]) => setReached(entry!.isIntersecting || entry!.boundingClientRect.top < 0),
      { rootMargin: '0px 0px -50%' },
    );
    // The observer reports once soon after this, so a state left from the earlier page is
    // corrected without a scroll.
    watcher.observe(place.current);
    return () => watcher.disconnect();
  }, [place, page]);
  return isReached;
}

function ShareButton({ onClick }: { onClick: () => void }) {
  return (
    <button
      type="button"
      aria-label="Share"
      class="-mr-3 grid size-11 place-items-center text-[16px] text-ink-2 active:text-ink"
      onClick={onClick}
    >
      <Icon name="arrow-up-from-bracket" />
    </button>
  );
}

/** The page of a song that was taken down. */
function Gone({ song }: { song: Song }) {
  const chart = chartRunFacts(song);
  // A song scrapped before its release has no figures, so only what happened to it is shown.
  const wasOut = wasReleased(song);
  return (
    <>
      <WhatHappened work={song}>{wasOut && <PastFigures song={song} chart={chart} />}</WhatHappened>
      {wasOut && (
        <>
          <FirstWeek song={song} />
          <WherePlaying song={song} />
          <ChartHistory {...chart} />
          <SalesAndReach song={song} />
          <PlaqueCard work={song} type="song" />
        </>
      )}
    </>
  );
}

/**
 * The chart facts are worked out once and shared, so the stats and the chart history agree.
 * Everything after the first week sits in two Below blocks, with the plaque and the tools last.
 */
function Record({ song }: { song: Song }) {
  const chart = chartRunFacts(song);
  return (
    <>
      <SongStats song={song} chart={chart} />
      <FirstWeek song={song} />
      <Below>
        <WherePlaying song={song} />
        <ChartHistory {...chart} />
        <SalesAndReach song={song} />
      </Below>
      <Below>
        <PlaqueCard work={song} type="song" />
        <TrackActions song={song} />
      </Below>
    </>
  );
}
