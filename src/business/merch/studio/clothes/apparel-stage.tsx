/*
 * Draws the garment preview and lets fingers move, scale and turn its prints. A press on a print
 * selects it in the draft and starts a gesture; a press elsewhere on the stage starts one for the
 * print already in hand. During the gesture the new placement lives in local state and is laid
 * over the selected print, and at the end it is written to the design once. Turning the garment to
 * its other side also clears the selection.
 */
import { useRef, useState } from 'preact/hooks';
import type { ApparelGraphic, GarmentSide } from '../../../../core/record/merch';
import { inSense } from '../../../../i18n/in-language';
import { hasArt, hasBack, isVisible } from '../../../../imaging/products/look';
import { areaOf, sizeOnSide } from '../../../../imaging/products/print-area';
import { Icon } from '../../../../ui/icon';
import { changeGraphic, removeGraphic } from '../design';
import { draft, type MerchDraft } from '../draft';
import { followFingers, followTurn, type Placed } from '../follow-fingers';
import { SIZES } from '../lay-out';
import { Workbench } from '../stage';
import css from '../studio.module.css';

/**
 * The selection is kept in the draft, not in this component, so the option panels work on the same
 * print. Null deselects.
 */
const select = (id: number | null): void => draft.change({ inHand: id });

/** Whether the finger touched the cloth that can be printed on. */
function isInside({ clientX, clientY }: PointerEvent, area: Element): boolean {
  // Both the pointer and this rectangle are measured from the viewport, so they compare directly.
  // The edges count as inside.
  const { left, right, top, bottom } = area.getBoundingClientRect();
  return clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
}

/**
 * Places and sizes are shares of the printable area: 0.25 becomes "25%".
 */
const percent = (share: number): string => `${share * 100}%`;
/**
 * Fills the gaps of a stored print: centered, upright, full scale. A scale of 0 also becomes 1,
 * while 0 is kept as a valid x, y or angle.
 */
const placeOf = ({ x = 0.5, y = 0.5, scale, rot = 0 }: ApparelGraphic): Placed => ({
  x,
  y,
  scale: scale || 1,
  rot,
});

/**
 * The garment with handles on its prints. While a finger moves a print, only this is drawn again; the design changes
 * when the finger is lifted.
 */
export function ApparelStage({ product }: { product: MerchDraft }) {
  // Undefined while no gesture runs. It is partial because turning supplies only the angle.
  const [held, hold] = useState<Partial<Placed>>();
  const frame = useRef<HTMLDivElement>(null);
  const { previewSide: side, inHand } = product;
  const selected = product.graphics.find(({ id }) => id === inHand);
  // The print in hand lies above the others.
  const graphics = product.graphics.filter((each) => each !== selected);
  // The copy leaves the draft's own print untouched. Fields absent from held keep their stored
  // values, so a turn doesn't shift the print.
  if (selected) graphics.push({ ...selected, ...held });
  const [left, top, width, height] = areaOf(product);

  // Ends each gesture. The temporary placement has to go, or it would keep covering the stored
  // one. Null means that there is nothing to store.
  const keep = (id: number, placed: Partial<Placed> | null) => {
    hold(undefined);
    if (placed) changeGraphic(id, placed);
  };
  // Needs an ancestor with data-stage; without one the gestures would get null as their stage.
  const stageOf = (element: Element) => element.closest('[data-stage]')!;

  /** With `isHeld`, the finger is on the print. Otherwise it waits for a second one. */
  const follow = (event: PointerEvent, print: ApparelGraphic, isHeld: boolean) =>
    followFingers(event, {
      frame: frame.current!,
      stage: stageOf(frame.current!),
      from: placeOf(print),
      sizes: SIZES,
      isHeld,
      isPinned: true,
      onMove: hold,
      // A touch that began on the cloth beside the prints and placed nothing counts as a tap on
      // empty cloth, so it deselects. The event is still the first press, so its starting point
      // decides, not where the finger was lifted.
      onEnd(placed) {
        keep(print.id, placed);
        if (!placed && !isHeld && isInside(event, frame.current!)) select(null);
      },
    });

  // The press must not reach the grip around the handle, which would start a move at the same
  // time.
  const turn = (event: PointerEvent, { id, rot = 0 }: ApparelGraphic) => {
    event.stopPropagation();
    // The handle is a direct child of its grip, so its parent is the element that rotates.
    const layer = (event.currentTarget as Element).parentElement!;
    followTurn(event, {
      stage: stageOf(layer),
      layer,
      from: rot,
      // This replaces all of held with the angle alone.
      onMove: (turned) => hold({ rot: turned }),
      onEnd: (turned) => keep(id, turned === null ? null : { rot: turned }),
    });
  };

  // The workbench gets a copy of the product with the reordered prints, so the picture follows the
  // finger although the draft hasn't changed yet.
  return (
    <Workbench product={{ ...product, graphics }} aside={hasBack(product) && <Sides product={product} />}>
      <div
        class="absolute inset-0"
        onPointerDown={(event) => event.isPrimary && selected && follow(event, selected, false)}
      >
        <div
          ref={frame}
          class="absolute"
          style={{ left: `${left}%`, top: `${top}%`, width: `${width}%`, height: `${height}%` }}
        >
          {graphics
            .filter((each) => isVisible(product, each, side))
            .map((print) => (
              <Grip
                key={print.id}
                product={product}
                print={print}
                isSelected={print.id === selected?.id}
                onPress={(event) => {
                  // Selecting is part of the move: held is merged only into the selected print, so
                  // an unselected one would stay still under the finger.
                  select(print.id);
                  follow(event, print, true);
                }}
                onTurn={(event) => turn(event, print)}
              />
            ))}
        </div>
      </div>
    </Workbench>
  );
}

