import { open } from '../../core/page';
import { missingSessionMoney } from '../../music/studio/session-money';
import { PlainButton } from '../../ui/plain-button';

/** Songs are out, but nothing brings in the money for the next one. */
export function OutOfMoney() {
  const missing = missingSessionMoney();
  if (!missing?.needsJob) return null;
  return (
    <section class="card mb-2">
      <p class="mb-3 text-[13px] leading-snug text-ink-2">{missing.line}</p>
      <PlainButton icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
        Find a job
      </PlainButton>
    </section>
  );
}
