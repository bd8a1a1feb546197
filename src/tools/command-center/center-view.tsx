import { toPay } from '../../common/price';
import { MASTER_GENRES } from '../../data/genres';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { canComeOutHere } from '../../music/catalog/live-album';
import { DockedPage } from '../../ui/docked-page';
import { Fold } from '../../ui/fold';
import { Below } from '../../ui/growing';
import { MainButton } from '../../ui/main-button';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { ChoiceField } from '../choice/choice-field';
import { SliderRow } from '../choice/slider-row';
import { pending } from './command';
import { CommandField, OrderDock } from './command-field';
import { mogulCreateControlledBatch } from './create-batch';
import { CreditFields } from './credit-fields';
import { BATCH_FORMATS, type BatchFormat } from './formats.data';
import {
  type BatchPlan,
  changePlan,
  fits,
  LEAST_QUALITY,
  plan,
  priceOf,
  songsIn,
  tracksOf,
  whatStops,
} from './plan';
import { PlanShape } from './plan-shape';
import { MOST_TRACKS, roomLeft } from './quota';
import { RoomLine } from './room-line';

const WHAT = [
  ['one', '1 album'],
  ['two', '2 albums'],
  ['songs', 'Songs'],
] as const;

const CHOICES: Record<(typeof WHAT)[number][0], Partial<BatchPlan>> = {
  one: { mode: 'albums', albums: 1 },
  two: { mode: 'albums', albums: 2 },
  songs: { mode: 'songs' },
};

const PROMOS = [
  ['None', 'None'],
  ['Organic', 'Organic'],
  ['Major', 'Major'],
] as const;

const WHAT_PROMOS_DO = {
  None: 'No one knows that the music is coming.',
  Organic: 'People wait for every song before it comes out. It costs nothing.',
  Major: 'Many people wait for every song before it comes out. It costs nothing.',
};

/** Plans a whole album, or many songs at once, and records everything with one tap. */
export function CommandCenter() {
  const planned = useLive(plan);
  const order = useLive(pending);
  if (!planned) return null;
  return (
    <DockedPage
      title="Command Center"
      dock={order ? <OrderDock order={order} /> : <Dock planned={planned} />}
    >
      <PlanShape of={planned} />
      <div class="mt-3">
        <SegmentedTabs
          label="What to make"
          tabs={WHAT}
          current={planned.mode === 'songs' ? 'songs' : planned.albums === 1 ? 'one' : 'two'}
          onChange={(what) => changePlan(CHOICES[what])}
        />
      </div>
      {planned.mode === 'albums' ? <AlbumChoices planned={planned} /> : <SongChoices planned={planned} />}
      <SoundChoices planned={planned} />
      <Below>
        <CreditFields choices={planned.credits} />
        <div class="mt-5">
          <Fold title="Or say it in your own words">{() => <CommandField order={order} />}</Fold>
        </div>
      </Below>
    </DockedPage>
  );
}

interface Planned {
  planned: BatchPlan;
}

function AlbumChoices({ planned: { type, per } }: Planned) {
  const [min, max] = tracksOf(type);
  const formats = (Object.keys(BATCH_FORMATS) as BatchFormat[]).filter((format) =>
    canComeOutHere({ type: format }),
  );
  return (
    <div class="mt-3">
      <ChoiceField
        label="Format"
        value={type}
        options={formats.map((format) => ({ value: format, label: format, line: rangeOf(format) }))}
        onChange={(format) => changePlan({ type: format as BatchFormat })}
      />
      {min < max && (
        <SliderRow
          label={`${min}–${max} tracks for this format`}
          shown={counted(per, 'track')}
          least={min}
          most={max}
          value={per}
          onChange={(tracks) => changePlan({ per: tracks })}
        />
      )}
    </div>
  );
}

function rangeOf(format: BatchFormat): string {
  const [min, max] = tracksOf(format);
  return min === max ? sentence`${min} tracks` : sentence`${min} to ${max} tracks`;
}

const SongChoices = ({ planned: { songs } }: Planned) => (
  <SliderRow
    label="Number of songs · 1–20"
    shown={counted(songs, 'song')}
    least={1}
    most={MOST_TRACKS}
    value={songs}
    onChange={(count) => changePlan({ songs: count })}
  />
);

function SoundChoices({ planned: { genre, low, high, promo } }: Planned) {
  const genres = MASTER_GENRES.includes(genre) ? MASTER_GENRES : [genre, ...MASTER_GENRES];
  return (
    <>
      <SectionTitle title="Sound" />
      <ChoiceField
        label="Genre"
        value={genre}
        options={genres.map((name) => ({ value: name, label: name }))}
        onChange={(name) => changePlan({ genre: name })}
      />
      <SliderRow
        label="Every song has at least"
        shown={sentence`Quality ${low}`}
        least={LEAST_QUALITY}
        most={100}
        value={low}
        onChange={(quality) => changePlan({ low: quality })}
      />
      <SliderRow
        label="and at most"
        shown={sentence`Quality ${high}`}
        least={LEAST_QUALITY}
        most={100}
        value={high}
        onChange={(quality) => changePlan({ high: quality })}
      />
      <SectionTitle title="Promotion" />
      <SegmentedTabs
        label="Promotion"
        tabs={PROMOS}
        current={promo}
        onChange={(next) => changePlan({ promo: next })}
      />
      <p class="small mt-2">{WHAT_PROMOS_DO[promo]}</p>
    </>
  );
}

function Dock({ planned }: Planned) {
  const room = roomLeft();
  return (
    <>
      <RoomLine room={room} isTooMuch={!fits(planned, room)} />
      <MainButton
        price={toPay(priceOf(planned))}
        obstacle={whatStops(planned, room)}
        onClick={() => mogulCreateControlledBatch(planned)}
      >
        {sentence`Create ${counted(songsIn(planned), 'song')}`}
      </MainButton>
    </>
  );
}
