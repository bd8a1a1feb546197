/*
 * Adds pictures to the cover, lists them and edits the chosen one. A tap in the list calls choose,
 * which sets the shared `chosen` value; from that, Editor finds the layer in the design and hands
 * it to ImageEditor. Edits go back by kind and id, not through the layer object, so the next
 * render brings the changed layer.
 */
import { inSense } from '../../../../i18n/in-language';
import { Chip } from '../../../../ui/chip';
import { useLive } from '../../../../ui/use-live';
import { addPhotos } from '../add-photos';
import type { ImageLayer } from '../design';
import css from '../designer.module.css';
import { changeLayer, duplicateChosen, isArtworkOpen, moveLayer, removeLayer } from '../edit';
import { type Chosen, choose, chosen } from '../selection';
import { LayerSliders, OPACITY } from './layer-sliders';
import { Editor, type PanelProps } from './pieces';

export const ImagePanel = ({ design }: PanelProps) => (
  <>
    <div class="flex flex-wrap gap-2">
      <Chip onClick={addPhotos}>Add Image from Device</Chip>
      <Chip onClick={() => isArtworkOpen.set(true)}>Game artwork</Chip>
    </div>
    <ImageList images={design.images} />
    <Editor design={design} kind="images" of={ImageEditor} />
  </>
);

/** The lowest picture comes first. */
function ImageList({ images }: { images: readonly ImageLayer[] }) {
  // Stays above the early return, because hooks must run in the same order at every render.
  const now = useLive(chosen);
  if (images.length === 0) return <p class="small">No images added</p>;
  // Rows follow the array, so "Image 1" is the lowest picture. The number is the place, not the
  // id: after a move, the same picture has another number. Up passes -1, toward the start of this
  // list, and Dn passes 1.
  return (
    <ul class={css.layers}>
      {images.map(({ id, src }, place) => (
        <li key={id} class={id === now?.id ? css.isChosen : ''}>
          <button type="button" class={css.layer} onClick={() => choose('images', id)}>
            <span class={css.thumb}>
              <img src={src} alt="" />
            </span>
            {`Image ${place + 1}`}
          </button>
          <button type="button" class={css.step} onClick={() => moveLayer({ kind: 'images', id }, -1)}>
            {inSense('Up', 'higher')}
          </button>
          <button type="button" class={css.step} onClick={() => moveLayer({ kind: 'images', id }, 1)}>
            Dn
          </button>
        </li>
      ))}
    </ul>
  );
}

/**
 * Duplicate names no layer and works on the chosen one. That is the layer shown here, because
 * Editor disables these controls as soon as another layer, or none, is chosen.
 */
function ImageEditor({ layer }: { layer: ImageLayer }) {
  // Rebuilt from the layer at each render, so sliders and buttons always address the picture on
  // show.
  const which: Chosen = { kind: 'images', id: layer.id };
  return (
    <>
      <h3 class="small">Selected Image</h3>
      <LayerSliders
        which={which}
        layer={layer}
        measures={[
          ['w', 'Width', [30, 600]],
          ['h', 'Height', [30, 600]],
          OPACITY,
          ['rotation', 'Rotate', [-180, 180], '°'],
          ['radius', 'Corners', [0, 50], '%'],
        ]}
      />
      <div class="flex flex-wrap gap-2">
        <Chip isOn={layer.flip} onClick={() => changeLayer(which, { flip: !layer.flip })}>
          Flip H
        </Chip>
        <Chip onClick={duplicateChosen}>Duplicate</Chip>
        <Chip onClick={() => removeLayer(which)}>Remove</Chip>
      </div>
    </>
  );
}
