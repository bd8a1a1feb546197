import { useLayoutEffect, useRef } from 'preact/hooks';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { CrewFace } from '../crew-face';
import { creditEffect } from '../effect';
import { EffectLine } from '../effect-line';
import { creditOf } from '../new-session';
import { receiptOf, totalOf } from '../receipt';
import type { RosterRow } from '../rosters.data';
import { type CreditKind, session } from '../session';
import { addCredit, CREDIT_SORTS, creditSort, sortedRoster } from './choices';

export const CREDIT_KINDS: Record<CreditKind, { icon: string; name: string; title: string }> = {
  writers: { icon: 'pen-nib', name: 'Songwriter(s)', title: 'Add Songwriter' },
  beats: { icon: 'drum', name: 'Producer(s) / Beat(s)', title: 'Add Producer / Beat' },
  composers: { icon: 'music', name: 'Composer(s) / Instruments', title: 'Add Composer' },
  mixers: { icon: 'sliders', name: 'Mix Engineer(s)', title: 'Add Mix Engineer' },
};

const SORTS = Object.entries(CREDIT_SORTS).map(
  ([id, { name }]) => [id as keyof typeof CREDIT_SORTS, name] as const,
);

export const openCreditPicker = (kind: CreditKind): void =>
  openSheet(CREDIT_KINDS[kind].title, CreditPicker, { kind });

/** Lets the player choose people for one part of the song. */
function CreditPicker({ kind }: { kind: CreditKind }) {
  const made = useLive(session);
  const sort = useLive(creditSort);
  // The best people come first, and beginners can't pay any of them. So the list opens where their money begins to do.
  const inReach = useRef<HTMLLIElement>(null);
  useLayoutEffect(() => inReach.current?.scrollIntoView({ block: 'center' }), []);
  if (!made) return null;
  const left = state.cash - totalOf(receiptOf(made)).cash;
  const chosen = made.credits[kind].map(({ id }) => id);
  const isInReach = ({ id, cost }: RosterRow) => cost <= left || chosen.includes(id);
  const roster = sortedRoster(kind, sort);
  const first = roster.find(isInReach);
  return (
    <>
      <div class="sticky top-0 z-10 bg-stage pb-2 outline-[7px] outline-stage">
        <SegmentedTabs label="Order" tabs={SORTS} current={sort} onChange={creditSort.set} />
      </div>
      <ul>
        {roster.map((row) => {
          const isChosen = chosen.includes(row.id);
          const line = [row.known, kind === 'beats' && row.tier && inSense(row.tier, 'of artists')].filter(
            Boolean,
          );
          return (
            <li
              key={row.id}
              ref={row === first ? inReach : undefined}
              class={`sheet-row ${isInReach(row) ? '' : 'opacity-70'}`}
            >
              <CrewFace of={row} size={44} />
              <button
                type="button"
                class="row-button min-w-0 flex-1"
                onClick={() => {
                  closeBottomSheet();
                  addCredit(kind, row);
                }}
              >
                <span class={`block leading-[1.25] font-[620] ${isChosen ? 'text-violet-light' : ''}`}>
                  {row.name}
                </span>
                <span class="small block">{line.join(' · ')}</span>
              </button>
              <span class="small text-right">
                <EffectLine of={creditEffect(made, kind, creditOf(row))} isStacked />
              </span>
              {isChosen && <Icon name="check" class="text-violet-light" />}
            </li>
          );
        })}
      </ul>
    </>
  );
}
