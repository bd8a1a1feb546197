import { canPay } from '../../common/price';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { missingSessionMoney } from '../../music/studio/session-money';
import type { Invitation } from '../../shell/features';
import { hasPlayedGig, LOCAL_GIGS } from './gigs';

/** With more fans than this, an open mic isn't worth suggesting. */
const FEW_FANS = 1_000;

/** Suggests an open mic to unknown artists, once a week, also while they save for their first song. */
export function openMic(): Invitation | undefined {
  const { fans, buzz, price } = LOCAL_GIGS.find(({ id }) => id === 'openmic')!;
  const isKnown = state.fans >= FEW_FANS;
  // Whoever can pay for their first song should record it.
  const canRecord = !state.songs.some(isReleased) && !missingSessionMoney();
  if (isKnown || hasPlayedGig() || canRecord || !canPay(price)) return undefined;
  return {
    call: 'Open mic tonight',
    advice: {
      name: 'Play an open mic',
      why: sentence`An evening on stage brings you ${fans ?? 0} new fans and ${buzz ?? 0} buzz, and costs no money.`,
      energy: price.energy,
      go: () => open('showLocalGigs'),
    },
  };
}
