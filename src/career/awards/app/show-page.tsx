/*
 * Puts together the page of one award show from the phase its season is in. ShowPage settles the
 * phase and the year once and hands them down, and they decide which sections appear: the closed
 * notice, the categories to submit to, the nominees, the player's entries or last year's winners.
 * The texts for each phase are in STATUS and getPhaseDescription, while PhaseButton offers the way
 * into the ceremony. Entries are made through openSubmissionSelector, and Status draws their state
 * in both the category list and the list of entries.
 */
import { untilWeekOfYear } from '../../../common/distance';
import { awardSeasonYear } from '../../../core/award-year';
import type { AwardedWork, Nomination } from '../../../core/record/stage';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { getAwardTotals } from '../award-history';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { entriesAt } from '../entries';
import { isNightAhead } from '../night/ceremony';
import { attendCeremony } from '../night/invitation';
import { hasStayedAway } from '../night/stay-away';
import { _aw } from '../palette';
import { type Phase, phaseOf } from '../phase';
import { Trophy } from '../pieces/trophy';
import { yearOfNight } from '../record';
import { hasWinners } from '../season-lists';
import type { Pages } from '../way';
import css from './awards.module.css';
import { CampaignCard } from './campaign-card';
import { NomineeLists } from './nominee-lists';
import { FeeLine, openSubmissionSelector } from './select-submission';

/** The page of a show: the state of its season, and the player's entries. */
export function ShowPage({ showId }: Pages['show']) {
  // The route has to carry the id of a known show, as everything below reads from the result
  // without checking it.
  const show = AWARD_SHOWS.find(({ id }) => id === showId)!;
  // A night may wait for the player into the next week.
  const isTonight = isNightAhead(show);
  // A night that still waits for the player overrules the calendar. Without this, the page could
  // move on to another phase and take away the button that leads to the ceremony.
  const phase = isTonight ? 'ceremony' : phaseOf(show);
  const { accent, bg } = _aw(showId);
  // In these two phases this season has no nominees to show yet, so the page falls back on the
  // winners of the year before, if there are any.
  const isBeforeShortlist = phase === 'idle' || phase === 'open';
  // While a night is waiting, the page follows the year of that night instead of the current
  // season, so that the heading, the nominees and the entries all belong to the ceremony the
  // player is about to attend.
  const year = isTonight ? yearOfNight(show) : awardSeasonYear();
  return (
    <div class={css.stage} style={{ '--accent': accent, '--stage-light': bg }}>
      <ScreenHeader title={show.name} line={STATUS[phase](show)} />
      <section class="flex flex-col items-center px-8 pt-6 text-center">
        <Trophy showId={showId} size={104} floats />
        <p class="label mt-7 text-(--accent)">
          {show.shortName} · {year}
        </p>
        <p class="mt-2.5 text-balance text-[16px] leading-snug">{getPhaseDescription(show, phase)}</p>
        <PhaseButton show={show} phase={phase} />
      </section>
      {phase === 'idle' && <Closed show={show} />}
      {phase === 'open' && <Categories show={show} />}
      {!isBeforeShortlist && <NomineeLists show={show} year={year} />}
      {phase !== 'idle' && <Entries show={show} year={year} isOver={phase !== 'open'} />}
      {isBeforeShortlist && hasWinners(show, year - 1) && <NomineeLists show={show} year={year - 1} />}
      <CampaignCard show={show} />
    </div>
  );
}

/**
 * Functions rather than texts, because some lines need the weeks of the show. The type demands a
 * line for each phase, so a new phase can't be forgotten.
 */
const STATUS: Readonly<Record<Phase, (show: AwardShow) => string>> = {
  idle: () => 'Upcoming Season',
  // The week of the nominations already belongs to the next phase, hence the minus one. With
  // submissions from week 10 and nominations in week 20, this reads "Wk 10–19".
  open: ({ submissionWeek, nomWeek }) => `Submissions Open (Wk ${submissionWeek}–${nomWeek - 1})`,
  // Ends one week before the ceremony for the same reason: nominations in week 20 and a ceremony
  // in week 26 give "Wk 20–25".
  nominations: ({ nomWeek, eventWeek }) => `Voting (Wk ${nomWeek}–${eventWeek - 1})`,
  ceremony: () => 'Ceremony Tonight!',
  concluded: () => 'Season Closed',
};

/**
 * Takes the phase from ShowPage instead of asking phaseOf again, since a waiting night may have
 * overruled the calendar there.
 */
function getPhaseDescription(show: AwardShow, phase: Phase): string {
  const { submissionWeek, eventWeek } = show;
  // There is no default on purpose of type checking: each case returns a text, so a phase added
  // later makes the compiler complain about a missing return.
  switch (phase) {
    case 'open':
      return 'Submissions are now open. Select your best work for consideration by the committee.';
    case 'nominations':
      return sentence`The nominees have been selected. The ceremony will take place on Week ${eventWeek}.`;
    case 'ceremony':
      // The ceremony phase covers three situations, and this one has to be ruled out first: the
      // night is still ahead. Only after that does it make sense to ask whether the player stayed
      // at home or went.
      if (isNightAhead(show)) return 'The red carpet is live! Tap to attend the ceremony.';
      return hasStayedAway(show)
        ? 'You stayed home this time.'
        : 'You walked the red carpet. Relive the winners below.';
    case 'idle':
      return sentence`Submissions open ${untilWeekOfYear(submissionWeek)}.`;
    case 'concluded':
      return "This year's season has concluded. See you next year!";
  }
}

