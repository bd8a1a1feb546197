import { Amount } from '../../../../ui/amount';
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
  const change = (fields: Partial<ImageLayer>) => changeLayer(which, fields);
  const [least, most] = SIZES.image;
  return (
    <>
      <div class="side-scroll">
        <Chip isOn={layer.flip} onClick={() => change({ flip: !layer.flip })}>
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
      <Amount
        label="Width"
        least={least}
        most={most}
        unit=""
        value={layer.w}
        onChange={(w) => change({ w })}
      />
      <Amount
        label="Height"
        least={least}
        most={most}
        unit=""
        value={layer.h}
        onChange={(h) => change({ h })}
      />
      <Amount
        label="Opacity"
        least={5}
        most={100}
        value={layer.opacity * 100}
        onChange={(percent) => change({ opacity: percent / 100 })}
      />
      <Amount
        label="Rotate"
        least={-180}
        most={180}
        unit="°"
        value={layer.rotation}
        onChange={(rotation) => change({ rotation })}
      />
      <Amount
        label="Corners"
        least={0}
        most={50}
        value={layer.radius}
        onChange={(radius) => change({ radius })}
      />
    </>
  );
}
