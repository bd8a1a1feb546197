/*
 * Lists the states in which the merch screens are to be looked at: a screen to open, its props if
 * it needs some, and the labels to tap one after another. The first group needs no products, while
 * the second depends on the first product of the career.
 */
import { type Looks, of } from '../../../testing/looks';

/**
 * These are the words on the buttons, so a new wording there has to be repeated here. The second
 * one contains an album title and needs a career with that album.
 */
const TO_DESIGN = ['Continue to design', 'Use the cover of Everything the Water Kept'];
/**
 * Continues the path above, since the later steps are reached only by way of the design step.
 */
const TO_LAUNCH = [...TO_DESIGN, 'Continue to price', 'Continue to link'];

/**
 * In an empty store the id is undefined, hence the optional access.
 */
export const looks: Looks = ({ career }) => [
  { screen: 'merch' },
  { screen: 'merch', taps: ['Store appearance'] },
  { screen: 'openMerchAnalytics' },
  { screen: 'openMerchWardrobe' },
  { screen: 'openFullMerchCreator' },
  { screen: 'openFullMerchCreator', taps: ['Continue to design'] },
  { screen: 'openFullMerchCreator', taps: ['Continue to design', 'Continue to price'] },
  // Looks of a store with products.
  ...of(career.merch[0]?.id, [
    { screen: 'openMerchDetail' },
    { screen: 'openMerchDetail', taps: ['Restock'] },
    { screen: 'openBundleCreator' },
    { screen: 'openFullMerchCreator', props: { type: 'vinyl' }, taps: TO_DESIGN },
    {
      screen: 'openFullMerchCreator',
      props: { type: 'vinyl' },
      taps: [...TO_DESIGN, 'Add a design layer', 'Stickers', 'Add a design layer'],
    },
    { screen: 'openFullMerchCreator', props: { type: 'vinyl' }, taps: [...TO_DESIGN, 'Sleeve details'] },
    {
      screen: 'openFullMerchCreator',
      props: { type: 'vinyl' },
      taps: [...TO_DESIGN, 'Continue to price', '2 records'],
    },
    { screen: 'openFullMerchCreator', props: { type: 'cd' }, taps: TO_LAUNCH },
    { screen: 'openFullMerchCreator', props: { type: 'cd' }, taps: [...TO_DESIGN, 'Edit details'] },
    { screen: 'openFullMerchCreator', props: { type: 'cassette' }, taps: [...TO_DESIGN, 'Edit details'] },
    { screen: 'openFullMerchCreator', props: { type: 'fragrance' }, taps: [...TO_DESIGN, 'Edit details'] },
    { screen: 'openFullMerchCreator', taps: [...TO_LAUNCH, 'Continue to review'] },
    { screen: 'openFullMerchCreator', props: { type: 'hoodie' }, taps: [...TO_DESIGN, 'More options'] },
    {
      screen: 'openFullMerchCreator',
      props: { type: 'tshirt' },
      taps: [...TO_DESIGN, 'More options', 'Add graphic', 'Flame'],
    },
    {
      screen: 'openFullMerchCreator',
      props: { type: 'tshirt' },
      taps: [...TO_DESIGN, 'More options', 'Add text'],
    },
    { screen: 'openFullMerchCreator', props: { type: 'poster' }, taps: TO_DESIGN },
  ]),
];
