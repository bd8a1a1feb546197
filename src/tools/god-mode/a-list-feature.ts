import { notBuilt } from '../../core/not-built';

/** `(name)`: a star sings on the song that is being recorded. */
export const forceAListFeature = notBuilt('forceAListFeature');
