import { count } from '../../core/numbers';
import { noStreams, type PlatformStreams } from '../../core/record/streams';

/**
 * Divides streams over the services, so that the parts add up to the total. VidTube is not included: it counts its own
 * views.
 */
export function splitPlatforms(total: number): PlatformStreams {
  const streams = Math.floor(count(total));
  const share = (percent: number) => Math.floor((streams * percent) / 100);
  const [spotify, apple, soundcloud, pulse] = [share(46), share(24), share(12), share(8)];
  const tidal = streams - spotify - apple - soundcloud - pulse;
  return { spotify, apple, youtube: 0, soundcloud, tidal, pulse };
}

const SERVICES = Object.keys(noStreams()) as (keyof PlatformStreams)[];

/** Adds to `target` and returns it. */
export function addPlatforms(target: PlatformStreams, add: PlatformStreams): PlatformStreams {
  for (const service of SERVICES) target[service] += add[service];
  return target;
}
