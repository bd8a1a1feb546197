import type { ManagerRecord } from '../../../core/record/manager';
import { state } from '../../../core/state';
import { drawn } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { SectionTitle } from '../../../ui/section-title';
import { NothingFound } from './pieces';
import { isFound } from './shown';

type Entry = ManagerRecord['activity'][number];

/** The manager's work and payments, by week. */
export function ActivityTab() {
  const { activity } = state.management;
  const found = activity.filter(({ week, text }) => isFound(`${text} week ${week}`));
  const weeks = [...new Set(found.map(({ week }) => week))];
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
      {weeks.map((each) => (
        <section key={each} class="mt-5">
          <div class="label mb-2 flex justify-between">
            <h3 class="text-ink">Week {each}</h3>
            <span>RECORDED</span>
          </div>
          <ul class="card grid gap-3 rounded-tile py-3">
            {found
              .filter(({ week }) => week === each)
              .map((entry, place) => (
                <EntryRow key={place} entry={entry} />
              ))}
          </ul>
        </section>
      ))}
    </>
  );
}

/** An entry of the form "what — how it went". The first part is shown in bold. */
function EntryRow({ entry: { text } }: { entry: Entry }) {
  const parting = text.lastIndexOf(' — ');
  return (
    <li class="break-words text-[14px] leading-snug">
      {parting < 0 ? (
        text
      ) : (
        <>
          <b class="block font-[640]">{text.slice(0, parting)}</b>
          <span class="small">{text.slice(parting + 3)}</span>
        </>
      )}
    </li>
  );
}
