/*
 * Draws the crew screen from one tour record: three figures on top, then the auto-run, rest and
 * rehearsal rows, then the setlist, merch stand and route planner, and the lineup last. The page
 * holds no state of its own. It reads the record, and a few helpers that compute from it, on each
 * render, and passes taps on to functions of other modules. The rest row runs `checkRest` through
 * `whyNot`, so the reason it shows as an obstacle comes from the rule itself and not from a copy
 * here.
 */
import { energyText } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import type { Tour } from '../../../core/record/tour';
import { whyNot } from '../../../core/refusal';
import { textOrName } from '../../../i18n/in-language';
import { counted } from '../../../music/catalog/counted';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { cvtTourToggleAuto } from '../auto-run';
import { getTourWeeklyShowLimit } from '../equipment';
import { LineupRows } from '../lineup/lineup-rows';
import { RehearsalRow } from '../rehearsal-row';
import { openRoute } from '../route-sheet';
import { setlistOf } from '../setlist';
import { beginSet } from '../setlists/edit-set';
import { checkRest, cvtTourRest, isPlayerTired } from './rest';
import { standOf } from './stand';
import { openStand } from './stand-sheet';

/** The crew, transport, production and merch of the tour, and the crew's mood. */
export function CrewPage({ tour }: { tour: Tour }) {
  // `morale` is rounded only for display, while the warning compares the raw number: 29.6 reads as
  // 30% and still gets the warning colour and note. A tour without `lineup` passes an empty list
  // to the rows.
  const { morale, showsThisWeek, autoRun, lineup = [], setlistName } = tour;
  // The closing song is read with `at(-1)!`, which holds only because the text first checks that
  // the list isn't empty. With no songs the row says so instead. An empty `setlistName` falls back
  // to 'Main Set'.
  const songs = setlistOf(tour);
  // Wrapped in a function so that the click event isn't handed to `beginSet` as its target.
  const editSet = () => beginSet({ for: 'active' });
  return (
    <>
      <div class="grid grid-cols-3 gap-2 pt-4">
        <FigureTile label="Energy" figure={energyText()} />
        <FigureTile
          label="Crew morale"
          figure={`${Math.round(morale)}%`}
          tone={morale < 30 ? 'text-down' : ''}
          note={morale < 30 ? 'fewer people come' : undefined}
        />
        <FigureTile
          label="This week"
          figure={`${showsThisWeek} / ${getTourWeeklyShowLimit(tour)}`}
          note="shows"
        />
      </div>
      <div class="card mt-2 py-1">
        <SheetRow
          icon="repeat"
          value={`Auto-run: ${autoRun ? 'ON' : 'OFF'}`}
          line="Plays due shows at the end of the week, as long as you have the energy."
          trailing={<Switch label="Auto-run" isOn={autoRun} onChange={cvtTourToggleAuto} />}
        />
        <SheetRow
          icon="moon"
          value="Crew recovery"
          line={
            isPlayerTired()
              ? '+15 morale and energy. Auto-run pauses for this week.'
              : '+15 morale. Auto-run pauses for this week.'
          }
          obstacle={whyNot(() => checkRest(tour))}
          onClick={cvtTourRest}
        />
        <RehearsalRow show={tour} />
      </div>
      <SectionTitle title="The show" />
      <div class="card py-1">
        <SheetRow
          icon="list-ol"
          value={
            <>
              Setlist: <bdi>{textOrName(setlistName || 'Main Set')}</bdi>
            </>
          }
          line={
            songs.length > 0
              ? `${counted(songs.length, 'song')}, ends with ${songs.at(-1)!.title}`
              : "It's empty"
          }
          chevron
          onClick={editSet}
        />
        <StandRow tour={tour} />
        <SheetRow
          icon="route"
          value="Route planner"
          line="What it costs to get from night to night"
          chevron
          onClick={openRoute}
        />
      </div>
      <SectionTitle title="On the bill" />
      <div class="card py-1">
        <LineupRows
          lineup={lineup}
          dates={tour.schedule}
          part={tour.partOfGate ?? tour.playerGateShare ?? 1}
        />
      </div>
    </>
  );
}

/**
 * The merch stand. Warns if its products are sold out, which can happen because the online store uses the same stock.
 */
function StandRow({ tour }: { tour: Tour }) {
  // One call gives both figures, so the row's text and its warning describe the same stock.
  const { products, units } = standOf(tour);
  // Both conditions are needed. Two products with 0 units are sold out and get the warning. No
  // products also means 0 units, but there the row says that nothing is being sold, and a call to
  // restock would be misleading.
  const isEmpty = products.length > 0 && units === 0;
  return (
    <SheetRow
      icon="shirt"
      value="Merch Stand"
      line={
        products.length > 0
          ? `${formatNumber(units)} units of ${counted(products.length, 'product')}`
          : "You're not selling anything at your shows"
      }
      obstacle={
        isEmpty ? 'Sold out: your online store took the last units. Restock before the next show' : null
      }
      chevron
      onClick={openStand}
    />
  );
}
