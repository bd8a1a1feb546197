import { untilWeek } from '../../../common/distance';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { isPending } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { whyNoTour } from '../planning/begin';
import { tourConfirmLaunch } from '../planning/begin-road';
import { sumOf } from '../tickets/cents';

/** The next show, or the next thing to do for the tour. */
export function Banner() {
  const { tour } = state;
  if (tour.active) return <Running tour={tour} />;
  return (
    <section>
      <p class="label pt-2">Your next chapter</p>
      <h2 class="figure py-2 text-[34px]">
        Take your music
        <br />
        on the road.
      </h2>
      <p class="pb-3 text-ink-2">Build a route. Share the stage. Make every night yours.</p>
      <MainButton icon="arrow-right" obstacle={whyNoTour()} onClick={() => open('initiateTourPlanning')}>
        Create a tour
      </MainButton>
    </section>
  );
}

function Running({ tour }: { tour: Tour }) {
  const { name, phase, schedule } = tour;
  const isSelling = phase === 'selling';
  const toCome = schedule.filter(isPending);
  const next = toCome.toSorted((one, other) => one.scheduledWeek - other.scheduledWeek)[0];
  const tickets = sumOf(toCome, ({ inventory }) => sumOf(inventory?.lines ?? [], ({ sold }) => sold));
  return (
    <section class="flex flex-col gap-3">
      <div>
        <p class="label pt-2">{isSelling ? 'Tickets on sale' : 'On the road'}</p>
        <h2 dir="auto" class="figure break-words py-2 text-[30px]">
          {name}
        </h2>
        <p class="small">
          {counted(toCome.length, 'date')} to come · {formatCompact(tickets)} tickets sold
        </p>
        {next && (
          <p class="small">
            {sentence`Next: ${<b class="text-ink">{next.city}</b>}, ${untilWeek(next.scheduledWeek)}`}
          </p>
        )}
      </div>
      <MainButton icon="arrow-right" onClick={() => open('renderActiveTour')}>
        Manage current tour
      </MainButton>
      {isSelling && <PlainButton onClick={tourConfirmLaunch}>Begin performances</PlainButton>}
    </section>
  );
}
