import { formatNumber, withSign } from '../../../core/format';
import type { TrackerCard } from '../../../imaging/cards/album-tracker';
import { Growing } from '../../../ui/growing';
import { WholeWords } from '../../../ui/whole-words';

/** The tracks once more, because the picture has small print on a phone. */
export const TrackList = ({ tracks }: Pick<TrackerCard, 'tracks'>) => (
  <ol class="mt-4">
    <Growing onePhone={7}>
      {tracks.map(({ title, line, now, change }, place) => (
        <li key={place} class="flex flex-wrap justify-between gap-x-4 border-line border-b py-3">
          <span class="min-w-0 flex-[1_1_6em]">
            <b>
              <WholeWords>{title}</WholeWords>
            </b>
            {line && (
              <span dir="auto" class="small block">
                {line}
              </span>
            )}
          </span>
          <span class="text-end">
            <b class="block">{formatNumber(now)}</b>
            <span class="small">{withSign(change, formatNumber)}</span>
          </span>
        </li>
      ))}
    </Growing>
  </ol>
);
