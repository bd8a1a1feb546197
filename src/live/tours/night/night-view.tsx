/*
 * Draws the night of a show as a view with two parts, the soundcheck and the time on stage.
 * `NightView` looks up the running show through `tonight` and hands its tour and date to one of
 * them, depending on `isOnStage`. On stage, a timer moves through the opening songs while the
 * player may already pick an unreleased one. That choice stays local until the finale passes it to
 * `cvtTourLiveFinish`, and only then is the show played.
 */
import { useEffect, useState } from 'preact/hooks';
import { effort } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import type { TourStop } from '../../../core/record/tour-stop';
import { later } from '../../../core/this-career';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { Tick } from '../../../ui/tick';
import { useLive } from '../../../ui/use-live';
import { NowPlaying } from '../../scene/now-playing';
import { poseAt } from '../../scene/poses';
import { StageScene } from '../../scene/stage-scene';
import { outside } from '../diary/doors';
import { getTourShowEnergyCost } from '../equipment';
import { debutBuzz, possibleDebuts } from '../play-show';
import { setlistOf, setlistStrength } from '../setlist';
import { SetStrip } from '../setlists/set-strip';
import { shareSold, soldSoFar } from '../ticket-sales';
import { cvtTourLiveFinish, cvtTourLiveNext, night, tonight } from './night';
import css from './night.module.css';

/**
 * What `tonight` returns once null is ruled out. `NightView` does that check, so the parts below
 * it can rely on a tour and a date.
 */
type Tonight = NonNullable<ReturnType<typeof tonight>>;

/** A show from the soundcheck to the end. In the middle, the player can try an unreleased song. */
export function NightView() {
  // Taking the stage and ending the show both work by changing `night`, so the view has to follow
  // it.
  useLive(night);
  const here = tonight();
  // Reached after the finale, and also if the tour is no longer active or the date is no longer
  // pending.
  if (!here) return null;
  const { tour, stop, isOnStage } = here;
  // The key changes with `isOnStage`, so Preact builds the whole view anew when the show begins
  // instead of adapting the elements of the soundcheck.
  return (
    <div key={String(isOnStage)} class={css.night}>
      <ScreenHeader title={`${inLanguage(stop.city)} / ${stop.venue}`} line={<bdi>{tour.name}</bdi>} />
      {isOnStage ? <OnStage {...here} /> : <Soundcheck {...here} />}
    </div>
  );
}

/** The empty venue before the show. */
function Soundcheck({ tour, stop }: Tonight) {
  // An empty setlist is allowed: there is no first song then, and the picture falls back to the
  // cover of the tour.
  const songs = setlistOf(tour, stop);
  // Undefined and 0 mean different things here. With 800 seats, an undefined number shows the 800
  // seats, while 0 is kept by `??` and shown as no tickets sold.
  const tickets = soldSoFar(stop)?.ticketsSold;
  // Can turn out empty, in which case the button leaves out the dot and the cost.
  const energy = effort(getTourShowEnergyCost(tour));
  return (
    <>
      <StageScene mood={0.22} full={0} colour="#a855f7" picture={songs[0]?.coverArt ?? tour.cover}>
        <p class="label">Soundcheck</p>
        <p class="figure pt-2.5 text-[52px]">{formatNumber(tickets ?? stop.maxCapacity)}</p>
        <p class="pt-1.5 text-ink-2">{whoComes(stop, tickets)}</p>
      </StageScene>
      <div class={css.below}>
        <p class="pb-2 text-[17px] font-[560] leading-[1.4] text-balance">{outside(tour, stop)}</p>
        <p class="small">Your crew is ready. Run the opening set, then choose your mid-show moment.</p>
        <SetStrip songs={songs} label="Setlist" />
        <div class="rests-first pt-3">
          <MainButton icon="arrow-right" onClick={cvtTourLiveNext}>
            Take the stage{energy && ` · ${energy}`}
          </MainButton>
        </div>
      </div>
    </>
  );
}

/**
 * Continues the large number above it, so each text starts in the middle of a sentence. With 640
 * tickets for 800 seats, the two lines read "640" and "of 800 tickets are sold".
 */
function whoComes({ maxCapacity }: TourStop, tickets: number | undefined): string {
  if (tickets === undefined) return sentence`seats, and the doors are open`;
  if (tickets === 0) return sentence`tickets are sold. The date can still be moved.`;
  return sentence`of ${formatNumber(maxCapacity)} tickets are sold`;
}

/** How long each song is shown. The player can skip ahead. */
const SONG_MS = 1_900;

