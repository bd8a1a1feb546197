import { Amount } from '../../../../ui/amount';
import { Swatches } from '../../../../ui/swatches';
import { changeDesign } from '../design';
import { textureColour } from '../readable';
import { SmallCover } from '../small-cover';
import { COVER_FILTERS, COVER_OVERLAYS, COVER_SOLIDS } from '../style.data';
import { type PanelProps, Row, Tile } from './pieces';

export const FilterPanel = ({ design }: PanelProps) => (
  <>
    <Row name="Color Filter">
      {COVER_FILTERS.map(([bgFilter, label]) => (
        <Tile
          key={label}
          name={label}
          isOn={bgFilter === design.bgFilter}
          onClick={() => changeDesign({ bgFilter })}
        >
          <SmallCover design={{ ...design, bgFilter }} size={64} />
        </Tile>
      ))}
    </Row>
    <Amount
      label="Contrast"
      least={50}
      most={200}
      value={design.contrast}
      onChange={(contrast) => changeDesign({ contrast })}
    />
    <Amount
      label="Saturation"
      least={0}
      most={300}
      value={design.saturation}
      onChange={(saturation) => changeDesign({ saturation })}
    />
    <Amount
      label="Hue"
      least={0}
      most={360}
      unit="°"
      value={design.hue}
      onChange={(hue) => changeDesign({ hue })}
    />
  </>
);

export const OverlayPanel = ({ design }: PanelProps) => (
  <>
    <Row name="Texture Overlay">
      {COVER_OVERLAYS.map(([overlay, label]) => {
        const texture = { overlay, overlayColor: textureColour(design) };
        return (
          <Tile
            key={label}
            name={label}
            isOn={overlay === design.overlay}
            onClick={() => changeDesign(texture)}
          >
            <SmallCover design={{ ...design, ...texture }} size={64} />
          </Tile>
        );
      })}
    </Row>
    {design.overlay && (
      <Amount
        label="Opacity"
        least={0}
        most={100}
        value={design.overlayOpacity * 100}
        onChange={(percent) => changeDesign({ overlayOpacity: percent / 100 })}
      />
    )}
    {design.overlay && design.overlay !== 'vignette' && (
      <Swatches
        isRow
        isFree
        colours={COVER_SOLIDS}
        current={design.overlayColor}
        of="Overlay color"
        onChange={(overlayColor) => changeDesign({ overlayColor })}
      />
    )}
  </>
);
