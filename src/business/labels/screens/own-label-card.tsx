/*
 * Gives the player one card about a record label of their own. OwnLabelCard looks at
 * state.ownedLabel: if there is one, Own shows its logo, name, roster size and listeners in its
 * colours; otherwise FoundYourOwn shows what founding one takes. Both cards are a single large
 * button that goes through openLabel to the same page.
 */
import { counted } from '../../../common/counted';
import { open } from '../../../core/page';
import type { OwnedLabel } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { lblMoney, lblNum } from '../../own-label/money-text';
import { lblUniqueMonthlyListeners } from '../../own-label/pages';
import { InLabelColours, Logo, Panel } from '../../own-label/screens/room';
import { LBL_FOUND_COST, LBL_MIN_LEVEL } from '../../own-label/tables.data';

/** A button that opens the player's own label or, without one, the place to found it. */
export const OwnLabelCard = () => (state.ownedLabel ? <Own label={state.ownedLabel} /> : <FoundYourOwn />);

const openLabel = () => open('openMyLabel', {});

/**
 * The whole panel is one button, and HTML allows no paragraphs or blocks inside a button, so the
 * lines are spans displayed as blocks. The name sets its own text direction, because it may be in
 * another script than the interface.
 */
const Own = ({ label }: { label: OwnedLabel }) => (
  <InLabelColours label={label}>
    <Panel class="py-3!">
      <button type="button" class="flex w-full items-center gap-3.5 text-start" onClick={openLabel}>
        <Logo label={label} size={48} />
        <span class="min-w-0 flex-1">
          <span class="label block text-violet-light">Player-Owned Label</span>
          <b dir="auto" class="block truncate text-[17px]">
            {label.name}
          </b>
          <span class="small block">
            {sentence`${counted(label.roster.length, 'artist')} · ${lblNum(lblUniqueMonthlyListeners(label))} listeners`}
          </span>
        </span>
        <Icon name="chevron-right" class="text-ink-3" />
      </button>
    </Panel>
  </InLabelColours>
);

/**
 * Unmet requirements don't block the click. They only decide the icons and colours, and the
 * highlighted border appears when both are met.
 */
function FoundYourOwn() {
  // Having exactly the founding cost is enough.
  const hasMoney = state.cash >= LBL_FOUND_COST;
  // Levels are stored one lower than they are displayed, hence the + 1 in the text below: a stored
  // minimum of 4 would read "Career Level 5". The comparison itself uses the stored numbers.
  const hasLevel = state.careerLevel >= LBL_MIN_LEVEL;
  return (
    <button
      type="button"
      class={`card block w-full text-start ${hasMoney && hasLevel ? 'border-violet!' : ''}`}
      onClick={openLabel}
    >
      <span class="label block">Found Your Own</span>
      <b class="title mt-1 block">Start a Record Label</b>
      <span class="mt-3 flex flex-wrap gap-2">
        <Requirement isMet={hasMoney}>{sentence`${lblMoney(LBL_FOUND_COST)} capital`}</Requirement>
        <Requirement isMet={hasLevel}>{sentence`Career Level ${LBL_MIN_LEVEL + 1}`}</Requirement>
      </span>
    </button>
  );
}

/**
 * Shows a tick when the condition is met and a lock when it isn't, so the difference doesn't rest
 * on colour alone.
 */
const Requirement = ({ isMet, children }: { isMet: boolean; children: string }) => (
  <span
    class={`flex items-center gap-1.5 rounded-full bg-riser px-3 py-1.5 font-[640] text-small ${isMet ? 'text-up' : 'text-ink-3'}`}
  >
    <Icon name={isMet ? 'check' : 'lock'} />
    <span>{children}</span>
  </span>
);
