import type { ComponentType } from 'preact';
import { useLive } from '../ui/use-live';
import { TopHeader } from './header/top-header';
import { BottomBar } from './nav/bottom-bar';
import { BottomSheet } from './overlays/bottom-sheet';
import { Layers } from './overlays/layer-stack';
import { Modal } from './overlays/modal-card';
import { OperationNotice } from './overlays/operation-card';
import { Question } from './overlays/question-card';
import { ToastCard } from './overlays/toast-card';
import { AppOverlay } from './phone/app-overlay';
import { currentView } from './router/switch-view';
import './frame.css';
import { coversHeader, ViewStage, type ViewTable } from './router/view-stage';

/**
 * The whole page, back to front. On a wide window the game stands in the middle as a phone, so nothing in it may
 * ask for the window's own width.
 */
export function Frame({ views, extras = [] }: { views: ViewTable; extras?: readonly ComponentType[] }) {
  return (
    <div id="phone">
      <div id="game-wrapper">
        <Header views={views} />
        <ViewStage views={views} />
        <BottomBar />
      </div>
      <AppOverlay />
      <Layers />
      {extras.map((Extra, place) => (
        <Extra key={place} />
      ))}
      <BottomSheet />
      <Question />
      <Modal />
      <OperationNotice />
      <ToastCard />
    </div>
  );
}

function Header({ views }: { views: ViewTable }) {
  const view = useLive(currentView);
  // The merch store brings its own top.
  if (!view || view === 'merch') return null;
  return <TopHeader isCovered={coversHeader(views, view)} />;
}
