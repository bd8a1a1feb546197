import { orRefuse } from './refusal';

let load = async (): Promise<unknown> => undefined;

/** Says where the rules of the passing time are. Where nobody says so, as in most tests, they are there already. */
export function providePassingTime(from: typeof load): void {
  load = from;
}

/**
 * Half of the game only happens when a week passes. It is loaded while the player looks at the launcher, so whatever lets
 * time pass waits for it here.
 */
export const timeCanPass = (): Promise<unknown> => orRefuse(load());
