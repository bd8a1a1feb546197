/*
 * Lets the player put together a film of their own. The draft lives in the shared `filmDraft` and
 * not in the components: `StudioPage` follows it and hands its value down, and the fields write
 * back through `filmDraft.change`. Price, script score and weeks are therefore worked out anew
 * from the current draft. `startAdvancedProduction` takes no arguments, and a draft that is gone
 * afterwards means that the player can leave the form. The link to an earlier film is kept in the
 * career state, apart from the draft.
 */
import { toPay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { capitalised, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Distribution } from '../../../core/record/film';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { AmountField } from '../../../ui/amount-field';
import { Choices } from '../../../ui/choices';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { TextField } from '../../../ui/text-field';
import { useLive } from '../../../ui/use-live';
import { forgetSequel } from '../after-release';
import {
  type FilmDraft,
  filmDraft,
  filmPrice,
  LEAST,
  productionOf,
  startAdvancedProduction,
} from '../produce';
import { CIN_GENRES } from '../roles.data';
import { baseTitle } from '../series';
import css from './cinema.module.css';
import { FilmPoster } from './poster';
import { SoundtrackField } from './soundtrack';
import { way } from './way';

const FORMATS = [
  ['Film', 'Film'],
  ['Series', 'Series'],
] as const;

/**
 * Shown in this order, with `capitalised` making the labels: "theatrical" becomes "Theatrical".
 */
const RELEASES: readonly Distribution[] = ['theatrical', 'hybrid', 'streaming'];
/**
 * Shortcuts below the budget field. A tap replaces the budget and adds nothing to it. The first
 * amount follows `LEAST`, so it changes along with the production rules.
 */
const BUDGETS = [LEAST, 100_000, 1_000_000, 10_000_000];

/** The player's own film. The poster shows it while it takes shape. */
export function StudioPage() {
  // The draft as of this render, for drawing. Handlers that run later read `filmDraft.value`,
  // because this one may be out of date by then.
  const film = useLive(filmDraft);
  // Also covers a draft that disappears while the page is open. As a hook, it must come before the
  // return below.
  useLeaveIfGone(film);
  if (!film) return null;
  const start = () => {
    startAdvancedProduction();
    // Reads the live draft, since `film` still holds the one from before the start. If the draft
    // is still there, the player stays in the form and keeps what they entered.
    if (!filmDraft.value) way.begin();
  };
  // The cast on `film.genre` checks nothing at run time. A draft made for a sequel brings the
  // genre of the pending sequel, and that reaches `Choices` as it is.
  return (
    <Page
      title="Your Film"
      dock={
        <MainButton price={toPay(filmPrice(film))} onClick={start}>
          Start filming
        </MainButton>
      }
    >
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
          longest={null}
          value={film.logline}
          onChange={(logline) => filmDraft.change({ logline })}
        />
        <p class="small mt-1.5">
          {sentence`Script ${productionOf(film).scriptQuality}/100. The more you write, the better the script.`}
        </p>
      </div>
      <Money film={film} />
      <Below>
        <Choices
          label={inSense('Distribution', 'of a film')}
          choices={RELEASES}
          chosen={film.distribution}
          show={capitalised}
          onChoose={(distribution) => filmDraft.change({ distribution })}
        />
        <div class="mt-5">
          <SoundtrackField
            id="prod-soundtrack"
            songs={releasedSongs()}
            chosen={film.soundtrackSongId}
            onChoose={(soundtrackSongId) => filmDraft.change({ soundtrackSongId })}
          />
        </div>
      </Below>
    </Page>
  );
}

/**
 * Shows the artwork, title and format of the draft. Until there is artwork, a dashed frame of the
 * same width stands in its place, and both are part of the button that opens the artwork menu. The
 * poster names the player as the director.
 */
function Look({ film }: { film: FilmDraft }) {
  const { title, type, genre, poster } = film;
  const change = () => {
    // Noted when the menu opens, so that the artwork can be matched to the draft it was chosen
    // for. The `!` holds because this button is drawn only while there is a draft.
    const { id } = filmDraft.value!;
    open('coverArtMenu', {
      title,
      shape: '4:5',
      longestEdge: 1_200,
      isForPrint: true,
      // By the time the menu answers, the draft may have been dropped or replaced by another. The
      // ids then differ and the artwork is ignored, so it can't end up on the wrong film.
      use: (poster) => filmDraft.value?.id === id && filmDraft.change({ poster }),
    });
  };
  // A line break in the title becomes one space, together with the blanks around it: "Night", a
  // break and "Train" give "Night Train".
  return (
    <div class={css.desk}>
      <button id="prod-poster" type="button" class="shrink-0" onClick={change}>
        {poster ? (
          <FilmPoster
            film={{ title: typedOr(title, 'Your Title'), genre, poster, director: state.name }}
            isStar
            width="136px"
          />
        ) : (
          <span class="grid h-[204px] w-[136px] place-content-center justify-items-center gap-3 rounded-card border border-ink-3 border-dashed text-ink-2">
            <Icon name="image" class="text-[26px]" />
          </span>
        )}
        <span class="small mt-2 block text-center font-[680]">
          {poster ? inSense('Change artwork', 'of a film') : 'Add film artwork'}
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
  // The source may be missing from `movies`. The title of the pending sequel then stands in for
  // the base title.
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

/**
 * Sets the budget and the marketing of the draft. The budget can be typed or picked from
 * `BUDGETS`, and both ways go through `setBudget`, so the field shows a picked amount too.
 */
function Money({ film }: { film: FilmDraft }) {
  // Null from the field is stored as 0, which keeps the budget a number for the price. On the way
  // back, `film.budget || null` turns 0 into null again. Marketing is passed both ways unchanged.
  const setBudget = (budget: number | null) => filmDraft.change({ budget: budget ?? 0 });
  return (
    <>
      <SectionTitle title="Budget" aside={sentence`You have ${formatMoney(state.cash)}`} />
      <AmountField
        id="prod-custom-budget"
        label="Production budget"
        value={film.budget || null}
        onChange={setBudget}
      />
      <div class="side-scroll mt-2">
        {BUDGETS.map((amount) => (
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
      <h3 class="label mt-5 mb-2">Marketing</h3>
      <AmountField
        label="Marketing"
        value={film.marketing}
        onChange={(marketing) => filmDraft.change({ marketing })}
      />
    </>
  );
}
