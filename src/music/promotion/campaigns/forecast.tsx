import { canPay } from '../../../common/price';
import { energyCost } from '../../../core/energy';
import { Icon } from '../../../ui/icon';

/** An icon, a name, a value, and whether the player lacks it. */
type Row = readonly [icon: string, name: string, value: string, isShort?: boolean];

/** The energy needed. No row while energy is unlimited. */
export const energyRow = (energy: number): Row[] =>
  energyCost(energy) > 0 ? [['bolt', 'Energy', String(energy), !canPay({ energy })]] : [];

interface ForecastProps {
  rows: readonly Row[];
}

/** The likely results and the price of a campaign. */
export const Forecast = ({ rows }: ForecastProps) => (
  <dl class="grid gap-1.5">
    {rows.map(([icon, name, value, isShort]) => (
      <div key={name} class="flex flex-wrap items-baseline gap-x-2 text-[13px]">
        <Icon name={icon} class="w-4 shrink-0 text-center text-[11px] text-ink-3" />
        <dt class="small shrink-0 large-text:shrink">{name}</dt>
        <dd class={`ml-auto font-[680] ${isShort ? 'text-down' : ''}`}>{value}</dd>
      </div>
    ))}
  </dl>
);
