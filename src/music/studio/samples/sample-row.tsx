/*
 * Draws one song on offer as a row with its streams and fee, and chooses it on tap. The row reads
 * the player's cash to mark fees that are out of reach, but such songs can still be chosen,
 * because the fee is paid later.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { SongRow } from '../../../ui/song-row';
import { chooseSample, feeOf, type SampleSource } from './samples';

/**
 * Both lists that show these rows pass this as their row height, so it has to follow any change to
 * the row's layout.
 */
export const SAMPLE_ROW_HEIGHT = 60;

const OWN = { sign: 'user', ground: 'bg-violet-light' };
const OTHERS = { sign: 'compact-disc', ground: 'bg-ink-2' };

interface SampleRowProps {
  song: SampleSource;
  /** The catalogue of an artist shows covers and how big each song is. */
  inCatalogue?: boolean;
}

/** A song that can be sampled, with the price of its rights. Choosing it is free. */
export function SampleRow({ song, inCatalogue }: SampleRowProps) {
  const { title, artist, streams, isOwn, cover } = song;
  const fee = feeOf(song);
  // The test for a fee above 0 matters when the player is in debt: with cash at -500, a free song
  // would otherwise count as too dear.
  const isTooMuch = fee > 0 && state.cash < fee;
  return (
    <SongRow
      title={title}
      cover={cover}
      mark={inCatalogue ? undefined : isOwn ? OWN : OTHERS}
      tag={inCatalogue && fameOf(song)}
      line={`${artist} · ${formatCompact(streams)} streams`}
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

/**
 * 4,999,999 streams earn no badge, 5,000,000 make a "BIG HIT" and 50,000,000 are "ICONIC".
 */
function fameOf({ streams }: SampleSource): ComponentChildren {
  if (streams < 5_000_000) return null;
  const badge = streams < 50_000_000 ? 'BIG HIT' : 'ICONIC';
  return <b class="shrink-0 text-[10px] tracking-wider text-violet-light">{badge}</b>;
}
