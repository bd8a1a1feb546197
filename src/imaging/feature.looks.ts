import { type Looks, when } from '../../testing/looks';
import { NEW_TEXT, newDesign } from './cover-art/designer/design';

const COVER = { title: 'Everything the Water Kept', use() {} };
const HALF_MADE = {
  ...newDesign(),
  id: 1,
  isHalfMade: true,
  texts: [{ ...NEW_TEXT, id: 2, text: 'Everything the Water Kept' }],
};

export const looks: Looks = ({ songOut }) => [
  { screen: 'coverArtMenu', props: COVER },
  {
    screen: 'coverArtMenu',
    props: COVER,
    given: { unfinished: { cover: [HALF_MADE] } },
    taps: ['Design Cover Art'],
  },
  ...[
    [],
    ['Editorial'],
    ['Vintage', 'Text', 'Add Text'],
    ['Midnight', 'Layers'],
    ['Neon', 'Filter'],
    ['Sticker', 'Overlay'],
    ['Mono', 'Shapes', 'Star'],
    ['Images', 'Game artwork', 'Chart artwork 5'],
  ].map((names) => ({
    screen: 'coverArtMenu' as const,
    props: COVER,
    taps: ['Design Cover Art', ...names.map((exactly) => ({ exactly }))],
  })),
  ...when(!songOut, [{ screen: 'photo to cut' }]),
];
