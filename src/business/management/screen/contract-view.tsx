/*
 * Shows what a manager costs and does, and signs the contract when the player agrees. The manager
 * is looked up by id, and the salary is set against the player's cash to word the line below the
 * price. Signing hires first, then selects the overview tab, then leaves the page. "Not now"
 * leaves without changing anything. Terms draws both lists of conditions, of which the first is
 * built from the tier's capabilities and the manager's own lift.
 */
import { toPay } from '../../../common/price';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { goBack } from '../../../shell/router/path';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { firstMonthOf, hire } from '../contract';
import { ManagerFace } from '../manager-face';
import { managerWith, TIERS } from '../roster';
import { showTab } from './shown';

/** The terms of the contract, shown before the player pays. */
export function ContractView({ id }: { id: string }) {
  const manager = managerWith(id);
  // An id without a manager draws nothing, and the code below can rely on a complete profile.
  if (!manager) return null;
  const { name, tier, salary, lift } = manager;
  const { role, capabilities } = TIERS[tier];
  // What remains after the first month. With 5,000 in cash and a salary of 8,000 it is -3,000, and
  // the text negates it to say that the player is 3,000 short. Exactly 0 counts as enough.
  const left = state.cash - salary;
  // The tab is set before going back, because ManagementView picks its body from the shared tab as
  // soon as a manager is hired. Otherwise it could open on whichever tab was selected last.
  const sign = () => {
    hire(id);
    showTab('overview');
    goBack();
  };
  return (
    <div id="mgr-contract-view" class="relative h-full">
      <Page title="Monthly contract">
        <div class="flex items-center gap-4">
          <ManagerFace of={manager} size={64} />
          <div class="min-w-0">
            <h2 class="title text-[24px]">{name}</h2>
            <p class="small mt-0.5">
              {inLanguage(role)} · {drawn`${inLanguage(TIERS[tier].name)} tier`}
            </p>
          </div>
        </div>
        <p class="label mt-7">First month, due now</p>
        <Figure size={52} class="mt-2.5">
          {formatMoney(salary)}
        </Figure>
        <p class={`small mt-2.5 ${left < 0 ? 'text-down' : ''}`}>
          {left < 0
            ? `You're ${formatMoney(-left)} short.`
            : `Leaves you ${formatMoney(left)}. You'll pay the same every four weeks.`}
        </p>
        <Terms
          title="What they do for you"
          icon="check"
          lines={[...capabilities, `+${formatCompact(lift)} hype from every weekly campaign`]}
        />
        <Terms
          title="What you agree to"
          icon="angle-right"
          lines={[
            'The salary renews automatically as long as you have the cash.',
            "If you don't pay, they stop working, and leave after four weeks.",
            'Later they may ask for a raise. You decide.',
            'Award entry fees are separate, and only paid if you allow it.',
            'You can end it any time. Paid salary is not refunded.',
          ]}
        />
        <div class="h-[166px]" />
      </Page>
      <div class="scrim h-[220px]!" />
      <div class="absolute inset-x-edge bottom-[max(env(safe-area-inset-bottom),16px)] grid gap-2">
        <MainButton price={toPay(firstMonthOf(manager))} onClick={sign}>
          Sign
        </MainButton>
        <PlainButton onClick={goBack}>Not now</PlainButton>
      </div>
    </div>
  );
}

/**
 * The text of a line is also its key, so the lines within one list must differ from each other.
 */
function Terms({ title, icon, lines }: { title: string; icon: string; lines: readonly string[] }) {
  return (
    <section class="card mt-3 first-of-type:mt-6">
      <h3 class="font-[680]">{title}</h3>
      <ul class="mt-2.5 grid gap-2 text-[14px] text-ink-2">
        {lines.map((line) => (
          <li key={line} class="flex gap-2.5">
            <Icon name={icon} class="w-4 shrink-0 text-center text-[11px] text-violet-light leading-[19px]" />
            {line}
          </li>
        ))}
      </ul>
    </section>
  );
}
