/*
 * Lists states of the cover art menu to look at: closed, just opened, and with further taps that
 * follow "Design Cover Art". The photo screen is added depending on `songOut`.
 */
import { type Looks, when } from '../../testing/looks';

const COVER = { title: 'Everything the Water Kept', use() {} };
export const looks: Looks = ({ songOut }) => [
  { screen: 'coverArtMenu', props: COVER },
  ...[
    [],
    ['Editorial'],
    ['Vintage', 'Text', 'Add Text Layer'],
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
