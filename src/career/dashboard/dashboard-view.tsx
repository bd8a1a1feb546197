/*
 * Lays out the home page: a scrolling part with the level, the buzz, the main figures, the artist
 * and the top tracks, and below it the button that starts the next week. The parts take their
 * numbers from the shared `state` while they are drawn, and `figures` turns them into targets,
 * shares and changes. The button stands outside `ScreenFault`, so it doesn't depend on anything
 * drawn inside. The week is handed to `ScreenFault` as its attempt and also to the hook that
 * scrolls back to the top.
 */
import { useRef } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { currentSlot } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { streamsOf } from '../../music/catalog/song-totals';
import { HomeBackgroundPicture } from '../../shell/phone/home-background-picture';
import { ScreenFault } from '../../shell/screen-fault';
import { nextWeek } from '../../sim/week/next-week';
import { Avatar } from '../../ui/avatar';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { useBackToTop } from '../../ui/use-back-to-top';
import { WholeWords } from '../../ui/whole-words';
import css from './dashboard.module.css';
import { buzzProgress, buzzTarget, changeOf, listenersDiff, reachOnDashboard } from './figures';
import { LevelCard } from './level-card';
import { TopTracks } from './top-tracks';

/** The dashboard. If something on it fails, the player can still tap Next Week. */
export const DashboardView = () => (
  <div class="flex h-full flex-col has-[.cvt-has-home-bg]:[text-shadow:0_0_8px_black,0_1px_2px_black]">
    <h1 class="sr-only">Home</h1>
    <ScreenFault name="dashboard" attempt={state.week}>
      <HomeBackgroundPicture />
      <ThisWeek />
    </ScreenFault>
    <div class="thumb-dock">
      <MainButton icon="forward" onClick={nextWeek}>
        Next Week
      </MainButton>
    </div>
  </div>
);

/**
 * The scroll padding at the bottom equals the normal padding there. Something that is scrolled
 * into view therefore stops above that space rather than inside it, so the two should change
 * together.
 */
function ThisWeek() {
  const page = useRef<HTMLDivElement>(null);
  // The hook gets the week along with the element, which ties the jump to the top to a new week
  // rather than to each drawing.
  useBackToTop(page, state.week);
  return (
    <div ref={page} class="custom-scroll relative flex-1 scroll-pb-44 px-edge pb-44">
      <LevelCard />
      <Buzz />
      <Bubbles />
      <div class="grid grid-cols-3 gap-2">
        <FigureTile
          id="fans-display"
          label="Fans"
          figure={formatCompact(state.fans)}
          onClick={() => open('fan-breakdown')}
          change={changeOf('fans')}
        />
        <FigureTile
          id="dash-listeners"
          label="Listeners"
          figure={formatCompact(state.listeners)}
          change={listenersDiff()}
        />
        <FigureTile id="dash-streams" label="Streams" figure={formatCompact(streamsOf(state.songs))} />
      </div>
      <Artist />
      <TopTracks />
    </div>
  );
}

/**
 * The share counts from zero and not from the mark before, so the bar falls back when a mark is
 * passed: 499 of 500 is 99%, but 500 of 2,000 is 25%. From 1,000,000 on, the target is twice the
 * buzz, and the bar stays at 50%.
 */
function Buzz() {
  const progress = buzzProgress(state.buzz);
  // Rounding down keeps the text from showing 100% while the mark is still ahead.
  return (
    <section>
      <div class="mb-2 flex items-baseline gap-2">
        <h2 class="label">Buzz</h2>
        <b class="figure text-[17px]" id="buzz-circle-val">
          {formatCompact(state.buzz)}
        </b>
        <span id="buzz-percent-val" class="small ml-auto">
          {Math.floor(progress * 100)}% to {formatCompact(buzzTarget(state.buzz))}
        </span>
      </div>
      <ProgressBar id="buzz-progress-fill" value={progress} />
    </section>
  );
}

/** Three circles: the buzz on its way to the next mark, and the people whom the artist reaches. */
const Bubbles = () => (
  <div class="my-3 grid grid-cols-3 place-items-center gap-2">
    <Bubble id="buzz-donut-val" name="Buzz" figure={state.buzz} share={buzzProgress(state.buzz)} />
    <Bubble id="dash-bubble-reach" name="Reach" figure={reachOnDashboard()} />
    <Bubble id="dash-bubble-fans" name="Fans" figure={state.fans} />
  </div>
);

/**
 * The values for one circle. Whether `share` is given decides its shape.
 */
interface BubbleProps {
  /**
   * This ends up on the number inside the circle, not on the circle itself.
   */
  id: string;
  name: string;
  /**
   * The plain number. `Bubble` shortens it for display, so callers shouldn't format it first.
   */
  figure: number;
  /** How far it is to the next mark. Figures without one stand on a plain disc. */
  share?: number;
}

/**
 * Builds the text once and puts it into either a ring or a disc, so that both kinds show their
 * number and name alike.
 */
function Bubble({ id, name, figure, share }: BubbleProps) {
  const text = (
    <span class="bar-text block w-[62px] text-center">
      <Figure id={id} size={17}>
        {formatCompact(figure)}
      </Figure>
      <span class="small mt-0.5 block leading-tight">
        <WholeWords>{name}</WholeWords>
      </span>
    </span>
  );
  // The check is for undefined because a share of 0 is valid: an artist without buzz still gets a
  // ring, only an empty one.
  if (share === undefined) return <div class={css.bubble}>{text}</div>;
  return (
    <ProgressRing size={82} thickness={4} parts={[{ share, colour: 'var(--color-violet-light)' }]}>
      {text}
    </ProgressRing>
  );
}

/** The artist, and the label they are signed to. */
function Artist() {
  const { name, avatar, label } = state;
  // The label's name stands in a `bdi`, so a name written from right to left doesn't disturb the
  // text around it. Both branches use the same id, but only one of them is drawn at a time.
  return (
    <section class="mt-3 flex items-center gap-3">
      <Avatar id="avatar-img" name={name} picture={avatar} size={40} />
      <span class="min-w-0 flex-1">
        <b id="display-name" dir="auto" class="block truncate font-[680]">
          {name}
        </b>
        {label.signed ? (
          <bdi id="world-label-status" class="text-blue-400 text-small">
            {label.name}
          </bdi>
        ) : (
          <span id="world-label-status" class="text-small text-white">
            Independent
          </span>
        )}
      </span>
      <span id="slot-count-display" class="small">
        {sentence`Slot ${currentSlot()} / 10`}
      </span>
    </section>
  );
}
