import { type Looks, when } from '../../testing/looks';

const COVER = { title: 'Everything the Water Kept', use() {} };

export const looks: Looks = ({ songOut }) => [
  { screen: 'coverArtMenu', props: COVER },
  ...[
    [],
    ['Editorial'],
    ['Vintage', { exactly: 'Text' }, 'Add Text'],
    ['Midnight', { exactly: 'Layers' }],
    ['Neon', { exactly: 'Filter' }],
    ['Sticker', { exactly: 'Overlay' }],
    ['Mono', { exactly: 'Shapes' }, 'Star'],
    [{ exactly: 'Images' }, 'Game artwork', 'Chart artwork 5'],
  ].map((taps) => ({
    screen: 'coverArtMenu' as const,
    props: COVER,
    taps: ['Design Cover Art', ...taps],
  })),
  ...when(!songOut, [{ screen: 'photo to cut' }]),
];
