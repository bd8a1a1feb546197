/*
 * Draws the trophy room: the player's award wins in shelves of four, and a row for film awards if
 * there are any. The wins are cut into shelves first, and each shelf then leaves out those whose
 * show isn't in `AWARD_SHOWS`. A tap on a trophy visits its page by the win's own id.
 */
import { open } from '../../../core/page';
import type { AwardWin } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { SheetRow } from '../../../ui/sheet-row';
import { AWARD_SHOWS } from '../award-shows.data';
import { _aw } from '../palette';
import { Trophy } from '../pieces/trophy';
import { way } from '../way';
import { AwardsHeader } from './awards-header';
import css from './cabinet.module.css';

/**
 * Used both to cut the shelves and to work out a trophy's place in the whole room, so the two must
 * agree.
 */
const ON_A_SHELF = 4;

/** The cabinet with all the player's trophies. */
export function CabinetPage() {
  const { myAwards, movies } = state;
  // Counts every stored win, including those that a shelf leaves out.
  const { length } = myAwards;
  // Film wins are added up from the movies, apart from `myAwards`, so their row can appear under
  // an empty trophy room.
  const onFilm = movies.reduce((sum, { awardWins }) => sum + awardWins, 0);
  // Rounded up, so the last shelf may be short: nine wins give shelves of 4, 4 and 1.
  const shelves = Array.from({ length: Math.ceil(length / ON_A_SHELF) }, (_, shelf) =>
    myAwards.slice(shelf * ON_A_SHELF, (shelf + 1) * ON_A_SHELF),
  );
  return (
    <>
      <AwardsHeader current="cabinet" />
      {length === 0 ? (
        <EmptyState icon="trophy" title="No Awards Yet">
          Win awards at ceremonies
          <br />
          to fill your trophy room.
        </EmptyState>
      ) : (
        <>
          <p class="label mt-5 px-edge text-center text-gold">The Rewards of Passion</p>
          <p class="figure mt-2 text-center text-[30px]">
            {length} Award{length === 1 ? '' : 's'}
          </p>
          <div class={css.room}>
            <Growing onePhone={3}>
              {shelves.map((wins, place) => (
                <Shelf key={place} wins={wins} place={place} />
              ))}
            </Growing>
          </div>
          <p class="small mt-4 text-center">Tap any trophy to view details</p>
        </>
      )}
      {onFilm > 0 && (
        <div class="card mx-edge mt-5 py-1">
          <SheetRow
            icon="film"
            colour="var(--color-gold)"
            value="Film Awards"
            line={onFilm === 1 ? '1 win' : `${onFilm} wins`}
            chevron
            onClick={() => open('openVideoAwards')}
          />
        </div>
      )}
    </>
  );
}

/** Older careers keep a film award among these. It has no show and no trophy. */
function Shelf({ wins, place }: { wins: AwardWin[]; place: number }) {
  // `flatMap` looks up the show and drops unknown wins in one pass. The index is taken from the
  // place before dropping, so a gap doesn't shift later trophies. The second win on the second
  // shelf has index 1 * 4 + 1 = 5, and its cycle lasts 4 + 0.4 * 5 = 6 seconds.
  const known = wins.flatMap((win, spot) => {
    const show = AWARD_SHOWS.find(({ id }) => id === win.id);
    return show ? [{ win, show, index: place * ON_A_SHELF + spot }] : [];
  });
  // A shelf with nothing but unknown wins would otherwise leave a heading over an empty row.
  if (known.length === 0) return null;
  return (
    <section>
      <h2 class="label mb-1 px-2">{place === 0 ? inSense('Awards', 'won') : 'Awards (cont.)'}</h2>
      <div class={css.shelf}>
        {known.map(({ win, show, index }) => (
          <button
            key={win.uniqueId}
            type="button"
            class={css.place}
            style={{ '--accent': _aw(show.id).accent, '--cycle': `${4 + 0.4 * index}s` }}
            onClick={() => way.visit('trophy', { id: win.uniqueId })}
          >
            <Trophy showId={show.id} size={48} floats />
            <b class={`mt-3 block font-[700] text-(--accent) leading-tight ${css.show}`}>
              {show.shortName || show.name}
            </b>
            <span translate={false} class="mt-1 block px-1 text-[11px] text-ink-2 leading-tight">
              {/* A line can break after the slash. */}
              {inLanguage(win.category).replace('/', '/\u200b')}
            </span>
            <span class="small mt-0.5 block text-ink-3">{win.year}</span>
          </button>
        ))}
      </div>
    </section>
  );
}
