/*
 * Changes how the background photo or colour is filtered and which texture lies over it. Both
 * panels show each choice as a small cover, painted from a copy of the design with just that one
 * field replaced. A tap on a tile goes through changeDesign, while sliders and the colour field,
 * which fire many times in one gesture, write to the draft.
 */
import { inSense } from '../../../../i18n/in-language';
import { Amount } from '../../../../ui/amount';
import { draft } from '../design';
import css from '../designer.module.css';
import { changeDesign } from '../history';
import { SmallCover } from '../small-cover';
import { COVER_FILTERS, COVER_OVERLAYS } from '../style.data';
import { Colour, type PanelProps, Row, Tile } from './pieces';

/**
 * The tile's copy also carries the current contrast, saturation and hue, so the small covers
 * follow these sliders once they rest.
 */
export const FilterPanel = ({ design }: PanelProps) => (
  <>
    <Row name="Color Filter">
      {COVER_FILTERS.map(([bgFilter, label]) => (
        <Tile
          key={label}
          name={inSense(label, 'of a picture')}
          isOn={bgFilter === design.bgFilter}
          onClick={() => changeDesign({ bgFilter })}
        >
          <SmallCover design={{ ...design, bgFilter }} />
        </Tile>
      ))}
    </Row>
    <Amount
      label="Contrast"
      least={50}
      most={200}
      value={design.contrast}
      onChange={(contrast) => draft.change({ contrast })}
    />
    <Amount
      label="Saturation"
      least={0}
      most={300}
      value={design.saturation}
      onChange={(saturation) => draft.change({ saturation })}
    />
    <Amount
      label="Hue Rotate"
      least={0}
      most={360}
      unit="°"
      value={design.hue}
      onChange={(hue) => draft.change({ hue })}
    />
  </>
);

/**
 * The design keeps overlayOpacity as a share from 0 to 1, but the slider works in percent: 0.5
 * shows as 50, and a move to 80 is stored as 0.8. Both conversions must change together.
 */
export const OverlayPanel = ({ design }: PanelProps) => (
  <>
    <Row name="Texture Overlay">
      {COVER_OVERLAYS.map(([overlay, label]) => (
        <Tile
          key={label}
          name={label}
          isOn={overlay === design.overlay}
          onClick={() => changeDesign({ overlay })}
        >
          <SmallCover design={{ ...design, overlay }} />
        </Tile>
      ))}
    </Row>
    <Amount
      label="Overlay Opacity"
      least={0}
      most={100}
      value={design.overlayOpacity * 100}
      onChange={(percent) => draft.change({ overlayOpacity: percent / 100 })}
    />
    <div class={css.picks}>
      <Colour
        name="Overlay Color"
        value={design.overlayColor}
        onChange={(overlayColor) => draft.change({ overlayColor })}
      />
    </div>
  </>
);
