/*
 * The price list of the luxury shop: vehicles, airplanes and houses. Each category is written as
 * short rows, which `of` turns into full models carrying their category. The showroom side works
 * by category, while buying searches all the lists together by id. A bought model is copied into
 * the player's assets, so a later change of price here doesn't reach pieces already owned.
 */
import type { LuxuryAsset } from '../../core/record/business';

export type Category = 'vehicle' | 'airplane' | 'house';

/** An item for sale. */
export type Model = Omit<LuxuryAsset, 'boughtAt'> & { type: Category };

/**
 * Price comes before weekly upkeep. Both are plain numbers, so the compiler won't notice if
 * they're swapped.
 */
type Row = readonly [id: string, name: string, price: number, upkeep: number, img: string];

/**
 * Stamps the category on each row. The portfolio later counts assets and picks their icons by this
 * `type`.
 */
const of = (type: Category, rows: readonly Row[]): readonly Model[] =>
  rows.map(([id, name, price, upkeep, img]) => ({ id, name, price, upkeep, img, type }));

/**
 * Ids must be unique across all categories, not just within one: a purchase takes the first model
 * with the id, and ownership is checked by id alone. The price also sets the class and the buzz,
 * so 'v2' at 145_000 is an ENTRY piece worth 10 buzz.
 */
export const LUXURY_DB: Readonly<Record<Category, readonly Model[]>> = {
  vehicle: of('vehicle', [
    ['v1', 'BUS', 250_000, 1_850, 'assets/lifestyle/car/car(5).jpg'],
    ['v2', 'Muscle Beast SRT', 145_000, 800, 'assets/lifestyle/car/car(2).jpg'],
    ['v3', 'Highland Rover Sport', 350_000, 800, 'assets/lifestyle/car/car(3).jpg'],
    ['v4', 'Electric Velocity S', 830_000, 1_000, 'assets/lifestyle/car/car(4).jpg'],
    ['v5', 'Alpine Brute', 980_000, 1_500, 'assets/lifestyle/car/car(1).jpg'],
    ['v6', 'Stuttgart 900 GT', 220_000, 2_000, 'assets/lifestyle/car/car(6).jpg'],
    ['v7', 'Toro Bravo', 300_000, 2_500, 'assets/lifestyle/car/car(7).jpg'],
    ['v8', 'Maranello F8', 350_000, 3_000, 'assets/lifestyle/car/car(8).jpg'],
    ['v9', 'Phantom Spirit', 450_000, 4_000, 'assets/lifestyle/car/car(9).jpg'],
    ['v10', 'Speedster 720', 500_000, 4_500, 'assets/lifestyle/car/car(10).jpg'],
    ['v11', 'Toro Grande', 600_000, 5_000, 'assets/lifestyle/car/car(11).jpg'],
    ['v12', 'Maranello Hybrid', 750_000, 6_000, 'assets/lifestyle/car/car(12).jpg'],
    ['v13', 'Stuttgart Spyder', 1_200_000, 8_000, 'assets/lifestyle/car/car(13).jpg'],
    ['v14', 'Hyperion V16', 2_000_000, 12_000, 'assets/lifestyle/car/car(14).jpg'],
    ['v15', 'Nordic Storm', 3_500_000, 20_000, 'assets/lifestyle/car/car(15).jpg'],
    ['v16', 'Gold Plated Limo', 10_000_000, 50_000, 'assets/lifestyle/car/car(16).jpg'],
  ]),
  airplane: of('airplane', [
    ['plane_1', 'Skyhawk Private', 500_000, 2_000, 'assets/airplane/jet(1).jpg'],
    ['plane_2', 'Executive Jet 75', 13_000_000, 50_000, 'assets/airplane/jet(2).jpg'],
    ['plane_3', 'Oceanstream 650', 65_000_000, 200_000, 'assets/airplane/jet(3).jpg'],
    ['plane_4', 'Sky Palace BBJ', 100_000_000, 500_000, 'assets/airplane/jet(4).jpg'],
  ]),
  house: of('house', [
    ['house_1', 'Metro City Penthouse', 2_000_000, 8_000, 'assets/lifestyle/house/house(1).jpg'],
    ['house_2', 'Hollywood Hills Mansion', 15_000_000, 40_000, 'assets/lifestyle/house/house(2).jpg'],
    ['house_3', 'Private Atoll Villa', 80_000_000, 150_000, 'assets/lifestyle/house/house(3).jpg'],
    ['house_4', 'Historic Chateau', 150_000_000, 300_000, 'assets/lifestyle/house/house(4).jpg'],
  ]),
};
