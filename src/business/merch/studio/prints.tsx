/*
 * Edits what is printed on the visible side of a garment or poster: one full image and a number of
 * separate graphics. Prints filters the graphics by side, settles which one is being edited and
 * passes it to PrintControls. The selection belongs to the parent, which gets the new id through
 * select, while all changes to the design go through the imported functions of the design module.
 */
import type { ApparelGraphic } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { isOnSide } from '../../../imaging/products/look';
import { placesOn } from '../../../imaging/products/print-area';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { Slider } from '../../../ui/slider';
import { TextField } from '../../../ui/text-field';
import { changeGraphic, changePrint, removeGraphic, upload, wrapAround, writeOn } from './design';
import { TEXT_COLORS } from './design.data';
import type { MerchDraft } from './draft';
import { Remove } from './remove';
import { Swatches } from './swatches';

interface PrintsProps {
  product: MerchDraft;
  /** The id of the selected graphic. */
  selected: number;
  select: (id: number) => void;
}

/** Lists the graphics on this side and lets the player change them. */
export function Prints({ product, selected, select }: PrintsProps) {
  const { type, previewSide, graphics, fullPrints } = product;
  // Full images are kept per side, so switching the side shows another one or none. Its card
  // appears only if there is one. A missing zoom counts as 1, which the slider shows as 100, and
  // 125 on the slider is stored as 1.25. Any fit other than 'contain' counts as filling the
  // product.
  const print = fullPrints[previewSide];
  const prints = graphics.filter((graphic) => isOnSide(graphic, previewSide));
  // The selected id may belong to the other side or to a graphic that was removed. The last
  // graphic of this side then takes its place: with ids 3 and 5 here and 9 selected, 5 is edited.
  // On an empty side this is undefined and the controls are left out.
  const inHand = prints.find(({ id }) => id === selected) ?? prints.at(-1);
  // The result of writeOn goes straight to select, so a new text is selected as soon as it is
  // added. It starts as the player's name in capitals, or as 'TEXT' if the name is empty. The
  // chips for choosing a graphic appear from two graphics on, since a single one is in hand
  // anyway.
  return (
    <>
      <div class="mt-3 flex flex-wrap gap-2">
        <Chip isOn={false} onClick={() => select(writeOn((state.name || 'TEXT').toUpperCase()))}>
          + Text
        </Chip>
        {type !== 'poster' && (
          <Chip isOn={Boolean(print)} onClick={() => upload(wrapAround)}>
            Full product image
          </Chip>
        )}
      </div>
      {print && (
        <div class="card mt-4">
          <div class="flex items-center gap-3">
            <Cover src={print.src} size={44} />
            <b class="flex-1">Full product image</b>
            <Remove label="Remove full image" onClick={() => changePrint(null)} />
          </div>
          <div class="my-3 flex gap-2">
            <Chip isOn={print.fit === 'contain'} onClick={() => changePrint({ fit: 'contain' })}>
              Fit whole image
            </Chip>
            <Chip isOn={print.fit !== 'contain'} onClick={() => changePrint({ fit: 'cover' })}>
              Fill product
            </Chip>
          </div>
          <Slider
            label="Zoom"
            least={100}
            most={250}
            step={5}
            value={Math.round((print.zoom ?? 1) * 100)}
            onChange={(percent) => changePrint({ zoom: percent / 100 })}
          />
        </div>
      )}
      {prints.length > 1 && (
        <div class="mt-4 flex flex-wrap gap-2">
          {prints.map((graphic, place) => (
            <Chip key={graphic.id} isOn={graphic === inHand} onClick={() => select(graphic.id)}>
              {graphic.kind === 'text' ? graphic.ref || 'Text' : `Picture ${place + 1}`}
            </Chip>
          ))}
        </div>
      )}
      {inHand && <PrintControls key={inHand.id} product={product} graphic={inHand} />}
    </>
  );
}

/** Text must stay between the seams. Pictures may be larger. */
const WIDEST_TEXT = 1.2;

/** Controls for a graphic. The player can also drag it. */
function PrintControls({ product, graphic }: { product: MerchDraft; graphic: ApparelGraphic }) {
  // For a text, ref holds the words themselves; for a picture, it is the source of the image.
  const { id, kind, ref, scale = 1, color = '#111111' } = graphic;
  // Binds the id, so that each control below changes this graphic and no other.
  const change = (fields: Partial<ApparelGraphic>) => changeGraphic(id, fields);
  const isText = kind === 'text';
  return (
    <div class="card mt-3">
      <div class="flex items-center gap-3">
        {!isText && <Cover src={ref} size={40} />}
        <span class="min-w-0 flex-1">
          <b class="block">{isText ? 'Text' : 'Picture'}</b>
          <span class="small">Drag it into place.</span>
        </span>
        <Remove label={isText ? 'Remove text' : 'Remove picture'} onClick={() => removeGraphic(id)} />
      </div>
      {isText && (
        <div class="my-3 flex flex-col gap-3">
          <TextField
            id="print-text"
            label="Text"
            placeholder="TEXT"
            longest={60}
            value={ref}
            onChange={(typed) => change({ ref: typed })}
          />
          <Swatches
            colours={TEXT_COLORS}
            current={color}
            of="Text color"
            onChange={(colour) => change({ color: colour })}
          />
        </div>
      )}
      <div class="my-3 flex flex-wrap gap-2">
        {placesOn(product).map(([name, [x, y, most]]) => {
          // The third number of a place is the scale that a picture gets there, and text is capped
          // at WIDEST_TEXT. Where it is 1.6, a picture gets 1.6 and a text 1.2. The chip is on
          // only while x, y and scale all match exactly, so dragging the graphic elsewhere or
          // resizing it turns the chip off.
          const size = isText ? Math.min(most, WIDEST_TEXT) : most;
          return (
            <Chip
              key={name}
              isOn={graphic.x === x && graphic.y === y && scale === size}
              onClick={() => change({ x, y, scale: size })}
            >
              {name}
            </Chip>
          );
        })}
      </div>
      <Slider
        label="Size"
        least={15}
        most={240}
        step={5}
        value={Math.round(scale * 100)}
        onChange={(percent) => change({ scale: percent / 100 })}
      />
    </div>
  );
}
