/*
 * Shows the inmate's health and the yard actions. A tap passes the action's name to spendWeek,
 * which shows the waiting screen before jailAction in yard.ts does the deed. The riot is offered
 * from the reputation in LEADER on; below it, a note names the goal.
 */
import { counted } from '../../common/counted';
import type { Jail } from '../../core/record/life';
import { Icon } from '../../ui/icon';
import css from './jail.module.css';
import { spendWeek } from './serving';
import { LEADER, type YardAction } from './yard';

export function YardTab({ jail }: { jail: Jail }) {
  const { health, rep, shivs } = jail;
  // Deeds can push health below zero before the death is handled: 20 less 30 for a lost fight is
  // -10, shown as 0%.
  return (
    <>
      <div class="flex items-baseline justify-between gap-3">
        <h2 class="title text-[18px]">Survive The Yard</h2>
        <b>{Math.max(0, health)}% HP</b>
      </div>
      <Action does="workout" icon="dumbbell" name="Hit the Weights" line="+15 Health" />
      <Action does="work" icon="shirt" name="Laundry Duty" line="Earn $1,500 Cash" />
      <Action
        does="fight"
        icon="hand-fist"
        name={shivs > 0 ? `Pick a Fight (${counted(shivs, 'Shiv')})` : 'Pick a Fight'}
        line="High Risk / +Reputation"
      />
      {rep >= LEADER ? (
        <Action does="riot" icon="fire" name="Start a Riot" line="Escape Chance." />
      ) : (
        <p class={css.note}>
          <Icon name="lock" /> Reach {LEADER} Rep to lead a Riot
        </p>
      )}
    </>
  );
}

interface ActionProps {
  does: YardAction;
  icon: string;
  name: string;
  line: string;
}

/**
 * Repeated taps don't add up, because showJailTransition ignores a call while another is running.
 */
const Action = ({ does, icon, name, line }: ActionProps) => (
  <button type="button" class={css.row} onClick={() => spendWeek(does)}>
    <Icon name={icon} class={css.rowIcon} />
    <span class="min-w-0 flex-1 large-text:basis-[60%]">
      <b class="block text-[16px]">{name}</b>
      <span class="small">{line}</span>
    </span>
    <span class="small ml-auto shrink-0">Takes 1 Week</span>
  </button>
);
