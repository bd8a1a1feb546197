import { useState } from 'preact/hooks';
import type { ApparelGraphic } from '../../../../core/record/merch';
import { state } from '../../../../core/state';
import { MERCH_TYPES } from '../../../../data/merch-types';
import { inLanguage } from '../../../../i18n/in-language';
import { drawn } from '../../../../i18n/sentence';
import { GRAPHIC_LIBRARY } from '../../../../imaging/products/graphics.data';
import { isOnSide } from '../../../../imaging/products/look';
import { PrintedGraphic } from '../../../../imaging/products/printed-graphic';
import { Chip } from '../../../../ui/chip';
import { PlainButton } from '../../../../ui/plain-button';
import { SegmentedTabs } from '../../../../ui/segmented-tabs';
import { Swatches } from '../../../../ui/swatches';
import { Artwork } from '../artwork';
import { dye, stampOn, upload, wrapAround, writeOn } from '../design';
import { COLORS } from '../design.data';
import { changeDraft, draft, type MerchDraft } from '../draft';
import css from '../studio.module.css';
import { ApparelStage } from './apparel-stage';
import { FullPrint } from './full-print';
import { PrintControls } from './print-controls';

type Tool = ApparelGraphic['kind'] | 'color';

const TOOLS: readonly (readonly [Tool, string])[] = [
  ['image', 'Picture'],
  ['text', 'Text'],
  ['shape', 'Graphic'],
  ['color', 'Color'],
];

const onSide = ({ graphics, previewSide }: MerchDraft): ApparelGraphic[] =>
  graphics.filter((graphic) => isOnSide(graphic, previewSide));

/** Lets the player design clothes: the garment stays in view, and the tools pass below it. */
export function ApparelDesign({ product }: { product: MerchDraft }) {
  const [tool, use] = useState<Tool>(() => onSide(product).at(-1)?.kind ?? 'image');
  /** Undefined for the newest print, which is in hand until the player picks another one. */
  const [selected, select] = useState<number | null>();
  const prints = onSide(product);
  const inHand = selected === undefined ? prints.at(-1) : prints.find(({ id }) => id === selected);
  const ofTool = prints.filter(({ kind }) => kind === tool);

  /** Takes a print in hand, with the tools that belong to it. */
  const take = (id: number | null) => {
    select(id);
    const print = draft.value?.graphics.find((graphic) => graphic.id === id);
    if (print) use(print.kind);
  };
  const change = (next: Tool) => {
    use(next);
    if (next !== 'color' && inHand?.kind !== next)
      select(prints.findLast(({ kind }) => kind === next)?.id ?? null);
  };
  /** What has just been added is in hand at once. */
  const add = (make: () => void) => {
    make();
    select(undefined);
  };
  const write = () => add(() => writeOn((state.name || 'TEXT').toUpperCase()));

  return (
    <>
      <ApparelStage product={product} selected={inHand} select={take} />
      <div class="mt-4 mb-4">
        <SegmentedTabs label="Tools" tabs={TOOLS} current={tool} onChange={change} />
      </div>
      {tool === 'image' && <Pictures product={product} onAdded={() => select(undefined)} />}
      {tool === 'text' && ofTool.length === 0 && (
        <PlainButton icon="plus" onClick={write}>
          Add Text
        </PlainButton>
      )}
      {tool === 'shape' && <Graphics product={product} onPick={(name) => add(() => stampOn(name))} />}
      {tool === 'color' && <Cloth product={product} />}
      {ofTool.length > (tool === 'text' ? 0 : 1) && (
        <div class="mt-3 flex flex-wrap gap-2">
          {ofTool.map((print, place) => (
            <Chip key={print.id} isOn={print === inHand} onClick={() => select(print.id)}>
              <span dir="auto" class="block max-w-48 truncate">
                {nameOf(print, place)}
              </span>
            </Chip>
          ))}
          {tool === 'text' && (
            <Chip isOn={false} onClick={write}>
              + Text
            </Chip>
          )}
        </div>
      )}
      {inHand && inHand.kind === tool && (
        <PrintControls key={inHand.id} product={product} print={inHand} select={select} />
      )}
    </>
  );
}

function nameOf({ kind, ref }: ApparelGraphic, place: number): string {
  if (kind === 'text') return ref || 'TEXT';
  return kind === 'shape' ? (GRAPHIC_LIBRARY[ref]?.name ?? 'Graphic') : `Picture ${place + 1}`;
}

function Pictures({ product, onAdded }: { product: MerchDraft; onAdded: () => void }) {
  return (
    <>
      <Artwork
        onAdded={onAdded}
        beside={
          product.type !== 'poster' && (
            <PlainButton onClick={() => upload(wrapAround)}>All-over print</PlainButton>
          )
        }
      >
        Upload design
      </Artwork>
      <FullPrint product={product} />
    </>
  );
}

const Graphics = ({ product, onPick }: { product: MerchDraft; onPick: (name: string) => void }) => (
  <div class={css.graphics}>
    {Object.entries(GRAPHIC_LIBRARY).map(([key, { name }]) => (
      <button key={key} type="button" aria-label={`Add ${name}`} onClick={() => onPick(key)}>
        <PrintedGraphic name={key} ink="#b79bff" look={product} />
      </button>
    ))}
  </div>
);

function Cloth({ product }: { product: MerchDraft }) {
  const { type, color, tintStyle = 'clean' } = product;
  const { short } = MERCH_TYPES[type];
  return (
    <>
      <Swatches
        colours={COLORS}
        current={color}
        of={drawn`${inLanguage(short)} color`}
        onChange={dye}
        isFree
      />
      {type !== 'poster' && (
        <div class="mt-4 flex gap-2">
          <Chip isOn={tintStyle !== 'washed'} onClick={() => changeDraft({ tintStyle: 'clean' })}>
            Clean
          </Chip>
          <Chip isOn={tintStyle === 'washed'} onClick={() => changeDraft({ tintStyle: 'washed' })}>
            Washed
          </Chip>
        </div>
      )}
      {tintStyle === 'washed' && <p class="small mt-2">Looks faded, like an old favorite.</p>}
    </>
  );
}
