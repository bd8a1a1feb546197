/*
 * Turns a price into a small label whose word and style both follow from the tier that `tierOf`
 * finds for that price.
 */
import { inSense } from '../../i18n/in-language';
import { type Tier, tierOf } from './luxury';
import css from './luxury.module.css';

export const LOOKS: Record<Tier, string | undefined> = {
  ICON: css.icon,
  ULTRA: css.ultra,
  ELITE: css.elite,
  SIGNATURE: css.signature,
  ENTRY: css.entry,
};

export function TierBadge({ price }: { price: number }) {
  const tier = tierOf(price);
  return <span class={`${css.tier} ${LOOKS[tier]}`}>{inSense(tier, 'luxury')}</span>;
}
