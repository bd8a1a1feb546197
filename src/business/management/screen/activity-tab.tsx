/*
 * Draws the manager's log from state.management.activity and narrows it with the search that the
 * management tabs share through isFound. ActivityTab tells an empty log from a search without
 * matches, so the two messages can't appear together. EntryText then splits the text of an entry
 * into a bold part and its outcome.
 */
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { SectionTitle } from '../../../ui/section-title';
import type { ManagerRecord } from '../record';
import { NothingFound } from './pieces';
import { isFound } from './shown';

type Entry = ManagerRecord['activity'][number];

/** The manager's work and payments, the latest first. */
export function ActivityTab() {
  const { activity } = state.management;
  // An entry matches by its stored text or by its translated parts. "Campaign — Done" in week 7
  // offers the whole line with "week 7", then "Week 7", "Campaign" and "Done", each passed through
  // inLanguage.
  const found = activity.filter(({ week, text }) =>
    isFound(`${text} week ${week}`, ...[`Week ${week}`, ...text.split(' — ')].map(inLanguage)),
  );
  return (
    <>
      <SectionTitle title="Activity" aside={drawn`${activity.length} RECORDS`} />
      <p class="small">Actual actions, salary charges, reviews and campaign results.</p>
      {activity.length === 0 && (
        <EmptyState icon="clock-rotate-left" title="No activity yet">
          Manager work and payments will appear here.
        </EmptyState>
      )}
      {activity.length > 0 && found.length === 0 && <NothingFound />}
      <ul class="mt-4 grid grid-cols-1 gap-2.5">
        {found.map((entry, place) => (
          <li key={place} class="card py-3.5">
            <div class="label mb-2 flex justify-between">
              <h3 class="text-ink">Week {entry.week}</h3>
              <span>RECORDED</span>
            </div>
            <EntryText text={entry.text} />
          </li>
        ))}
      </ul>
    </>
  );
}

/** An entry of the form "what — how it went". The first part is shown in bold. */
function EntryText({ text }: Pick<Entry, 'text'>) {
  // The last dash decides, so "A — B — C" gives a bold "A — B" and then " — C". The second slice
  // starts at the dash and keeps it. Without a dash the result is -1 and the text stays plain.
  const parting = text.lastIndexOf(' — ');
  return (
    <p class="break-words text-[14px] leading-snug">
      {parting < 0 ? (
        text
      ) : (
        <>
          <b class="font-[640]">{text.slice(0, parting)}</b>
          <span class="text-ink-2">{text.slice(parting)}</span>
        </>
      )}
    </p>
  );
}
