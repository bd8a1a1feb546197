/*
 * Shows the gift for a new career with its amounts taken from TRIBUTE, the same values
 * claimDailyReward pays, so text and payment can't differ. Collecting also closes the modal.
 */
import { formatNumber } from '../../../core/format';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { claimDailyReward, TRIBUTE } from './grants';

/** The gift for a new career. */
export const TributeCard = () => (
  <div class="text-center">
    <Icon name="sun" class="text-[52px] text-gold" />
    <h3 class="title mt-3 text-ink">Daily Tribute</h3>
    <p>God Mode premium allowance.</p>
    <dl class="card my-4 text-left">
      <Row name="Cash Grant">+${formatNumber(TRIBUTE.cash)}</Row>
      <Row name="Energy Refill">+{TRIBUTE.energy} NRG</Row>
    </dl>
    <MainButton onClick={claimDailyReward}>COLLECT</MainButton>
  </div>
);

/**
 * Declared below its use, which works because TributeCard reads it only when it renders.
 */
const Row = ({ name, children }: { name: string; children: preact.ComponentChildren }) => (
  <div class="flex justify-between py-1">
    <dt>{name}</dt>
    <dd class="font-bold text-up">{children}</dd>
  </div>
);
