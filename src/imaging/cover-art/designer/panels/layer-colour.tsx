/*
 * Offers the solid cover colours for a part of a layer, passing the caller's label, current colour
 * and handler on to Swatches.
 */
import { Swatches } from '../../../../ui/swatches';
import { COVER_SOLIDS } from '../style.data';

interface LayerColourProps {
  of: string;
  current: string;
  onChange: (colour: string) => void;
}

export const LayerColour = (props: LayerColourProps) => (
  <Swatches isRow isFree colours={COVER_SOLIDS} {...props} />
);
