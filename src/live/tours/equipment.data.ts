/** Options for the equipment of a tour. Costs are in dollars. */

export const TOUR_TRANSPORT = [
  /** `fatigue` lowers the morale of the crew at every show. */
  { id: 'van', name: 'Rusty Van', cost: 0, fatigue: 20, description: 'Uncomfortable but free.' },
  { id: 'bus', name: 'Tour Bus', cost: 5_000, fatigue: 10, description: 'Standard rockstar travel.' },
  {
    id: 'luxury',
    name: 'Luxury Coach',
    cost: 20_000,
    fatigue: 5,
    description: 'Beds, a game console, and a chef.',
  },
  { id: 'jet', name: 'Private Jet', cost: 100_000, fatigue: 0, description: 'Zero fatigue. Maximum flex.' },
] as const;

export const TOUR_PRODUCTION = [
  /** `buzzBonus` increases ticket sales and multiplies the buzz from each show. */
  { id: 'basic', name: 'Basic Lights', cost: 1_000, buzzBonus: 1 },
  { id: 'pyro', name: 'Pyrotechnics', cost: 15_000, buzzBonus: 1.2 },
  { id: 'screens', name: 'LED Walls & Lasers', cost: 50_000, buzzBonus: 1.5 },
  { id: 'hologram', name: 'Holograms & Drones', cost: 150_000, buzzBonus: 2 },
] as const;

export const TOUR_STAFF_ROLES = [
  { id: 'manager', name: 'Tour Manager', cost: 2_000, effect: 'Reduces random bad events.' },
  { id: 'security', name: 'Head of Security', cost: 3_000, effect: 'Prevents fan attacks/stage rush.' },
  { id: 'tech', name: 'Audio Engineer', cost: 4_000, effect: 'Guarantees perfect sound (Quality bonus).' },
  { id: 'stylist', name: 'Wardrobe Stylist', cost: 5_000, effect: 'Increases Buzz gain per show.' },
] as const;

export type TourStaffRole = (typeof TOUR_STAFF_ROLES)[number]['id'];
