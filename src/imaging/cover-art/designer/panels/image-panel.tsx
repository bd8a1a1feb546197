import { Chip } from '../../../../ui/chip';
import type { ImageLayer } from '../design';
import {
  type Chosen,
  changeLayer,
  chosenOf,
  duplicateLayer,
  isArtworkOpen,
  removeLayer,
  SIZES,
} from '../edit';
import { LayerList } from './layer-list';
import { LayerSliders, OPACITY } from './layer-sliders';
import { AddPhoto, NothingChosen, type PanelProps } from './pieces';

const GameArtwork = () => (
  <Chip isOn={false} onClick={() => isArtworkOpen.set(true)}>
    Game artwork
  </Chip>
);

export function ImagePanel({ design }: PanelProps) {
  const layer = chosenOf(design, 'images');
  return (
    <>
      {layer ? (
        <ImageEditor layer={layer} />
      ) : (
        <NothingChosen>
          <GameArtwork />
        </NothingChosen>
      )}
      <LayerList design={design} kinds={['images']} />
    </>
  );
}

function ImageEditor({ layer }: { layer: ImageLayer }) {
  const which: Chosen = { kind: 'images', id: layer.id };
  return (
    <>
      <div class="side-scroll">
        <Chip isOn={layer.flip} onClick={() => changeLayer(which, { flip: !layer.flip })}>
          Flip H
        </Chip>
        <Chip isOn={false} onClick={() => duplicateLayer(which)}>
          Duplicate
        </Chip>
        <Chip isOn={false} onClick={() => removeLayer(which)}>
          Remove
        </Chip>
        <AddPhoto />
        <GameArtwork />
      </div>
      <LayerSliders
        which={which}
        layer={layer}
        measures={[
          ['w', 'Width', SIZES.image],
          ['h', 'Height', SIZES.image],
          OPACITY,
          ['rotation', 'Rotate', [-180, 180], '°'],
          ['radius', 'Corners', [0, 50], '%'],
        ]}
      />
    </>
  );
}
