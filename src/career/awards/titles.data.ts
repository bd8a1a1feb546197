import { names } from '../../data/names';

/** Songs that a show nominates. */
export const NOMINATED_SONGS = names`
  Paper Lanterns, Night Ferry, Copper Sky, Slow Thunder, Glass Orchard, Second Balcony, Salt Road, Velvet Static,
  Borrowed Summer, Low Tide Letters, Kerosene Moon, Ninth Floor, Honey Engine, Wild Postcode, Silver Detour,
  Porch Light, Cold Mango, Runaway Choir, Marble Rain, Last Tram Home, Sugar Alibi, Blue Receipt, Hollow Parade,
  Tin Halo, Soft Machinery, Open Window, Cinder Waltz, Far Harbour, Loose Diamonds, Quiet Riot Street, Neon Garden,
  Winter Passport, Bitter Lemonade, Gold Tooth Grin, Pocket Storm, Eleven Doors, Rooftop Prayer, Lilac Smoke,
  Empty Carousel, Midnight Laundry, Orange Static, Broken Compass, Sunday Thief, Violet Exit`;

/** Albums that a show nominates. */
export const NOMINATED_ALBUMS = names`
  Rooms Without Clocks, The Long Avenue, Small Weather, Northern Quarter, After the Orchard, Cathedral Radio,
  Everything Unsent, Postcards Home, Museum of Heat, Ten Quiet Miles, Gravity Season, The Understudy, Salt and Signal,
  Public Gardens, Half a Moon, City of Strings`;

/** Works whose names are read out on the night. */
export const NIGHT_TITLES = names`
  Afterglow Avenue, Bright Ruin, Candlewire, Deep Pocket, Emberline, Featherweight Heart, Ghost Lane, High Meridian,
  Ivory Traffic, Juniper, Kite Weather, Lantern Season, Mirror Lake, Nocturne Drive, Overcast, Pale Fire Escape,
  Quicksilver, Red Umbrella, Sandcastle, Telegraph, Undercurrent, Velour, Wishbone`;
