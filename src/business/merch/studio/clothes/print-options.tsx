/*
 * Gathers the ways to add artwork to clothes: movable image, full image, text or graphic, followed
 * by the layers of the visible side and the controls for the one in hand. Uploads differ only in
 * the function they hand on. Picking a layer sets inHand in the draft, which is what PrintControls
 * reads, so the chips and the preview share one selection. Text is asked for in a modal of its
 * own.
 */
import { useState } from 'preact/hooks';
import { state } from '../../../../core/state';
import { inSense } from '../../../../i18n/in-language';
import { GRAPHIC_LIBRARY } from '../../../../imaging/products/graphics.data';
import { isOnSide } from '../../../../imaging/products/look';
import { PrintedGraphic } from '../../../../imaging/products/printed-graphic';
import { closeModal, showModal } from '../../../../shell/overlays/modal';
import { closeBottomSheet } from '../../../../shell/overlays/sheet';
import { About } from '../../../../ui/about';
import { Chip } from '../../../../ui/chip';
import { MainButton } from '../../../../ui/main-button';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { TextField } from '../../../../ui/text-field';
import { printOn, stampOn, upload, wrapAround, writeOn } from '../design';
import { draft, type MerchDraft } from '../draft';
import css from '../studio.module.css';
import { FullPrint } from './full-print';
import { printInWords } from './in-words';
import { PrintControls } from './print-controls';

/** Everything that can be printed on clothes. */
export function PrintOptions({ product }: { product: MerchDraft }) {
  // Whether the graphics are unfolded is kept in the draft as hasGraphics, so the button toggles
  // it there.
  const { graphics, previewSide, inHand, hasGraphics } = product;
  // Layers are numbered within this side, in stored order. Text prints show their words but still
  // count: an image after one text is "Layer 2".
  const prints = graphics.filter((graphic) => isOnSide(graphic, previewSide));
  return (
    <>
      <SectionTitle title="Artwork & placement" />
      <p class="small mb-3">Use a photo as a movable print, or wrap it across the product.</p>
      <div class={css.pair}>
        <PlainButton onClick={() => upload(printOn)}>Movable image</PlainButton>
        <PlainButton onClick={() => upload(wrapAround)}>Full product image</PlainButton>
      </div>
      <FullPrint product={product} />
      <div class={css.pair}>
        <PlainButton onClick={askForText}>Add text</PlainButton>
        <PlainButton onClick={() => draft.change({ hasGraphics: !hasGraphics })}>Add graphic</PlainButton>
      </div>
      {hasGraphics && <Graphics />}
      {prints.length > 0 && (
        <>
          <p class="label mt-4 mb-2">Layers</p>
          <div class="flex flex-wrap gap-2">
            {prints.map((print, place) => (
              <Chip
                key={print.id}
                isOn={print.id === inHand}
                onClick={() => draft.change({ inHand: print.id })}
              >
                {print.kind === 'text' ? (
                  <bdi class="block max-w-48 truncate">{printInWords(print)}</bdi>
                ) : (
                  <>
                    {`Layer ${place + 1}`}
                    <About>
                      <bdi>{printInWords(print)}</bdi>
                    </About>
                  </>
                )}
              </Chip>
            ))}
          </div>
        </>
      )}
      <PrintControls product={product} />
    </>
  );
}

/**
 * The sheet is closed first, so that it doesn't stay open together with the modal.
 */
function askForText(): void {
  closeBottomSheet();
  showModal('Add Text', AddText);
}

/**
 * The text stays local until the button is pressed, so closing the modal any other way adds
 * nothing to the design.
 */
function AddText() {
  // Starts with the player's name, or with a stock word if that is empty. It is read once, when
  // the modal opens. The setter is called type.
  const [text, type] = useState(state.name || 'TEXT');
  // Passes the field's content on exactly as typed, without trimming or an empty check here.
  const add = () => {
    writeOn(text);
    closeModal();
  };
  return (
    <>
      <TextField
        id="ap-new-text"
        label="Text"
        placeholder="TEXT"
        isOneLine
        longest={null}
        value={text}
        onChange={type}
      />
      <div class="mt-4">
        <MainButton onClick={add}>Add text</MainButton>
      </div>
    </>
  );
}

/**
 * The library key is what identifies a graphic to stampOn and PrintedGraphic; the name is only its
 * caption. The ink colors these tiles and isn't passed on with the choice.
 */
const Graphics = () => (
  <div class={css.graphics}>
    {Object.entries(GRAPHIC_LIBRARY).map(([key, { name }]) => (
      <button key={key} type="button" onClick={() => stampOn(key)}>
        <PrintedGraphic name={key} ink="#b79bff" />
        <span>{inSense(name, 'graphic')}</span>
      </button>
    ))}
  </div>
);
