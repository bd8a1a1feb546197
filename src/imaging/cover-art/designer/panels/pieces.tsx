import type { ComponentChildren } from 'preact';
import { useLive } from '../../../../ui/use-live';
import type { CoverDesign } from '../design';
import css from '../designer.module.css';
import { chosen, editedOf, type Kind, type Layer } from '../selection';

export interface PanelProps {
  design: CoverDesign;
}

interface EditorProps<K extends Kind> extends PanelProps {
  kind: K;
  of: (props: { layer: Layer<K> }) => ComponentChildren;
}

/** The editor of a layer. A tap beside the layer leaves it open, but only the chosen layer can be changed. */
export function Editor<K extends Kind>({ design, kind, of: Controls }: EditorProps<K>) {
  const now = useLive(chosen);
  const layer = editedOf(design, kind);
  return (
    layer && (
      <fieldset key={layer.id} class={css.editor} disabled={layer.id !== now?.id}>
        <Controls layer={layer} />
      </fieldset>
    )
  );
}

/** A row of choices that scrolls sideways, with its name above it. */
export const Row = ({ name, children }: { name: string; children: ComponentChildren }) => (
  <section class={css.row}>
    <h3 class="small">{name}</h3>
    <fieldset class="side-scroll" aria-label={name}>
      {children}
    </fieldset>
  </section>
);

interface TileProps {
  name: string;
  isOn?: boolean;
  onClick: () => void;
  children: ComponentChildren;
}

/** A small picture of what the choice would look like. */
export const Tile = ({ name, isOn, onClick, children }: TileProps) => (
  <button type="button" aria-pressed={isOn} class={css.tile} onClick={onClick}>
    {children}
    <span>{name}</span>
  </button>
);

interface ColourProps {
  name: string;
  value: string;
  onChange: (colour: string) => void;
}

export const Colour = ({ name, value, onChange }: ColourProps) => (
  <label class={css.pick}>
    <input
      type="color"
      aria-label={name}
      class={css.colour}
      value={value}
      onInput={({ currentTarget }) => onChange(currentTarget.value)}
    />
    {/* The field says it already. */}
    <span aria-hidden="true" class="small">
      {name}
    </span>
  </label>
);
