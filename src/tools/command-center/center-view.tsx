/*
 * Draws the form for making songs or albums in bulk. Its parts read the shared `form` and write
 * single changes back to it, and `useLive` brings the new values to the page. At each draw the
 * plan is worked out from the form and compared with the room that is left, which decides whether
 * the button works. The tap hands over the same form that the summary was made from.
 */
import { MASTER_GENRES, usualGenre } from '../../data/genres';
import { Below } from '../../ui/growing';
import { MainButton } from '../../ui/main-button';
import { NumberField } from '../../ui/number-field';
import { Page } from '../../ui/page';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { ChoiceField } from '../choice/choice-field';
import { optionsOf } from '../choice/choice-sheet';
import { HomeButton } from '../hub/home-button';
import { CommandField } from './command-field';
import { mogulCreateControlledBatch } from './create-batch';
import { CreditFields } from './credit-fields';
import { BATCH_FORMATS, type BatchFormat } from './formats.data';
import { fits, LEAST_QUALITY, mogulFormatChanged, planOf, tracksOf } from './plan';
import { PlanSummary } from './plan-summary';
import { PACKAGES, type Promo } from './promotion';
import { MOST_ALBUMS, MOST_TRACKS, roomLeft } from './quota';
import { type BatchForm, form } from './record';

/**
 * The first of each pair is the mode that the form stores, the second its label. `as const` keeps
 * the modes as exact types instead of plain strings.
 */
const MODES = [
  ['songs', 'Songs'],
  ['albums', 'Albums'],
] as const;

/** Plans whole albums, or many songs at once, and records everything with one tap. */
export function CommandCenter() {
  const shown = useLive(form);
  // The form can be empty, and then there is nothing to plan.
  if (!shown) return null;
  // The plan holds the figures to their limits, so it can differ from what the fields say: 40
  // songs in the form are planned as 20.
  const plan = planOf(shown);
  const room = roomLeft();
  const isTooMuch = !fits(plan, room);
  return (
    <Page title="Command Center" line="Plan it, then record it at once" trailing={<HomeButton />}>
      <SegmentedTabs
        label="What to make"
        tabs={MODES}
        current={shown.mode}
        onChange={(mode) => form.change({ mode })}
      />
      {shown.mode === 'albums' ? <AlbumFields {...shown} /> : <SongFields {...shown} />}
      <SoundFields {...shown} />
      <CreditFields choices={shown.credits} />
      <PlanSummary of={plan} room={room} isTooMuch={isTooMuch} />
      <div class="mt-3">
        <MainButton disabled={isTooMuch} onClick={() => mogulCreateControlledBatch(shown)}>
          Create it all
        </MainButton>
      </div>
      <Below>
        <CommandField />
      </Below>
    </Page>
  );
}

/**
 * Only `songs` is changed, so the entries for albums are still there when the player switches
 * tabs.
 */
const SongFields = ({ songs }: BatchForm) => (
  <div class="mt-3">
    <NumberField
      label="Number of songs · 1–20"
      least={1}
      most={MOST_TRACKS}
      value={songs}
      onChange={(count) => form.change({ songs: count })}
    />
  </div>
);

function AlbumFields({ type, albums, per }: BatchForm) {
  // The limits depend on the format. That is why a new format goes through `mogulFormatChanged`
  // and not straight into the form: it also fits the number of tracks, so 12 tracks become 7 for
  // an EP.
  const [min, max] = tracksOf(type);
  return (
    <div class="mt-3 grid gap-3">
      <ChoiceField
        label="Format"
        value={type}
        options={optionsOf(Object.keys(BATCH_FORMATS))}
        onChange={(format) => mogulFormatChanged(format as BatchFormat)}
      />
      <div class="flex gap-2">
        <NumberField
          label="Albums · 1–2"
          least={1}
          most={MOST_ALBUMS}
          value={albums}
          onChange={(count) => form.change({ albums: count })}
        />
        <NumberField
          label="Tracks per album"
          least={min}
          most={max}
          value={per}
          onChange={(tracks) => form.change({ per: tracks })}
        />
      </div>
      <p class="small -mt-1.5">{`${min}–${max} tracks for this format`}</p>
    </div>
  );
}

function SoundFields({ genre, low, high, promo }: BatchForm) {
  const chosen = usualGenre(genre);
  // A genre outside the usual list is put in front of it. Otherwise the field would find no option
  // for it and show "Choose", although a genre is set.
  const genres = MASTER_GENRES.includes(chosen) ? MASTER_GENRES : [chosen, ...MASTER_GENRES];
  // The two quality fields don't check each other, so the lowest can be above the highest for a
  // while. The plan settles it: 90 and 70 become 90 and 90. The promotion names are given a sense,
  // since the same words can mean something else elsewhere.
  return (
    <div class="mt-3 grid gap-3">
      <ChoiceField
        label="Genre"
        value={chosen}
        options={optionsOf(genres)}
        onChange={(name) => form.change({ genre: name })}
      />
      <div class="flex gap-2">
        <NumberField
          label="Lowest quality"
          least={LEAST_QUALITY}
          most={100}
          value={low}
          onChange={(quality) => form.change({ low: quality })}
        />
        <NumberField
          label="Highest quality"
          least={LEAST_QUALITY}
          most={100}
          value={high}
          onChange={(quality) => form.change({ high: quality })}
        />
      </div>
      <ChoiceField
        label="Promotion"
        value={promo}
        options={optionsOf(Object.keys(PACKAGES), 'of a campaign')}
        onChange={(next) => form.change({ promo: next as Promo })}
      />
    </div>
  );
}
