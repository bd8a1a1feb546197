/*
 * Lists the vinyl screens that the tests look at, with the merch each one needs and the taps that
 * lead to it. They all hang on the first released album of the career, whose id goes into a
 * made-up sold-out record.
 */
import { type Looks, of, type Place, when } from '../../../../testing/looks';
import { isReleased } from '../../../core/record/is-it-out';
import type { MerchItem } from '../../../core/record/merch';

/** A record that has sold out, with a song that is only on it. */
const record = (projectId: number, bonus = 2): MerchItem => ({
  id: 90,
  type: 'vinyl',
  name: 'Everything the Water Kept — First Pressing',
  price: 44,
  stock: 0,
  maxStock: 500,
  revenue: 22_000,
  lastWeekProfit: 900,
  salesHistory: [80, 60, 40, 20, 9],
  labelColor: '#e5e7eb',
  vinylData: {
    projectId,
    editionName: 'First Pressing',
    editionType: 'Galaxy',
    discColor: '#312e81',
    entries: [
      { key: 'song:1', kind: 'song', songId: 1, title: 'Oh', side: 'A', order: 1 },
      {
        key: 'exclusive:2',
        kind: 'exclusive',
        songId: bonus,
        title: 'The Last Ferry Home',
        side: 'B',
        order: 2,
      },
    ],
    totalUnits: 500,
    firstWeekSales: 210,
    totalManufacturingCost: 7_800,
    pressingNumber: 1,
  },
});

export const looks: Looks = ({ career, songAhead }) => {
  const album = career.projects.find(isReleased)?.id;
  // These taps find buttons by their text, so they must match the labels that the studio puts on
  // its main button.
  const tracks = ['Build physical tracklist'];
  // The id must be that of the record above. Without a released album, Number(undefined) puts NaN
  // into the record, and the undefined album goes to the helpers below.
  const edition: Place = {
    screen: 'openVinylEdition',
    props: { id: 90 },
    given: { merch: [record(Number(album), songAhead)] },
  };
  return [
    ...of(album, [
      { screen: 'pressVinylForProject', given: { merch: [] } },
      { screen: 'pressVinylForProject', given: { merch: [] }, taps: tracks },
      { screen: 'pressVinylForProject', given: { merch: [] }, taps: [...tracks, 'Plan manufacturing'] },
      { screen: 'vinyl-editions', given: { merch: [record(Number(album))] } },
    ]),
    ...when(album, [edition, { ...edition, taps: ['Restock'] }, { ...edition, taps: ['Upload'] }]),
  ];
};
