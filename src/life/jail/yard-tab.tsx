import { inOneLine } from '../../common/price';
import type { Jail } from '../../core/record/life';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { Icon } from '../../ui/icon';
import css from './jail.module.css';
import { WEARS_OUT } from './sentence';
import { spendWeek } from './serving';
import { chanceInFight, whyNoRiot, worstCase, type YardAction } from './yard';

/** Warns of a week that the artist may not survive. */
export const DeathRisk = ({ jail, action }: { jail: Jail; action: YardAction | 'quiet' }) =>
  worstCase(action, jail) > 0 ? null : (
    <span class="mt-1 block text-[12px] text-down">
      <Icon name="skull" /> This can kill you
    </span>
  );

export function YardTab({ jail }: { jail: Jail }) {
  const obstacle = whyNoRiot(jail);
  return (
    <>
      <div>
        <h2 class="title text-[18px]">Survive The Yard</h2>
        <p class="small">{sentence`Every week inside costs you ${WEARS_OUT} health.`}</p>
      </div>
      <Action jail={jail} does="workout" icon="dumbbell" name="Hit the Weights" line="+15 Health" />
      <Action jail={jail} does="work" icon="shirt" name="Laundry Duty" line="Earn $1,500 Cash" />
      <Action
        jail={jail}
        does="fight"
        icon="hand-fist"
        name={jail.shivs > 0 ? `Pick a Fight (${counted(jail.shivs, 'Shiv')})` : 'Pick a Fight'}
        line={inOneLine('High Risk / +Reputation', sentence`${Math.round(chanceInFight(jail))}% to win`)}
      />
      {obstacle ? (
        <p class={css.note}>
          <Icon name="lock" /> {obstacle}
        </p>
      ) : (
        <Action
          jail={jail}
          does="riot"
          icon="fire"
          name="Start a Riot"
          line="40% Escape Chance, or +20 weeks and -40 health"
        />
      )}
      <h2 class="title mt-4 text-[18px]">{inSense('Record', 'of crimes')}</h2>
      <ul class="small">
        {jail.history.map((line) => (
          <li key={line}>{line}</li>
        ))}
      </ul>
    </>
  );
}

interface ActionProps {
  jail: Jail;
  does: YardAction;
  icon: string;
  name: string;
  line: string;
}

const Action = ({ jail, does, icon, name, line }: ActionProps) => (
  <button type="button" class={css.row} onClick={() => spendWeek(does)}>
    <Icon name={icon} class={css.rowIcon} />
    <span class="min-w-0 flex-1 large-text:basis-[60%]">
      <b class="block text-[16px]">{name}</b>
      <span class="small">{line}</span>
      <DeathRisk jail={jail} action={does} />
    </span>
    <span class="small ml-auto shrink-0">Takes 1 Week</span>
  </button>
);
