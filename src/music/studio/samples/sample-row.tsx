import type { ComponentChildren } from 'preact';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { SongRow } from '../../../ui/song-row';
import { chooseSample, feeOf, type SampleSource } from './samples';

export const SAMPLE_ROW_HEIGHT = 60;

/** A song that can be sampled, with the price of its rights. Choosing it is free. */
export function SampleRow({ song, about }: { song: SampleSource; about?: ComponentChildren }) {
  const { title, streams, isOwn, cover } = song;
  const fee = feeOf(song);
  const isTooMuch = fee > 0 && state.cash < fee;
  return (
    <SongRow
      title={title}
      cover={cover}
      line={
        <>
          {about && <>{about} · </>}
          {formatCompact(streams)} streams
        </>
      }
      trailing={
        <>
          <span class={`block ${isOwn ? 'text-up' : isTooMuch ? 'text-ink-3' : ''}`}>
            {isOwn ? 'FREE' : formatMoney(fee)}
          </span>
          {isTooMuch && <span class="small block font-normal">Cannot afford</span>}
        </>
      }
      onClick={() => chooseSample(song)}
    />
  );
}
