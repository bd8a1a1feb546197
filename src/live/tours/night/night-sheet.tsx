/*
 * Runs the night of a show in a sheet, first the soundcheck and then the choice in the middle of
 * the show. The shared `night` value decides which part is drawn: taking the stage switches its
 * `isOnStage`, and the finale plays the show and clears it. The chosen song stays local to the
 * second part until then. If the show was played, its report opens.
 */
import { useState } from 'preact/hooks';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { inLanguage } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { Tick } from '../../../ui/tick';
import { useLive } from '../../../ui/use-live';
import { WholeWords } from '../../../ui/whole-words';
import { Behind } from '../scene/behind';
import { EMPTY_HOUSE, hallPicture } from '../scene/hall-picture';
import { openTourSheet } from '../tour-sheet';
import { cvtTourLiveFinish, cvtTourLiveNext, night, possibleDebuts, tonight } from './night';
import css from './night.module.css';

/** Opens the show that has begun. */
export function openNight(): void {
  // Without a running show on a date that is still pending, no sheet opens, so `night` has to be
  // set before this is called.
  const here = tonight();
  if (here) openTourSheet(`${inLanguage(here.stop.city)} / ${here.stop.venue}`, NightSheet);
}

/** A show from the soundcheck to the end. In the middle, the player can try an unreleased song. */
function NightSheet() {
  // The button for the stage only changes `night`, so the sheet has to follow that value to get
  // from the soundcheck to the show.
  useLive(night);
  const here = tonight();
  // Also the case right after the finale, when `night` has been cleared and the sheet may be drawn
  // once more.
  if (!here) return null;
  const { tour, stop, isOnStage } = here;
  return (
    <>
      <Behind picture={isOnStage ? hallPicture(stop) : EMPTY_HOUSE} isLit={isOnStage} />
      <p class="small text-ink" dir="auto">
        {tour.name}
      </p>
      {isOnStage ? <MidShow /> : <Soundcheck />}
    </>
  );
}

const Soundcheck = () => (
  <>
    <Moment class={css.before}>Soundcheck</Moment>
    <p>Your crew is ready. Run the opening set, then choose your mid-show moment.</p>
    <div class="sheet-dock">
      <MainButton icon="microphone" onClick={cvtTourLiveNext}>
        Take the stage
      </MainButton>
    </div>
  </>
);

/** The name of this part of the night, at the foot of the picture. */
const Moment = ({ class: room, children }: { class: string | undefined; children: string }) => (
  <h2 class={`figure text-[34px] ${room}`}>
    <WholeWords>{children}</WholeWords>
  </h2>
);

function MidShow() {
  // Null stands for the planned setlist, which is also the choice at the start.
  const [debut, setDebut] = useState<Song['id'] | null>(null);
  const finish = () => {
    // Returns the id of the date, or null if nothing was played, in which case no report is
    // opened. A refusal is thrown from here, so the line below is skipped and `night` stays set
    // for another try.
    const played = cvtTourLiveFinish(debut);
    if (played) open('show-report', { id: played });
  };
  // The list starts with null for the planned setlist. For that row `song?.id` is undefined, so
  // `?? null` is needed before comparing with `debut`; otherwise the planned setlist would never
  // appear as chosen.
  return (
    <>
      <Moment class={css.during}>Mid-show decision</Moment>
      <p>
        Keep the planned setlist or surprise the crowd with an unreleased song. A live debut creates buzz—not
        a release, sales or streams.
      </p>
      <SectionTitle title="Unreleased song" />
      <div class="-mx-2 max-h-[23dvh] overflow-y-auto px-2">
        <LongList
          items={[null, ...possibleDebuts()]}
          rowHeight={60}
          label="Unreleased song"
          keyOf={(song) => song?.id ?? 'planned'}
          row={(song) => (
            <div class="relative flex h-full items-center gap-3">
              {song ? <Cover src={song.coverArt} size={46} /> : <Planned />}
              <RowText isPressed={(song?.id ?? null) === debut} onClick={() => setDebut(song?.id ?? null)}>
                <span dir="auto" class="block truncate font-[640]">
                  {song?.title ?? inLanguage('Keep the planned setlist')}
                </span>
              </RowText>
              <Tick isOn={(song?.id ?? null) === debut} />
            </div>
          )}
        />
      </div>
      <div class={`sheet-dock ${css.finale}`}>
        <MainButton icon="fire" onClick={finish}>
          Perform the finale
        </MainButton>
      </div>
    </>
  );
}

/**
 * Takes the place of a cover at the same 46 pixels, so the titles of all rows line up.
 */
const Planned = () => (
  <span class="icon-tile size-[46px]">
    <Icon name="list-ol" />
  </span>
);