function PhaseButton({ show, phase }: { show: AwardShow; phase: Phase }) {
  // The only phase besides the ceremony that shows something here, and it is a plain line without
  // a button. The remaining phases show nothing.
  if (phase === 'nominations') return <p class="small mt-2">Votes are being tallied...</p>;
  if (phase !== 'ceremony') return null;
  // The night is over but the phase still says ceremony. A player who went gets a confirmation,
  // and one who stayed away gets nothing, since the description above already says so.
  if (!isNightAhead(show)) {
    if (hasStayedAway(show)) return null;
    return (
      <p class="mt-4 font-[680] text-(--accent)">
        <Icon name="check" /> You walked the red carpet
      </p>
    );
  }
  return (
    <div class="mt-5 w-full">
      <MainButton icon="star" onClick={() => attendCeremony(show.id)}>
        WALK RED CARPET
      </MainButton>
    </div>
  );
}

/**
 * Shown in the idle phase only, in the place where the categories appear once submissions open.
 */
const Closed = ({ show: { submissionWeek, nomWeek } }: { show: AwardShow }) => (
  <div class={css.closed}>
    <EmptyState icon="lock" title="Submissions Closed">
      {sentence`Window: Week ${submissionWeek} – ${nomWeek}`}
    </EmptyState>
  </div>
);

/** Whole, because in other languages "best" depends on the word after it. */
const BEST: Record<AwardedWork, string> = {
  song: 'Best song',
  project: 'Best project',
  video: 'Best video',
  artist: 'Best artist',
};

function Categories({ show }: { show: AwardShow }) {
  // Called without a year, unlike in Entries below, as this list only appears while submissions
  // are open.
  const entries = entriesAt(show);
  return (
    <section class="px-edge">
      <SectionTitle title="AWARD CATEGORIES" />
      <p class="small">Submit your best work to be considered for a nomination.</p>
      <p class="small mb-1 text-ink-3">
        <FeeLine show={show} />
      </p>
      <ol>
        {show.categories.map((category, place) => {
          // Matched by the id of the category. A category with an entry shows its status in place
          // of the button, so this page offers no second submission for it.
          const entry = entries.find(({ catId }) => catId === category.id);
          return (
            <li key={category.id} class={css.category}>
              <span class="w-6 shrink-0 text-center font-[720] text-ink-3">{place + 1}</span>
              <span class="min-w-0 flex-1">
                {/* Once a work is submitted, the focus goes on from here. */}
                <h3 class="font-[660] leading-tight">{category.name}</h3>
                <span class="small mt-0.5 block">{BEST[category.type]}</span>
              </span>
              {entry ? (
                <Status of={entry} />
              ) : (
                <button
                  type="button"
                  class={css.submit}
                  aria-label={sentence`Submit ${category.name}`}
                  onClick={() => openSubmissionSelector({ show, category })}
                >
                  Submit
                </button>
              )}
            </li>
          );
        })}
      </ol>
    </section>
  );
}

/** The player's entries, during the season and afterwards. */
function Entries({ show, year, isOver }: { show: AwardShow; year: number; isOver: boolean }) {
  // Holds the entries that are still on the list for this year. The decided ones are added from
  // the history, and a category found here is left out there, so it can't appear twice.
  const entries = entriesAt(show, year);
  // Categories that have been decided are no longer in the list of entries, so they come from the history.
  const decided = getAwardTotals().log.filter(
    ({ showId, year: wonIn, category }) =>
      showId === show.id && wonIn === year && !entries.some(({ catName }) => catName === category),
  );
  // The sum is worked out before the comparison, so this is true only when both lists are empty.
  const isEmpty = entries.length + decided.length === 0;
  // While submissions are open, a player without entries sees no section at all, as the categories
  // above already invite them to submit. From the nominations on, the section stays and says that
  // nothing was entered.
  if (isEmpty && !isOver) return null;
  return (
    <section class="px-edge">
      <SectionTitle title="Your entries" />
      {isEmpty && <p class="small">You haven't entered anything this season.</p>}
      {decided.map(({ category, title, img, result }) => (
        <SongRow
          key={category}
          title={inLanguage(category)}
          line={title}
          cover={img}
          trailing={<Status of={{ status: result }} />}
        />
      ))}
      {entries.map((entry) => (
        <SongRow
          key={entry.key}
          title={inLanguage(entry.catName)}
          line={entry.title}
          cover={entry.img}
          trailing={<Status of={entry} />}
        />
      ))}
    </section>
  );
}

/**
 * An entry on the list never carries a win in its own type, so the result from the history is
 * added here to let one badge serve both sources.
 */
type Standing = Nomination['status'] | 'won';

/**
 * The colour class, the icon and the text for each state. The type requires a badge for every
 * member of Standing.
 */
const BADGES: Readonly<Record<Standing, readonly [look: string, icon: string, text: string]>> = {
  won: ['text-gold', 'trophy', 'Won'],
  nominated: ['text-violet-light', 'star', 'Nominated'],
  rejected: ['text-down', 'xmark', 'Rejected'],
  pending: ['text-up', 'check', 'Submitted'],
};

/** The state of an entry. */
export function Status({ of: { status } }: { of: { status: Standing } }) {
  // The fallback covers a status at run time that the types don't know. Such an entry appears as
  // submitted, where destructuring undefined would bring the page down.
  const [look, icon, text] = BADGES[status] ?? BADGES.pending;
  return (
    <span class={`shrink-0 font-[680] text-[13px] ${look}`}>
      <Icon name={icon} /> {inSense(text, 'an entry')}
    </span>
  );
}
