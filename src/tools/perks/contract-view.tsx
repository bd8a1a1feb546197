/*
 * Draws the page on which players change their deal with a label. It reads the deal from the
 * career at each render and passes every `Tool` the present terms, the terms after the change and
 * the function that makes it. Those functions change the career and call `updateUI`.
 */
import type { ComponentChildren } from 'preact';
import { unrecoupedAdvance } from '../../business/labels/advance';
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { HomeButton } from '../hub/home-button';
import { mogulApproveReleases, mogulExitContract, mogulImproveContract, TENTH, unapproved } from './contract';

/** Each tool shows the deal as it is and as it would be. */
export function ContractView() {
  const { signed, name, royaltyRate, albumsLeft, dealType } = state.label;
  // This counts only music that can still come out and isn't cleared. At 0 the first tool shows
  // just its result.
  const waiting = unapproved();
  const advance = unrecoupedAdvance();
  return (
    <Page title="Contract tools" line={signed ? <bdi>{name}</bdi> : 'Independent'} trailing={<HomeButton />}>
      <div class="flex flex-col gap-3">
        <Tool
          title="Approve my music"
          before={
            waiting > 0 && (waiting === 1 ? '1 release to approve' : sentence`${waiting} releases to approve`)
          }
          after="All approved"
          action="Approve everything"
          run={mogulApproveReleases}
        >
          Other artists on your songs still have to agree.
        </Tool>
        <Tool
          title="Rewrite the deal"
          before={royaltyRate !== 100 && sentence`You keep ${royaltyRate}%`}
          after="You keep 100%"
          action="Take 100%"
          run={mogulImproveContract}
        >
          {advance > 0 &&
            sentence`Your royalties pay back your advance first: ${formatMoney(advance)} to go. `}
          {dealType === '360 Deal' && TENTH}
        </Tool>
        <Tool
          title="Leave the label"
          before={signed && (albumsLeft === 1 ? '1 album owed' : sentence`${albumsLeft} albums owed`)}
          after="Independent"
          action="Leave without a penalty"
          run={mogulExitContract}
        />
      </div>
    </Page>
  );
}

interface ToolProps {
  title: string;
  /** False if the deal is like this already. */
  before: string | false;
  /**
   * It is shown in either case, so the words must also fit a deal that is like this already.
   */
  after: string;
  action: string;
  /**
   * The button stays active even if `before` is false, so the function must bear being run when
   * there is nothing left to change.
   */
  run: () => void;
  /**
   * Parts that are false render nothing. If no text remains, `empty:hidden` removes the paragraph
   * together with its margins.
   */
  children?: ComponentChildren;
}

/**
 * The arrow belongs to `before` and goes away with it. At a rate of 18 the line reads "You keep
 * 18%", arrow, "You keep 100%"; at 100 it is only "You keep 100%".
 */
const Tool = ({ title, before, after, action, run, children }: ToolProps) => (
  <section class="card">
    <h2 class="title">{title}</h2>
    <p class="mt-2.5 flex flex-wrap items-center gap-x-2.5 gap-y-1 text-[14px]">
      {before && (
        <>
          <span class="text-ink-2">{before}</span>
          <Icon name="arrow-right" class="text-ink-3 text-small" />
        </>
      )}
      <b class="text-violet-light">{after}</b>
    </p>
    <p class="small mt-2 empty:hidden">{children}</p>
    <div class="mt-4">
      <PlainButton onClick={run}>{action}</PlainButton>
    </div>
  </section>
);
