/*
 * Draws the part of the tour planner that shapes the show itself, from the artwork and title down
 * to transport and songs. The plan comes in from above and is passed on to each block, and none of
 * them keeps a copy. Simple choices are written back with changePlan, whereas the format, lineup,
 * artwork, setlist and rehearsal go through functions or sheets of their own. The choices and
 * their prices come from shared data tables, so a new entry there appears here without a change to
 * the markup.
 */
import { counted } from '../../../common/counted';
import { inOneLine } from '../../../common/price';
import { isEnergyUnlimited } from '../../../core/energy';
import { formatMoney, formatNumber } from '../../../core/format';
import { inSense, textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { titleSize } from '../../../music/catalog/title-field';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { GrowingField } from '../../../ui/growing-field';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { textSize } from '../../../ui/text-size';
import { needsPartner } from '../draft/checks';
import { TOUR_FORMATS, TOUR_REACHES, TOUR_SCALES } from '../draft/choices.data';
import { changePlan, STEPS, type TourDraft } from '../draft/draft';
import { coverOf } from '../draft/launch';
import { getTourShowEnergyCost, moraleLost } from '../equipment';
import { TOUR_PRODUCTION, TOUR_STAFF_ROLES, TOUR_TRANSPORT } from '../equipment.data';
import { openArtistPicker } from '../lineup/artist-picker';
import { LineupRows } from '../lineup/lineup-rows';
import { dropAct } from '../lineup/offers';
import { reachName } from '../reach-name';
import { askToRehearse } from '../rehearsal';
import { openSetlists } from '../setlists/setlist-sheets';
import { chooseArtwork } from './artwork';
import { chooseFormat } from './begin';
import css from './planning.module.css';

/**
 * Only the title field gets this limit. The change handler passes on what was typed without
 * checking its length again.
 */
const LONGEST_TITLE = 60;

/** The step for title, lineup, songs and stage. */
export function ShowStep({ plan }: { plan: TourDraft }) {
  // The format is changed with chooseFormat and not with a plain changePlan, unlike the reach, so
  // keep that path when you edit the chips. Removing an act likewise goes through dropAct, by the
  // id of the artist.
  const { format, reach, lineup } = plan;
  // The tabs are built during drawing because reachName has to be called then; moving them to a
  // constant outside the component would break that rule.
  return (
    <>
      <Poster plan={plan} />
      <SectionTitle title="Your role" />
      <div class="flex flex-wrap gap-2">
        {TOUR_FORMATS.map(({ id, label }) => (
          <Chip key={id} isOn={id === format} onClick={() => chooseFormat(id)}>
            {label}
          </Chip>
        ))}
      </div>
      <div class="pt-3">
        <SegmentedTabs
          label={inSense('Reach', 'of a tour')}
          tabs={TOUR_REACHES.map((id) => [id, reachName(id)] as const)}
          current={reach}
          onChange={(next) => changePlan({ reach: next })}
        />
      </div>

      <SectionTitle title="Tour lineup" />
      <div class="card py-1">
        <LineupRows
          lineup={lineup}
          needsPartner={needsPartner(plan)}
          onRemove={({ artistId }) => dropAct(artistId)}
        />
        <SheetRow
          id="tour-partner"
          icon="plus"
          tone="action"
          value="Add headliner, support or opener"
          onClick={openArtistPicker}
        />
      </div>
      <p class="small pt-2">
        Artist guarantees are prepaid per night. Co-headliners also split the player’s artist gate share.
        Contracts and their fees are locked when accepted.
      </p>

      <Stage plan={plan} />
      <Travel plan={plan} />
      <Setlist plan={plan} />
    </>
  );
}

/**
 * The number of steps is taken from STEPS, so the label stays right when a step is added or
 * removed. The font size is worked out from the title at each drawing, which lets it follow the
 * typing.
 */
function Poster({ plan }: { plan: TourDraft }) {
  const { title } = plan;
  return (
    <section class="flex gap-3.5">
      <button type="button" aria-label="Change the artwork" class={css.artwork} onClick={chooseArtwork}>
        <Cover src={coverOf(plan)} size="100%" radius={14} />
        <span class={css.camera}>
          <Icon name="camera" />
        </span>
      </button>
      <div class="min-w-0 flex-1">
        <p class="label pt-0.5">{`Step ${plan.step} of ${STEPS.length} · The show`}</p>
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

/**
 * A setlist without a name is shown as "Main Set", but the plan itself is left unchanged. The bdi
 * element keeps a name written in the other direction from disturbing the order of the track count
 * beside it.
 */
const Setlist = ({ plan: { setlistName, setlistOrder } }: { plan: TourDraft }) => (
  <>
    <SectionTitle title="Setlist" />
    <p class="pb-3">
      <bdi>{textOrName(setlistName || 'Main Set')}</bdi> · {counted(setlistOrder.length, 'track')} selected
    </p>
    <MainButton id="tour-songs" onClick={() => openSetlists({ for: 'draft' })}>
      Choose / create setlist
    </MainButton>
    <p class="small pt-2">
      Choose songs in a dedicated screen, name the set, then reuse it for tours or individual shows.
    </p>
  </>
);

/** The effect of a production on buzz and on the score of a show. */
function effectOf(buzzBonus: number): string {
  // Turns the bonus above 1 into tenths and rounds it. For 1.25 this is 0.25 * 10 = 2.5, which
  // becomes 3, while 1.04 gives 0.4 and so 0.
  const score = Math.round((buzzBonus - 1) * 10);
  // Buzz is twice the bonus, rounded down, so 1.25 gives "+2 buzz" next to "+3 score". A score of
  // 0 or less is left out.
  return inOneLine(`+${Math.floor(buzzBonus * 2)} buzz`, score > 0 ? `+${score} score` : '');
}

/** Lets the player choose the size of the venues, the production and the crew, with their price for each show. */
function Stage({ plan }: { plan: TourDraft }) {
  // The scale is also the key into TOUR_SCALES for the setup cost below, so it must be one of the
  // ids in that table. That cost is due once, whereas production and crew are priced per night.
  // The rehearsal button opens a question only if askToRehearse finds no obstacle: a second
  // rehearsal in the same week, or a fourth level, is refused before the sheet appears.
  const { scale, production } = plan;
  return (
    <>
      <SectionTitle title="Venue size" />
      <div class="side-scroll">
        {Object.values(TOUR_SCALES).map(({ id, name }) => (
          <Chip key={id} isOn={id === scale} onClick={() => changePlan({ scale: id })}>
            {name}
          </Chip>
        ))}
      </div>
      <p class="small pt-1">One-time setup: ${formatNumber(TOUR_SCALES[scale].cost)}</p>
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
      <div class="pt-2">
        <PlainButton onClick={askToRehearse}>Rehearse show ({plan.rehearsalLevel}/3)</PlainButton>
      </div>
    </>
  );
}

/**
 * Morale and energy are worked out for a setup that holds nothing but the transport on the card,
 * so the figures compare the options and leave out the rest of the plan. The energy cost is hidden
 * while energy is unlimited, and a price of 0 reads "Free".
 */
const Travel = ({ plan: { transport } }: { plan: TourDraft }) => (
  <>
    <SectionTitle title="On the way" aside="per night" />
    <div class="grid grid-cols-2 gap-2">
      {TOUR_TRANSPORT.map(({ id, name, cost }) => (
        <button
          key={id}
          type="button"
          aria-pressed={id === transport}
          class="choice-card"
          onClick={() => changePlan({ transport: id })}
        >
          <b class="leading-tight font-[680]">{name}</b>
          <span class="small mt-auto pt-1.5">
            {cost > 0 ? formatMoney(cost) : 'Free'} ·{' '}
            {sentence`−${moraleLost({ setup: { transport: id } })} morale`}
            {!isEnergyUnlimited() && ` · ${getTourShowEnergyCost({ setup: { transport: id } })} NRG`}
          </span>
        </button>
      ))}
    </div>
  </>
);

/** Lets the player hire a crew. */
function CrewCard({ plan: { staff } }: { plan: TourDraft }) {
  // Builds a new list and leaves the one in the plan untouched. Hiring appends the role without
  // looking for a duplicate, which relies on the switch being off for a role that is not in the
  // list. Dismissing removes every entry equal to the role.
  const hire = (role: string, isHired: boolean) =>
    changePlan({ staff: isHired ? [...staff, role] : staff.filter((each) => each !== role) });
  return (
    <>
      <SectionTitle title="Crew" aside="per night" />
      <div class="card py-1">
        {TOUR_STAFF_ROLES.map(({ id, name, cost, effect }) => (
          <SheetRow
            key={id}
            value={name}
            line={`${formatMoney(cost)} · ${effect}`}
            trailing={
              <Switch label={name} isOn={staff.includes(id)} onChange={(isHired) => hire(id, isHired)} />
            }
          />
        ))}
      </div>
    </>
  );
}
