/*
 * Puts together the header, the stage and the bottom bar, with the overlay layers after them. The
 * header follows the path and works out from it whether something covers it.
 */
import { useLive } from '../ui/use-live';
import './frame.css';
import { GuideHub } from './guide/guide-hub-panel';
import { TourLayer } from './guide/tour-layer';
import { TopHeader } from './header/top-header';
import { HolidayLayer } from './look/holiday-layer';
import { BottomBar } from './nav/bottom-bar';
import { BottomSheet } from './overlays/bottom-sheet';
import { Modal } from './overlays/modal-card';
import { Question } from './overlays/question-card';
import './performance/performance.css';
import { currentView, isInApp, path } from './router/path';
import { coversHeader, Stage } from './stage';
import { TapRest } from './tap-rest';
import { WaitingTap } from './waiting-tap';

/** The whole game below the launcher, and everything that opens on top of it. */
export function Frame() {
  // The layers stand beside the wrapper, not in it, so a style that hides or clips the wrapper
  // leaves them alone.
  return (
    <>
      <div id="game-wrapper">
        <Header />
        <Stage />
        <BottomBar />
      </div>
      <HolidayLayer />
      <BottomSheet />
      <GuideHub />
      <TourLayer />
      <Question />
      <Modal />
      <TapRest />
      <WaitingTap />
    </>
  );
}

function Header() {
  useLive(path);
  const view = currentView.value;
  // With no view open there is nothing to ask `coversHeader` about.
  if (!view) return null;
  return <TopHeader isCovered={isInApp() || coversHeader(view)} />;
}