/**
 * Both callbacks get primary pointers only; the grip filters out further fingers.
 */
interface GripProps {
  product: MerchDraft;
  print: ApparelGraphic;
  isSelected: boolean;
  onPress: (event: PointerEvent) => void;
  onTurn: (event: PointerEvent) => void;
}

/** The handle for turning needs this part of the picture above a print, in percent. */
const ROOM = 10;

/** What fingers take hold of to move a print, with more handles on the selected one. */
function Grip({ product, print, isSelected, onPress, onTurn }: GripProps) {
  const [width, height] = sizeOnSide(product, print);
  const { x, y, rot } = placeOf(print);
  const [, top, , high] = areaOf(product);
  // The top edge of the print in percent of the whole picture. With top 20, high 50, y 0.5 and
  // height 0.4 it is 20 + 0.3 * 50 = 35, which leaves room. With top 5 and y 0.2 it is 5, so the
  // handle goes inside.
  const hasRoomAbove = top + (y - height / 2) * high > ROOM;
  return (
    <div
      data-print={print.id}
      class={`${css.grip} ${isSelected ? css.isHeld : ''}`}
      style={{
        left: percent(x),
        top: percent(y),
        width: percent(width),
        height: percent(height),
        rotate: `${rot}deg`,
      }}
      onPointerDown={(event) => {
        // A second finger passes through to the stage, which ignores it as well. The first is
        // stopped here, or the stage would follow the same touch again.
        if (!event.isPrimary) return;
        event.stopPropagation();
        onPress(event);
      }}
    >
      {isSelected && (
        <>
          <i
            class={`${css.turn} ${hasRoomAbove ? '' : css.isInside}`}
            onPointerDown={(event) => event.isPrimary && onTurn(event)}
          >
            <Icon name="rotate" />
          </i>
          <button
            type="button"
            aria-label="Remove from design"
            class={`${css.drop} rests-first`}
            onPointerDown={(event) => event.stopPropagation()}
            onClick={() => removeGraphic(print.id)}
          >
            <Icon name="xmark" />
          </button>
        </>
      )}
    </div>
  );
}

/**
 * In the order of the tabs. The back tab takes its text from inSense instead of this name.
 */
const SIDES: readonly (readonly [GarmentSide, string])[] = [
  ['front', 'Front'],
  ['back', 'Back'],
];

/** Turns the garment around. A dot marks a side with a design. */
const Sides = ({ product }: { product: MerchDraft }) => (
  <div role="tablist" aria-label={inSense('Side', 'of a shirt')} class={css.sides}>
    {SIDES.map(([side, name]) => (
      <button
        key={side}
        type="button"
        role="tab"
        aria-selected={side === product.previewSide}
        class={hasArt(product, side) ? css.hasArt : ''}
        onClick={() => draft.change({ previewSide: side, inHand: null })}
      >
        {side === 'back' ? inSense('Back', 'of a shirt') : name}
      </button>
    ))}
  </div>
);
