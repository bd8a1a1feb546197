import type { ComponentChildren } from 'preact';
import { Chip } from '../../../../ui/chip';
import { Icon } from '../../../../ui/icon';
import { addPhotos } from '../add-photos';
import type { CoverDesign } from '../design';
import css from '../designer.module.css';
import { addText } from '../edit';

export interface PanelProps {
  design: CoverDesign;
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

export const AddText = () => (
  <Chip isOn={false} onClick={addText}>
    <Icon name="plus" class="mr-1 text-[11px]" />
    Add Text
  </Chip>
);

export const AddPhoto = () => (
  <Chip isOn={false} onClick={addPhotos}>
    <Icon name="plus" class="mr-1 text-[11px]" />
    Add Photo
  </Chip>
);

/** Shown by a panel for layers while none is chosen. */
export const NothingChosen = ({ children }: { children?: ComponentChildren }) => (
  <div class={css.nothing}>
    <p class="small">Tap something on the cover</p>
    <div class="flex flex-wrap justify-center gap-2">
      <AddText />
      <AddPhoto />
      {children}
    </div>
  </div>
);
