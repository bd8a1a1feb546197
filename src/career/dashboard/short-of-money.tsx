import { open } from '../../core/page';
import { missingSessionMoney } from '../../music/studio/session-money';
import { SheetRow } from '../../ui/sheet-row';

/** Between songs the money may run out, and the last job with it. */
export function ShortOfMoney() {
  const missing = missingSessionMoney();
  if (!missing?.needsJob) return null;
  return (
    <section class="card mb-2 py-1">
      <SheetRow
        icon="briefcase"
        value="Find a job"
        line={missing.line}
        tone="action"
        chevron
        onClick={() => open('renderJobCenter', { tab: 'avail' })}
      />
    </section>
  );
}
