import type { ComponentChildren } from 'preact';
import { unrecoupedAdvance } from '../../business/labels/advance';
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';
import { ScreenHeader } from '../../ui/screen-header';
import { mogulApproveReleases, mogulExitContract, mogulImproveContract, TENTH, unapproved } from './contract';

/** Each tool shows the deal as it is and as it would be. */
export function ContractView() {
  const { signed, name } = state.label;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Contract tools" line={signed ? <bdi>{name}</bdi> : undefined} />
      <div class="flex min-h-0 flex-1 flex-col gap-3 overflow-y-auto px-edge pt-2 pb-8">
        {signed ? (
          <Tools />
        ) : (
          <EmptyState icon="file-signature" title="You're already independent">
            <p>You keep all your royalties, and no one has to approve your music.</p>
          </EmptyState>
        )}
      </div>
    </div>
  );
}

function Tools() {
  const { name, royaltyRate, albumsLeft, dealType } = state.label;
  const waiting = unapproved();
  const advance = unrecoupedAdvance();
  const leave = () =>
    confirmSheet(
      sentence`You lose the budget and the label mates that ${name} gives you.`,
      mogulExitContract,
      {
        title: sentence`Leave ${name}?`,
        yesLabel: 'Leave',
        noLabel: 'Stay',
      },
    );
  return (
    <>
      <Tool
        title="Approve my music"
        before={waiting === 1 ? '1 release to approve' : sentence`${waiting} releases to approve`}
        after="All approved"
        action={waiting > 0 ? 'Approve everything' : 'All approved'}
        isDone={waiting === 0}
        run={mogulApproveReleases}
      >
        Other artists on your songs still have to agree.
      </Tool>
      <Tool
        title="Rewrite the deal"
        before={sentence`You keep ${royaltyRate}%`}
        after="You keep 100%"
        action={royaltyRate < 100 ? 'Take 100%' : 'You keep it all'}
        isDone={royaltyRate >= 100}
        run={mogulImproveContract}
      >
        {advance > 0 && sentence`Your royalties pay back your advance first: ${formatMoney(advance)} to go. `}
        {dealType === '360 Deal' && TENTH}
      </Tool>
      <Tool
        title="Leave the label"
        before={albumsLeft === 1 ? '1 album owed' : sentence`${albumsLeft} albums owed`}
        after="Independent"
        action="Leave without a penalty"
        run={leave}
      >
        {advance > 0 && sentence`Other labels will know that ${formatMoney(advance)} was never paid back.`}
      </Tool>
    </>
  );
}

interface ToolProps {
  title: string;
  before: string;
  after: string;
  action: string;
  isDone?: boolean;
  run: () => void;
  children: ComponentChildren;
}

const Tool = ({ title, before, after, action, isDone, run, children }: ToolProps) => (
  <section class="card">
    <h2 class="title">{title}</h2>
    <p class="mt-2.5 flex flex-wrap items-center gap-x-2.5 gap-y-1 text-[14px]">
      <span class="text-ink-2">{before}</span>
      <Icon name="arrow-right" class="text-ink-3 text-small" />
      <b class="text-violet-light">{after}</b>
    </p>
    <p class="small mt-2 mb-4 empty:hidden">{children}</p>
    <PlainButton disabled={isDone} onClick={run}>
      {action}
    </PlainButton>
  </section>
);
