/*
 * Shows one entry of the rich list in a sheet: portrait, facts, biography and a line of past
 * wealth. The entry and its place come from the row that was tapped and are not looked up again.
 * The past is made up here from today's net worth with some chance in it, then drawn by
 * WealthLine.
 */
import { useMemo } from 'preact/hooks';
import { uniform } from '../../core/chance';
import { inSense } from '../../i18n/in-language';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { CloseButton } from '../../ui/close-button';
import { FactList } from '../../ui/fact-list';
import { listed, streamed } from './amounts';
import css from './forbs.module.css';
import type { RichListEntry } from './rich-list';
import { Trend } from './trend';
import { WealthLine } from './wealth-line';

interface PersonSheetProps {
  entry: RichListEntry;
  place: number;
}

/** What the magazine knows about somebody on the list. */
export function PersonSheet({ entry, place }: PersonSheetProps) {
  const { name, pic, netWorth, change, age, country, source, streams, bio } = entry;
  // The estimate draws random numbers, so without the memo each render of the open sheet would
  // bend the line anew.
  const line = useMemo(() => estimatedLine(netWorth), [netWorth]);
  const worth = (
    <>
      {listed(netWorth)} <Trend change={change < 0 ? -1 : 1} />
    </>
  );
  return (
    <div class={`px-edge pb-[max(env(safe-area-inset-bottom),24px)] ${css.sheet}`}>
      <header class="sticky top-0 z-1 flex items-start gap-3 border-black border-b-2 bg-white pb-3">
        <b class={`${css.serif} text-[30px] text-ink-3`}>{place}</b>
        <h2 dir="auto" class={`${css.serif} min-w-0 flex-1 text-[30px]`}>
          {name}
        </h2>
        <CloseButton label="Close" onClick={closeBottomSheet} />
      </header>
      <Avatar name={name} picture={pic} size={160} square class="mx-auto mt-4 block" />
      <FactList
        class="mt-4"
        facts={[
          ['Net Worth', worth],
          ['Age', age],
          [inSense('Country', 'nation'), country],
          [inSense('Source', 'of wealth'), source],
          ['Total Streams', streamed(streams)],
        ]}
      />
      <p class="mt-4 text-[15px] leading-relaxed">{bio}</p>
      <h3 class={`${css.serif} mt-6 text-[20px]`}>Corvanta Wealth History</h3>
      <WealthLine
        values={line}
        point={(index, left, top) => (
          <span key={index} class={css.dot} style={{ left: `${left}%`, top: `${top}%` }} />
        )}
      />
    </div>
  );
}

/**
 * Each point back in time takes off 12% of today's fortune, so seven points start at 1 - 6 × 0.12
 * = 0.28 of it. The noise moves a point by at most 0.025 either way, less than a step, so a
 * positive fortune keeps climbing. With ten points the first would be 1 - 9 × 0.12 = -0.08, which
 * is cut to zero.
 */
const POINTS = 7;

/** It climbs to about today's fortune. */
const estimatedLine = (netWorth: number): number[] =>
  Array.from({ length: POINTS }, (_, place) =>
    Math.max(0, netWorth * (1 - (POINTS - 1 - place) * 0.12 + uniform(-0.025, 0.025))),
  );