/** Goes through the first half of the songs. */
function useOpeningSet(songs: readonly Song[]): number {
  const [place, setPlace] = useState(0);
  // Rounded down, so 7 songs give 3: the places run through 0, 1 and 2 and stop at 3, the fourth
  // song, after 5.7 seconds. With one song or none, the middle is 0 and no timer starts.
  const middle = Math.floor(songs.length / 2);
  // Each step sets one timer, and the new place sets the next. What `later` returns goes to Preact
  // as the cleanup, which runs before the next step and when the view goes away.
  useEffect(() => (place < middle ? later(SONG_MS, () => setPlace(place + 1)) : undefined), [place, middle]);
  return place;
}

function OnStage({ tour, stop }: Tonight) {
  const songs = setlistOf(tour, stop);
  const place = useOpeningSet(songs);
  // Null means the planned setlist. The finale can be played at once, without waiting for the
  // opening songs.
  const [debut, setDebut] = useState<Song['id'] | null>(null);
  // Undefined if the setlist is empty. The scene then shows the cover of the tour at the basic
  // mood, without a song title.
  const song = songs[place];
  // There is no point in trying a new song without an audience.
  const isEmpty = soldSoFar(stop)?.ticketsSold === 0;
  // Null comes first, for the planned setlist. More than one entry therefore means that there is a
  // song to try, which decides between the two texts below. Only a known 0 counts as an empty
  // house; dates without a number still offer the songs.
  const choices = [null, ...(isEmpty ? [] : possibleDebuts())];
  // The scene follows the current song. Its strength is added to a mood of 0.45 and capped at 1,
  // so 0.3 gives 0.75 and anything from 0.55 up gives the full mood. `place` also sets pose and
  // beat, so the artist moves on with each song.
  return (
    <>
      <StageScene
        mood={song ? Math.min(1, 0.45 + setlistStrength([song])) : 0.45}
        // For dates without advance sales, the number of visitors is only known after the show.
        full={stop.inventory ? shareSold(stop) : 0.7}
        colour="#a855f7"
        picture={song?.coverArt ?? tour.cover}
        artist={{ pose: poseAt(place), beat: place }}
      >
        {song && (
          <NowPlaying
            key={song.id}
            cover={song.coverArt}
            label={`Song ${place + 1} of ${songs.length}`}
            title={song.title}
            line={song.genre}
          />
        )}
      </StageScene>
      <div class={css.below}>
        {choices.length > 1 ? (
          <>
            <h2 class="title">Mid-show decision</h2>
            <p class="small pt-1">
              Keep the planned setlist or surprise the crowd with an unreleased song. A live debut creates
              buzz—not a release, sales or streams.
            </p>
          </>
        ) : (
          <>
            <h2 class="title">They want more</h2>
            <p class="small pt-1">
              {isEmpty
                ? 'Well, the bar staff do.'
                : 'If you had an unreleased song, you could play it here first.'}
            </p>
          </>
        )}
        <div class={css.choices}>
          <LongList
            items={choices}
            rowHeight={56}
            label="Unreleased song"
            keyOf={(choice) => choice?.id ?? 'planned'}
            row={(choice) => (
              <DebutRow
                song={choice}
                isOn={(choice?.id ?? null) === debut}
                onClick={() => setDebut(choice?.id ?? null)}
              />
            )}
          />
        </div>
        <div class="rests-first pt-3">
          <MainButton icon="fire" onClick={() => cvtTourLiveFinish(debut)}>
            Perform the finale
          </MainButton>
        </div>
      </div>
    </>
  );
}

interface DebutRowProps {
  /** Null to play only the planned songs. */
  song: Song | null;
  /**
   * Drives both the pressed state of the text and the tick. The parent compares ids for it, with
   * null for the planned setlist.
   */
  isOn: boolean;
  onClick: () => void;
}

/**
 * Without a song, the row shows only the text for the planned setlist. With one, it adds the buzz
 * to expect, and a note if the song has had a live debut before.
 */
const DebutRow = ({ song, isOn, onClick }: DebutRowProps) => (
  <div class="relative flex h-full items-center gap-3">
    <RowText isPressed={isOn} onClick={onClick}>
      <span dir="auto" class="block truncate font-[640]">
        {song?.title ?? inLanguage('Keep the planned setlist')}
      </span>
      {song && (
        <span class="small block">
          <span class="text-up">+{debutBuzz(song)} buzz</span>
          {song.liveDebuts ? ' · no longer a surprise' : ''}
        </span>
      )}
    </RowText>
    <Tick isOn={isOn} />
  </div>
);
