import { count } from '../../core/numbers';
import type { PlatformStreams } from '../../core/record/streams';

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

/** Adds to `target` and returns it. Each song asks for it several times a week, which is why there is no loop. */
export function addPlatforms(target: PlatformStreams, add: PlatformStreams): PlatformStreams {
  target.spotify += add.spotify;
  target.apple += add.apple;
  target.youtube += add.youtube;
  target.soundcloud += add.soundcloud;
  target.tidal += add.tidal;
  target.pulse += add.pulse;
  return target;
}
