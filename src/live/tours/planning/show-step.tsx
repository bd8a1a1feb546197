import { inOneLine } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { TOUR_PRODUCTION } from '../../../data/tours';
import { textOrName } from '../../../i18n/in-language';
import { titleSize } from '../../../music/catalog/title-field';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { GrowingField } from '../../../ui/growing-field';
import { Icon } from '../../../ui/icon';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { textSize } from '../../../ui/text-size';
import { TOUR_FORMATS } from '../draft/choices.data';
import { changePlan, type TourDraft } from '../draft/draft';
import { coverOf } from '../draft/launch';
import { LineupRows } from '../lineup/lineup-rows';
import { dropAct } from '../lineup/offers';
import { RehearsalRow } from '../rehearsal-row';
import { songsOfSet } from '../setlist';
import { beginSet } from '../setlists/edit-set';
import { partOfGate } from '../shared-bill';
import { chooseFormat } from './begin';
import { CrewCard } from './crew-card';
import css from './planning.module.css';

const LONGEST_TITLE = 60;

/** The step for title, lineup, songs and stage. */
export function ShowStep({ plan }: { plan: TourDraft }) {
  const { format, lineup } = plan;
  return (
    <>
      <Poster plan={plan} />
      <SectionTitle title="Your role" />
      <div class="side-scroll">
        {TOUR_FORMATS.map(({ id, label }) => (
          <Chip key={id} isOn={id === format} onClick={() => chooseFormat(id)}>
            {label}
          </Chip>
        ))}
      </div>
      <p class="small pt-1">{TOUR_FORMATS.find(({ id }) => id === format)?.line}</p>

      <SectionTitle title="Tour lineup" />
      <div class="card py-1">
        <LineupRows
          lineup={lineup}
          dates={plan.stops}
          part={partOfGate(plan)}
          onRemove={({ artistId }) => dropAct(artistId)}
        />
        <SheetRow
          icon="plus"
          tone="action"
          value="Add headliner, support or opener"
          line="Guarantees are prepaid per night. Headliners share the gate and the venue costs."
          onClick={() => open('tour-lineup')}
        />
      </div>

      <SetlistCard plan={plan} />
      <Stage plan={plan} />
    </>
  );
}

function Poster({ plan }: { plan: TourDraft }) {
  const { title } = plan;
  const choose = () =>
    open('coverArtMenu', {
      title,
      // The picture may take a while. It is used for the plan that is open then, if there is one.
      use: (cover) => changePlan({ cover }),
    });
  return (
    <section class="flex gap-3.5">
      <button type="button" aria-label="Change the artwork" class={css.artwork} onClick={choose}>
        <Cover src={coverOf(plan)} size="100%" radius={14} />
        <span class={css.camera}>
          <Icon name="camera" />
        </span>
      </button>
      <div class="min-w-0 flex-1">
        <p class="label pt-0.5">Step 1 of 3 · The show</p>
        <GrowingField
          id="tour-title"
          class="title pt-1.5 pb-2 leading-[1.12]"
          style={{ fontSize: textSize(titleSize(title)) }}
          label="Tour Name"
          placeholder="Name your tour"
          longest={LONGEST_TITLE}
          required
          value={title}
          onChange={(typed) => changePlan({ title: typed })}
        />
      </div>
    </section>
  );
}

function SetlistCard({ plan }: { plan: TourDraft }) {
  const songs = songsOfSet(plan.setlistOrder);
  const choose = () => beginSet({ for: 'draft' });
  return (
    <>
      <SectionTitle title="Setlist" />
      <button type="button" class={`card ${css.setlist}`} onClick={choose}>
        {songs.length > 0 && (
          <span class={css.sleeves} aria-hidden="true">
            {songs.slice(-3).map(({ id, coverArt }) => (
              <Cover key={id} src={coverArt} size={40} />
            ))}
          </span>
        )}
        <span class="min-w-0 flex-1">
          <b dir="auto" class="block truncate font-[640]">
            {textOrName(plan.setlistName || 'Main Set')}
          </b>
          <span class="small line-clamp-2">
            {songs.length} tracks{songs.length > 0 && `, ends with ${songs.at(-1)!.title}`}
          </span>
        </span>
        <Icon name="chevron-right" class="text-small text-ink-3" />
      </button>
    </>
  );
}

/** The effect of a production on buzz and on the score of a show. */
function effectOf(buzzBonus: number): string {
  const score = Math.round((buzzBonus - 1) * 10);
  return inOneLine(`+${Math.floor(buzzBonus * 2)} buzz`, score > 0 ? `+${score} score` : '');
}

/** Lets the player choose the production, with its price for each show. */
function Stage({ plan }: { plan: TourDraft }) {
  const { production } = plan;
  return (
    <>
      <SectionTitle title="Stage" aside="per night" />
      <div class="grid grid-cols-2 gap-2">
        {TOUR_PRODUCTION.map(({ id, name, cost, buzzBonus }) => (
          <button
            key={id}
            type="button"
            aria-pressed={id === production}
            class="choice-card"
            onClick={() => changePlan({ production: id })}
          >
            <b class="leading-tight font-[680]">{name}</b>
            <span class="small mt-auto pt-1.5">
              {formatMoney(cost)} · <span class="text-up">{effectOf(buzzBonus)}</span>
            </span>
          </button>
        ))}
      </div>
      <CrewCard plan={plan} />
      <div class="card mt-2 py-1">
        <RehearsalRow show={plan} />
      </div>
      <p class="small pt-3 text-center">
        You have {formatMoney(state.cash)}. Only rehearsals have to be paid for before you launch.
      </p>
    </>
  );
}
