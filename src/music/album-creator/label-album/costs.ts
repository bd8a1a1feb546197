import type { Price } from '../../../common/price';
import { formatBeside } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { ProjectDraft } from '../draft';
import { laLabel } from './choices';
import { laNpcTrackCount, laTotalTracks } from './tracklist';

const TRACK = 5_200;
/** Extra cost for each track by somebody else. */
const ROSTER_TRACK = 3_400;

type Album = Pick<ProjectDraft, 'songs'>;

/** What the player pays for the album, by purpose. Another label pays for its own albums. */
export function costLines(album: Album): [name: string, dollars: number][] {
  if (laLabel()?.id !== 'own') return [];
  return [
    ['Recording the tracks', laTotalTracks(album) * TRACK],
    ['Studio time for the roster', laNpcTrackCount() * ROSTER_TRACK],
  ];
}

export function labelAlbumPrice(album: Album): Price & { cash: number } {
  const cash = costLines(album).reduce((sum, [, dollars]) => sum + dollars, 0);
  return {
    cash,
    tooPoor: ['Insufficient funds', sentence`Need ${formatBeside(cash, state.cash)} to fund it.`],
    bookedAs: 'Label Album',
  };
}
