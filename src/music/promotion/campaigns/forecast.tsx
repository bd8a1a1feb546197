import { Icon } from '../../../ui/icon';

interface ForecastProps {
  /** An icon, what it is, how much, and whether the player has not got it. */
  rows: readonly (readonly [icon: string, name: string, value: string, isShort?: boolean])[];
}

/** What a campaign is likely to bring, and what it takes. */
export const Forecast = ({ rows }: ForecastProps) => (
  <dl class="grid gap-1.5">
    {rows.map(([icon, name, value, isShort]) => (
      <div key={name} class="flex flex-wrap items-baseline gap-x-2 text-[13px]">
        <Icon name={icon} class="w-4 shrink-0 text-center text-[11px] text-ink-3" />
        <dt class="small shrink-0">{name}</dt>
        <dd class={`ml-auto font-[680] ${isShort ? 'text-down' : ''}`}>{value}</dd>
      </div>
    ))}
  </dl>
);
