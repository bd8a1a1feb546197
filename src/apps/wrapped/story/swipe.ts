/** A finger that moves less than this many pixels to the side only rests on the card. */
const REST_PX = 55;

/** How many cards a swipe moves on: to the left is forward. */
export const cardsSwiped = (dx: number): number => (Math.abs(dx) > REST_PX ? -Math.sign(dx) : 0);
