import type { ComponentType } from 'preact';
import { useLive } from '../ui/use-live';
import { TopHeader } from './header/top-header';
import { BottomBar } from './nav/bottom-bar';
import { BottomSheet } from './overlays/bottom-sheet';
import { Covers } from './overlays/cover-stack';
import { Modal } from './overlays/modal-card';
import { OperationNotice } from './overlays/operation-card';
import { Question } from './overlays/question-card';
import { ToastCard } from './overlays/toast-card';
import { currentView } from './router/path';
import './frame.css';
import { coversHeader, Stage } from './router/stage';

/**
 * The whole page, back to front. On a wide window the game stands in the middle as a phone, so nothing in it may
 * ask for the window's own width.
 */
export function Frame({ extras = [] }: { extras?: readonly ComponentType[] }) {
  return (
    <div id="phone">
      <div id="game-wrapper">
        <Header />
        <Stage />
        <BottomBar />
      </div>
      {extras.map((Extra, place) => (
        <Extra key={place} />
      ))}
      <BottomSheet />
      <Question />
      <Modal />
      <OperationNotice />
      <ToastCard />
      <Covers />
    </div>
  );
}

function Header() {
  const view = useLive(currentView);
  // The merch store brings its own top.
  if (!view || view === 'merch') return null;
  return <TopHeader isCovered={coversHeader(view)} />;
}
