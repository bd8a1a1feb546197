import { useEffect } from 'preact/hooks';
import { HistoryButton } from '../../../ui/history-button';
import type { History } from './history';

interface UndoButtonProps {
  history: History;
  class?: string;
}

/** Takes back the last change of a design. Place it beside the design, not below the tools. */
export function UndoButton({ history, class: look }: UndoButtonProps) {
  useEffect(() => {
    const begin = (event: Event) => {
      // A second finger belongs to the gesture of the first.
      if (!(event instanceof PointerEvent) || event.isPrimary || event.type === 'click') history.endStep();
    };
    const listening = new AbortController();
    const how = { capture: true, signal: listening.signal };
    addEventListener('pointerdown', begin, how);
    // Keyboards and screen readers only send clicks, and the keyboard goes from one field to the next.
    addEventListener('click', begin, how);
    addEventListener('focusin', begin, how);
    return () => listening.abort();
  }, [history]);
  return <HistoryButton name="Undo" steps={history.steps} go={history.undo} class={look} />;
}
