import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { LoadingCard } from '../../../shell/loading-card';
import { RedoButton, UndoButton } from '../../../shell/making/undo-button';
import { LEVEL } from '../../../shell/overlays/levels';
import { useDialog } from '../../../shell/overlays/use-dialog';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { useLive } from '../../../ui/use-live';
import { ArtworkPage } from './artwork-page';
import { designHistory, useCover } from './begin';
import { CoverStage } from './cover-stage';
import { draft } from './design';
import css from './designer.module.css';
import { type Tool, tool } from './edit';
import { BackgroundPanel } from './panels/background-panel';
import { FilterPanel, OverlayPanel } from './panels/effect-panels';
import { ImagePanel } from './panels/image-panel';
import { LayersPanel } from './panels/layer-list';
import type { PanelProps } from './panels/pieces';
import { ShapePanel } from './panels/shape-panel';
import { TextPanel } from './panels/text-panel';
import { SmallCover } from './small-cover';
import { type Visit, visit } from './visit';

const TOOLS = [
  ['background', 'Background', 'fill-drip', BackgroundPanel],
  ['filter', 'Filter', 'wand-magic-sparkles', FilterPanel],
  ['overlay', 'Overlay', 'border-all', OverlayPanel],
  ['texts', 'Text', 'font', TextPanel],
  ['images', 'Images', 'image', ImagePanel],
  ['shapes', 'Shapes', 'shapes', ShapePanel],
  ['layers', 'Layers', 'layer-group', LayersPanel],
] as const satisfies readonly (readonly [Tool, string, string, unknown])[];

export function DesignerScreen() {
  const open = useLive(visit);
  const design = useLive(draft);
  if (!open?.leave || !design) return <LoadingCard />;
  return <Designer open={open} design={design} />;
}

/** The cover stays in view, and the tools stand below it, where the thumb is. Never mirrored, like the cover itself. */
function Designer({ open, design }: PanelProps & { open: Visit }) {
  const dialog = useDialog<HTMLDivElement>(true, LEVEL.designer);
  const current = useLive(tool);
  const [isSaving, setSaving] = useState(false);
  const [isTyping, setTyping] = useState(false);
  const [, , , Panel] = TOOLS.find(([id]) => id === current)!;
  const use = async () => {
    setSaving(true);
    try {
      await useCover();
    } finally {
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
      class={`${css.designer} ${isTyping ? css.isTyping : ''}`}
      onFocusIn={({ target }) => setTyping((target as Element).matches('[type=text]'))}
      onFocusOut={() => setTyping(false)}
    >
      <header class={`${css.bar} bar-text`}>
        <button type="button" class={css.tool} aria-label="Cancel" onClick={open.leave}>
          <Icon name="xmark" />
        </button>
        <div class={css.inList}>
          <SmallCover design={design} size={44} />
          <div class="min-w-0">
            <p dir="auto" class="truncate font-[640] text-[14px] leading-tight">
              {open.title?.trim() || inLanguage('Cover Designer')}
            </p>
            <p dir="auto" class="small truncate">
              {state.name}
            </p>
          </div>
        </div>
        <UndoButton history={designHistory} class={css.tool} />
        <RedoButton history={designHistory} class={css.tool} />
      </header>
      <CoverStage design={design} />
      <div key={current} role="tabpanel" aria-labelledby={`cover-tool-${current}`} class={css.panel}>
        <Panel design={design} />
      </div>
      <Tools current={current} />
      <footer class={css.foot}>
        <MainButton disabled={isSaving} onClick={use}>
          {isSaving ? 'Saving…' : 'Use this cover'}
        </MainButton>
      </footer>
      <ArtworkPage />
    </div>
  );
}

const Tools = ({ current }: { current: Tool }) => (
  <div role="tablist" aria-label="Tools" class={`${css.tools} bar-text`}>
    {TOOLS.map(([id, name, icon]) => (
      <button
        key={id}
        id={`cover-tool-${id}`}
        type="button"
        role="tab"
        aria-selected={id === current}
        onClick={() => tool.set(id)}
      >
        <Icon name={icon} />
        {name}
      </button>
    ))}
  </div>
);
