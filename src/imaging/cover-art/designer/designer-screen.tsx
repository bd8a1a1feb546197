/*
 * Draws the open designer: a bar with cancel, undo, redo and save, then the cover, then the tabs
 * with the panel of the current tool. DesignerScreen waits for a visit and a draft and hands both
 * to Designer, which passes the draft on to the stage and the panel. The tool in use is a live
 * value outside of the components, so adding a layer can switch the panel just as a tap on a tab
 * does.
 */
import { useState } from 'preact/hooks';
import { inSense } from '../../../i18n/in-language';
import { LEVEL } from '../../../shell/overlays/levels';
import { useDialog } from '../../../shell/overlays/use-dialog';
import { LoadingCard } from '../../../shell/stand-in';
import { HistoryButton } from '../../../ui/history-button';
import { useLive } from '../../../ui/use-live';
import { ArtworkPage } from './artwork-page';
import { useCover } from './begin';
import { CoverStage } from './cover-stage';
import { draft } from './design';
import css from './designer.module.css';
import { designHistory, recordStep } from './history';
import { BackgroundPanel } from './panels/background-panel';
import { FilterPanel, OverlayPanel } from './panels/effect-panels';
import { ImagePanel } from './panels/image-panel';
import { LayersPanel } from './panels/layer-list';
import type { PanelProps } from './panels/pieces';
import { ShapePanel } from './panels/shape-panel';
import { TextPanel } from './panels/text-panel';
import { type Tool, tool } from './selection';
import { type Visit, visit } from './visit';

const TOOLS = [
  ['background', 'Background', BackgroundPanel],
  ['filter', 'Filter', FilterPanel],
  ['overlay', 'Overlay', OverlayPanel],
  ['texts', 'Text', TextPanel],
  ['images', 'Images', ImagePanel],
  ['shapes', 'Shapes', ShapePanel],
  ['layers', 'Layers', LayersPanel],
] as const satisfies readonly (readonly [Tool, string, unknown])[];

export function DesignerScreen() {
  const open = useLive(visit);
  const design = useLive(draft);
  if (!open?.leave || !design) return <LoadingCard />;
  return <Designer open={open} design={design} />;
}

/** A slider that changes the cover many times on its way begins a step where it is touched, or moved by a key. */
const beginStep = (event: PointerEvent | KeyboardEvent): void => {
  // A held key sends repeated events, and skipping those makes the whole hold one step. Pointer
  // events have no `key` and pass straight on.
  if ('key' in event && (event.repeat || !/^(Arrow|Page|Home|End)/.test(event.key))) return;
  // Both listeners run in the capture phase, so the step holds the cover as it was before the
  // slider moves.
  if ((event.target as Element).matches('[type=range]')) recordStep();
};

/** The cover stays in view, and the tools stand below it, where the thumb is. Never mirrored, like the cover itself. */
function Designer({ open, design }: PanelProps & { open: Visit }) {
  const dialog = useDialog<HTMLDivElement>(true, LEVEL.designer);
  const current = useLive(tool);
  const [isSaving, setSaving] = useState(false);
  // `satisfies` checks that each id here is a Tool, but not that every Tool has a row. A new Tool
  // without one would make `find` return undefined and break this line.
  const [, , Panel] = TOOLS.find(([id]) => id === current)!;
  const save = async () => {
    setSaving(true);
    try {
      await useCover();
    } finally {
      // Also runs when `useCover` fails, or the button would stay disabled and the player couldn't
      // try again. The error itself still leaves `save`.
      setSaving(false);
    }
  };
  return (
    <div
      ref={dialog}
      role="dialog"
      aria-modal="true"
      aria-label="Cover Designer"
      tabIndex={-1}
      dir="ltr"
      class={css.designer}
      onPointerDownCapture={beginStep}
      onKeyDownCapture={beginStep}
    >
      <header class={`${css.bar} bar-text`}>
        <button type="button" class={css.cancel} onClick={open.leave}>
          Cancel
        </button>
        <HistoryButton name="Undo" steps={designHistory.steps} go={designHistory.undo} class={css.tool} />
        <HistoryButton name="Redo" steps={designHistory.undone} go={designHistory.redo} class={css.tool} />
        <h1 class={css.title}>Cover Designer</h1>
        <button id="cd-save-button" type="button" class={css.save} disabled={isSaving} onClick={save}>
          {isSaving ? 'Saving…' : 'Save'}
        </button>
      </header>
      <CoverStage design={design} />
      <div class={css.tools}>
        <Tabs current={current} />
        <div key={current} role="tabpanel" aria-labelledby={`cover-tool-${current}`} class={css.panel}>
          <Panel design={design} />
        </div>
      </div>
      <ArtworkPage />
    </div>
  );
}

/**
 * The id of each tab is what the panel's `aria-labelledby` points to, so both must be built alike.
 * The panel is keyed by the tool, so a switch mounts it anew and its local state starts over.
 */
const Tabs = ({ current }: { current: Tool }) => (
  <div role="tablist" aria-label="Tools" class={`${css.tabs} bar-text`}>
    {TOOLS.map(([id, name]) => (
      <button
        key={id}
        id={`cover-tool-${id}`}
        type="button"
        role="tab"
        aria-selected={id === current}
        onClick={() => tool.set(id)}
      >
        {inSense(name, 'of a picture')}
      </button>
    ))}
  </div>
);
