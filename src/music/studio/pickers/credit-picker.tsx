/*
 * Shows the modal in which the player adds a person to one part of the song. openCreditPicker
 * passes the kind to CreditPicker, which reads the session for the people already chosen and
 * creditSort for the order of the rows. A click goes through choose to addCredit, which stores the
 * credit or refuses it. The tabs write to creditSort, so the order carries over to the pickers of
 * the other kinds.
 */
import { formatMoney } from '../../../core/format';
import { inSense } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { CrewFace } from '../crew-face';
import type { RosterRow } from '../rosters.data';
import { type CreditKind, session } from '../session';
import { addCredit, CREDIT_SORTS, creditSort, sortedRoster } from './choices';

export const CREDIT_KINDS: Record<CreditKind, { icon: string; name: string; title: string }> = {
  writers: { icon: 'pen-nib', name: 'Songwriter(s)', title: 'Add Songwriter' },
  beats: { icon: 'drum', name: 'Producer(s) / Beat(s)', title: 'Add Producer / Beat' },
  composers: { icon: 'music', name: 'Composer(s) / Instruments', title: 'Add Composer' },
  mixers: { icon: 'sliders', name: 'Mix Engineer(s)', title: 'Add Mix Engineer' },
};

/**
 * Object.entries types its keys as plain strings, so the cast restores the sort names. The tabs
 * follow the order in CREDIT_SORTS: Best, Lowest, A–Z, Z–A.
 */
const SORTS = Object.entries(CREDIT_SORTS).map(
  ([id, { name }]) => [id as keyof typeof CREDIT_SORTS, name] as const,
);

export const openCreditPicker = (kind: CreditKind): void =>
  showModal(CREDIT_KINDS[kind].title, CreditPicker, { kind });

/** Lets the player choose people for one part of the song. */
function CreditPicker({ kind }: { kind: CreditKind }) {
  const made = useLive(session);
  const sort = useLive(creditSort);
  // Stands after both hooks, since hooks must run in the same order on each render.
  if (!made) return null;
  const chosen = made.credits[kind].map(({ id }) => id);
  const choose = (row: RosterRow) => {
    // Closes first, so the modal is gone even if addCredit then throws. Clicking a person who is
    // already chosen gives the "Already Added" refusal and doesn't remove them.
    closeModal();
    addCredit(kind, row);
  };
  return (
    <div class="text-ink">
      <SegmentedTabs label="Order" tabs={SORTS} current={sort} onChange={creditSort.set} />
      <ul class="mt-1">
        {sortedRoster(kind, sort).map((row) => {
          const isChosen = chosen.includes(row.id);
          // Parts that are false, empty or undefined are filtered out before joining, so no stray
          // separator appears. The tier is for beats.
          const line = [row.known, kind === 'beats' && row.tier && inSense(row.tier, 'of artists')];
          return (
            <li key={row.id} class="sheet-row">
              <CrewFace of={row} size={38} />
              <button
                type="button"
                aria-pressed={isChosen}
                class="row-button flex min-w-0 flex-1 items-center gap-3"
                onClick={() => choose(row)}
              >
                <span class="min-w-0 flex-1">
                  <span class={`block font-[620] leading-[1.25] ${isChosen ? 'text-violet-light' : ''}`}>
                    {row.name}
                  </span>
                  <span class="small block">{line.filter(Boolean).join(' · ')}</span>
                </span>
                <span class="shrink-0 text-right">
                  <span class="block font-[640]">{row.cost > 0 ? formatMoney(row.cost) : 'Free'}</span>
                  <span class="small">{drawn`+${row.quality} Q`}</span>
                </span>
              </button>
              {isChosen && <Icon name="check" class="text-violet-light" />}
            </li>
          );
        })}
      </ul>
    </div>
  );
}
