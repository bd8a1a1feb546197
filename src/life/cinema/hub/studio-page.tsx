import { toPay } from '../../../common/price';
import { capitalised, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Distribution } from '../../../core/record/film';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { AmountField } from '../../../ui/amount-field';
import { Choices } from '../../../ui/choices';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { TextField } from '../../../ui/text-field';
import { useLive } from '../../../ui/use-live';
import { forgetSequel } from '../after-release';
import {
  checkFilm,
  type FilmDraft,
  filmDraft,
  filmPrice,
  LEAST,
  mostBudget,
  ownPart,
  posterOf,
  productionOf,
  startAdvancedProduction,
} from '../produce';
import { CIN_GENRES } from '../roles.data';
import { baseTitle } from '../series';
import css from './cinema.module.css';
import { FilmPoster } from './poster';
import { SoundtrackRow } from './soundtrack';
import { way } from './way';

const FORMATS = [
  ['Film', 'Film'],
  ['Series', 'Series'],
] as const;

const RELEASES: Readonly<Record<Distribution, string>> = {
  theatrical: 'Theaters sell the most tickets, and keep most of the money.',
  hybrid: 'In theaters, and then on Netwatch, where it keeps earning.',
  streaming: 'Fewer people pay to see it, but you get all of it. It keeps earning on Netwatch.',
};

/** The player's own film. The poster shows it while it takes shape. */
export function StudioPage() {
  const film = useLive(filmDraft);
  useLeaveIfGone(film);
  if (!film) return null;
  const start = () => {
    startAdvancedProduction();
    if (!filmDraft.value) way.begin();
  };
  const price = filmPrice(film);
  return (
    <div class={css.docked}>
      <div>
        <ScreenHeader title="Your Film" />
        <div class="px-edge pb-8">
          <Look film={film} />
          <Series />
          <Choices
            label="Genre"
            choices={CIN_GENRES}
            chosen={film.genre as (typeof CIN_GENRES)[number]}
            onChoose={(genre) => filmDraft.change({ genre })}
          />
          <div class="mt-5">
            <TextField
              id="prod-script"
              label="Logline"
              placeholder="A lighthouse keeper finds a letter that he wrote himself."
              rows={2}
              value={film.logline}
              onChange={(logline) => filmDraft.change({ logline })}
            />
            <p class="small mt-1.5">
              {sentence`Script ${productionOf(film).scriptQuality}/100. The more you write, the better the script.`}
            </p>
          </div>
          <Money film={film} />
          <Choices
            label="Distribution"
            choices={Object.keys(RELEASES) as Distribution[]}
            chosen={film.distribution}
            show={capitalised}
            onChoose={(distribution) => filmDraft.change({ distribution })}
          />
          <p class="small mt-2">{RELEASES[film.distribution]}</p>
          <SectionTitle title="Soundtrack" />
          <SoundtrackRow
            chosen={film.soundtrackSongId}
            onChoose={(soundtrackSongId) => filmDraft.change({ soundtrackSongId })}
          />
        </div>
      </div>
      <div class={css.dock}>
        <MainButton price={toPay(price)} obstacle={whyNot(() => checkFilm(film))} onClick={start}>
          Start filming
        </MainButton>
      </div>
    </div>
  );
}

function Look({ film }: { film: FilmDraft }) {
  const { title, type, genre } = film;
  const change = () => {
    const { id } = filmDraft.value!;
    open('coverArtMenu', {
      title,
      shape: '4:5',
      isForPrint: true,
      use: (poster) => filmDraft.value?.id === id && filmDraft.change({ poster }),
    });
  };
  return (
    <div class={css.desk}>
      <button type="button" aria-label="Change the artwork" class="relative shrink-0" onClick={change}>
        <FilmPoster
          film={{ title: title.trim() || 'Your Title', genre, poster: posterOf(film), director: state.name }}
          isStar
          width="136px"
        />
        <span class="absolute top-2 right-2 grid size-8 place-items-center rounded-full bg-night/70 text-small">
          <Icon name="image" />
        </span>
      </button>
      <div class="min-w-0 flex-1">
        <TextField
          id="prod-title"
          label="Title"
          placeholder="Name the production"
          longest={60}
          value={title}
          onChange={(title) => filmDraft.change({ title: title.replace(/\s*\n\s*/g, ' ') })}
        />
        <div class="mt-3">
          <SegmentedTabs
            label="Format"
            tabs={FORMATS}
            current={type}
            onChange={(type) => filmDraft.change({ type })}
          />
        </div>
        <p class="small mt-2">{sentence`${productionOf(film).weeks} weeks of filming`}</p>
      </div>
    </div>
  );
}

/** Says that the film continues another one. */
function Series() {
  const { pendingSequel } = state.cinemaCareer;
  if (!pendingSequel) return null;
  const source = state.movies.find(({ id }) => id === pendingSequel.sourceMovieId);
  return (
    <div class="card mt-4 flex items-center gap-3 py-1.5">
      <Icon name="link" class="text-violet-light" />
      <span>{sentence`Part ${pendingSequel.sequelNumber} of ${<bdi class="font-bold">{source ? baseTitle(source) : pendingSequel.title}</bdi>}`}</span>
      <button type="button" class="finger small ml-auto shrink-0 py-3 font-[680]" onClick={forgetSequel}>
        Unlink
      </button>
    </div>
  );
}

/** Round sums, and the most that the player can put into a film. */
function budgets(): number[] {
  const most = mostBudget();
  const below = [LEAST, 100_000, 1_000_000, 10_000_000].filter((amount) => amount < most);
  return [...below, most].filter((amount) => amount === LEAST || amount <= state.cash);
}

function Money({ film }: { film: FilmDraft }) {
  const setBudget = (budget: number | null) => filmDraft.change({ budget: budget ?? 0 });
  const part = ownPart(film.budget);
  return (
    <>
      <SectionTitle title="Budget" aside={sentence`You have ${formatMoney(state.cash)}`} />
      <AmountField label="Production budget" value={film.budget || null} onChange={setBudget} />
      <div class="side-scroll mt-2">
        {budgets().map((amount) => (
          <button
            key={amount}
            type="button"
            class="finger shrink-0 rounded-full bg-riser px-3.5 py-2 font-[640] text-[13px]"
            onClick={() => setBudget(amount)}
          >
            {formatMoney(amount)}
          </button>
        ))}
      </div>
      {film.budget > 0 && part < 1 && (
        <p class="small mt-2">
          {sentence`No film is made for less than $1M. A backer pays the rest, and you own ${Math.max(1, Math.round(100 * part))}%.`}
        </p>
      )}
      <h3 class="label mt-5 mb-2">Marketing</h3>
      <AmountField
        label="Marketing"
        value={film.marketing}
        onChange={(marketing) => filmDraft.change({ marketing })}
      />
    </>
  );
}
