/*
 * Fills in what fans of the artist get to see: a biography, a community with posts, one playlist
 * and a small shop. Covers and song ids come from the given list by position, with empty values
 * where the list is too short. The products are written as short partial records, and productsOf
 * completes them with common defaults and numbers them in order.
 */
import type { Career } from '../../src/core/record/career';
import type { MerchItem } from '../../src/core/record/merch';
import type { Song } from '../../src/core/record/song';

/**
 * Pairs of handle and text. The order sets the likes, which drop by 210 each time: 970, 760, 550,
 * 340. A sixth post would go below zero.
 */
const FANS = [
  [
    'martaq',
    'Whoever was at the listening party: have you recovered? I have not, and I have to be at work at six.',
  ],
  ['late_again', 'The water one. Please.'],
  ['bassline_ben', 'Does anybody still have a poster from the harbour show?'],
  ['hanneke', 'First'],
] as const;

/** What the artist has made for their fans: a group, playlists, merch. */
export const forFans = (week: number, songs: readonly Song[]): Partial<Career> => ({
  bio: 'I write on night buses and record in kitchens. The first tape was sold out of a rucksack at a swimming pool; the second one paid for the rucksack. Everything since then has been a way of staying up late with people I like.',
  myCommunity: {
    name: 'The Tide Table',
    img: songs[2]?.coverArt ?? '',
    members: 41_200,
    restricted: true,
    posts: [
      {
        user: 'Nova Reyes',
        handle: 'NovaReyes',
        text: 'Which song do you want to hear first on Friday?',
        likes: 8_240,
        isAdmin: true,
        pfp: 'assets/avatar.svg',
      },
      ...FANS.map(([handle, text], place) => ({
        user: handle,
        handle,
        text,
        likes: 970 - place * 210,
        isAdmin: false,
        pfp: '',
      })),
    ],
  },
  soundifyUserPlaylists: [
    {
      id: 'upl_1',
      name: 'Songs for the last bus home',
      songs: songs.slice(0, 5).map(({ id }) => id),
      coverSongId: songs[0]?.id ?? null,
      customCover: null,
      createdWeek: week - 6,
    },
  ],
  merch: productsOf(songs),
});

/** A sold-out shirt, a hoodie with a print on its back, a record, a tape and a bundle of two. */
function productsOf(songs: readonly Song[]): MerchItem[] {
  // A missing song gives null, which suits designImg. The print below needs a string instead and
  // turns that null into an empty one.
  const cover = (place: number) => songs[place]?.coverArt ?? null;
  // One printed image on one side of a garment. Its id is the position of the song, so two prints
  // of the same song would have equal ids.
  const print = (place: number, side: 'front' | 'back') => [
    { id: place, kind: 'image' as const, ref: cover(place) ?? '', x: 0.5, y: 0.43, scale: 1.2, side },
  ];
  // The order matters here, because ids are given by position. The bundle names its contents by
  // id: 3 is the record and 4 is the tape, so a product put in before them would change what the
  // bundle holds.
  const products: Partial<MerchItem>[] = [
    {
      type: 'hoodie',
      name: 'Tide Hoodie',
      price: 65,
      stock: 120,
      color: '#22543d',
      graphics: print(3, 'back'),
    },
    { type: 'tshirt', name: 'Night Swimming Team', price: 30, stock: 0, graphics: print(4, 'front') },
    { type: 'vinyl', name: 'Glass Tide', price: 42, stock: 210, designImg: cover(0), merchTemplate: 'clean' },
    { type: 'cassette', name: 'Kitchen Tapes', price: 14, stock: 80, designImg: cover(5) },
    { type: 'bundle', name: 'The Long Evening', price: 68, stock: 25, isBundle: true, bundleItems: [3, 4] },
  ];
  // The product is spread last, so whatever it sets replaces the defaults. Revenue depends on the
  // position, from 18,400 for the hoodie to 2,000 for the bundle; a sixth product would start at
  // -2,100.
  return products.map(
    (product, place): MerchItem => ({
      id: place + 1,
      type: '',
      name: '',
      price: 0,
      mockupVersion: 3,
      status: 'active',
      quality: 88,
      maxStock: 400,
      unitCost: 14,
      revenue: 18_400 - place * 4_100,
      lastWeekProfit: 310,
      salesHistory: [9, 12, 7, 15, 11],
      ...product,
    }),
  );
}
