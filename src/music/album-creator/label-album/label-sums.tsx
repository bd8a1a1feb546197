/*
 * Sums up a label album twice: briefly as track count and price, and in full as a list of costs.
 * Both take the price from labelAlbumPrice and ask laLabel who pays. The track count adds the
 * player's songs in the draft to the roster's tracks in choices.
 */
import { canPay } from '../../../common/price';
import { formatBeside, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { drawn, sentence } from '../../../i18n/sentence';
import { useLive } from '../../../ui/use-live';
import { getProjectConstraints } from '../../catalog/track-range';
import { Account, Line } from '../cost-lines';
import type { ProjectDraft } from '../draft';
import { choices, laLabel } from './choices';
import { costLines, labelAlbumPrice } from './costs';
import { laTotalTracks } from './tracklist';

interface OfAlbum {
  album: ProjectDraft;
}

/** The number of tracks, and the cost for the player. */
export function LabelSums({ album }: OfAlbum) {
  // The result isn't needed. The call ties this component to choices, because the roster's part of
  // the total comes from there and not from the album prop.
  useLive(choices);
  // The total changes colour from min upwards; max is only displayed. With a min of 7, a total of
  // 6 stays plain and 7 turns.
  const { min, max } = getProjectConstraints(album.albumType);
  const total = laTotalTracks(album);
  const price = labelAlbumPrice(album);
  const label = laLabel();
  return (
    <>
      <span class="min-w-0 flex-1">
        <span class="small block">Tracks</span>
        <span class={`figure mt-1.5 block text-[24px] whitespace-nowrap ${total >= min ? 'text-up' : ''}`}>
          {total}
          <span class="text-[13px] text-ink-3">
            {' '}
            of {min}–{max}
          </span>
        </span>
      </span>
      <span class="min-w-0 text-right">
        <span class={`figure block text-[19px] ${canPay(price) ? '' : 'text-down'}`}>
          {formatBeside(price.cash, state.cash)}
        </span>
        <span class="small mt-1.5 block truncate">
          {label?.id === 'signed'
            ? drawn`${label.name} pays`
            : sentence`You have ${formatBeside(state.cash, price.cash)}`}
        </span>
      </span>
    </>
  );
}

/** The same costs, one line each. */
export function LabelAccount({ album }: OfAlbum) {
  const label = laLabel();
  // This also catches a missing label, so the cost lines below are for the player's own imprint
  // only.
  if (label?.id !== 'own') {
    return (
      <p class="pb-2">
        {label ? sentence`${label.name} pays for its albums. You pay nothing.` : 'No label yet.'}
      </p>
    );
  }
  return (
    <Account price={labelAlbumPrice(album)}>
      {costLines(album).map(([name, dollars]) => (
        <Line key={name} name={name} amount={formatMoney(dollars)} />
      ))}
    </Account>
  );
}
