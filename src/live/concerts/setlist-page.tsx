/*
 * Draws the planning page for a chosen venue, with its facts, the released songs and the start
 * button. The page keeps no state of its own: a tap on a song changes the shared concert, and the
 * setlist passed in decides which rows are marked. Starting hands over to the stage code, while
 * going back opens the hub, which drops the plan.
 */
import { inFull } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import type { Song } from '../../core/record/song';
import { whyNot } from '../../core/refusal';
import { releasedSongs } from '../../core/released-songs';
import { SongToPick } from '../../music/catalog/pick-song';
import { FigureTile } from '../../ui/figure-tile';
import { LongList } from '../../ui/long-list';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { SONG_ROWS } from '../../ui/song-row';
import type { Concert } from './concert';
import css from './concerts.module.css';
import { startConcertPerformance } from './on-stage';
import {
  checkConcert,
  concertPrice,
  energyLeft,
  MOST_SONGS,
  openConcertHub,
  toggleConcertSong,
} from './plan';

/** Lets the player choose the songs in playing order. */
export function SetlistPage({ concert }: { concert: Concert }) {
  const { venue, setlist } = concert;
  const { name, cap, cost, payout, img } = venue;
  // Runs the same check that startConcertPerformance repeats, so the button can tell beforehand
  // what stands in the way: an empty setlist, too little energy or a rest period. The booking fee
  // is shown in the button's price but is no obstacle here, since it was checked when the venue
  // was chosen.
  const obstacle = whyNot(() => checkConcert(concert));
  return (
    <div class="rests-first relative h-full">
      <Page title={name} line="Selected Venue" onBack={openConcertHub}>
        <div class={css.booked}>
          <img class="fills-frame -z-10" src={img} alt="" />
          <p>
            <span class="label">Booking Fee</span>
            <b class="figure">{formatMoney(cost)}</b>
          </p>
        </div>
        <div class="mt-2 grid grid-cols-3 gap-2">
          <FigureTile label="Capacity" figure={formatCompact(cap)} />
          <FigureTile label="Ticket" figure={`$${payout}`} />
          <FigureTile label="Energy" figure={energyLeft()} />
        </div>
        <SectionTitle
          title="Build Setlist"
          aside={
            <b class={setlist.length > 0 ? 'text-violet-light' : ''}>
              {setlist.length > 0 ? `${setlist.length}/${MOST_SONGS}` : `0 / ${MOST_SONGS}`}
            </b>
          }
        />
        <p class="small mb-1">Pick up to 5 songs · More songs = more revenue</p>
        <LongList
          items={releasedSongs()}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Songs"
          row={(song) => <Choice song={song} isPicked={setlist.includes(song.id)} />}
        />
        <div class="h-21" />
      </Page>
      <div class="scrim" />
      <div class={css.thumb}>
        <MainButton
          icon="play"
          price={inFull(concertPrice(venue))}
          obstacle={obstacle}
          onClick={startConcertPerformance}
        >
          Start Show
        </MainButton>
      </div>
    </div>
  );
}

/**
 * The same tap adds a song or takes it out again. A song that is taken out and added once more
 * moves to the end of the setlist, while its row in this list follows the order of the released
 * songs. A sixth song is refused by toggleConcertSong, not here.
 */
const Choice = ({ song, isPicked }: { song: Song; isPicked: boolean }) => (
  <div class={isPicked ? css.picked : ''}>
    <SongToPick
      song={song}
      line={`${song.genre || 'Music'} · ${song.quality}% Quality · ${formatCompact(song.streams)} streams`}
      chosen={isPicked}
      onClick={() => toggleConcertSong(song.id)}
    />
  </div>
);
