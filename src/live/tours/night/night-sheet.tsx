import { useState } from 'preact/hooks';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { inLanguage } from '../../../i18n/in-language';
import { openSheet } from '../../../shell/overlays/sheet';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { Tick } from '../../../ui/tick';
import { useLive } from '../../../ui/use-live';
import { cvtTourLiveFinish, cvtTourLiveNext, night, possibleDebuts, tonight } from './night';

/** Opens the show that has begun. */
export function openNight(): void {
  const here = tonight();
  if (here) openSheet(`${inLanguage(here.stop.city)} / ${here.stop.venue}`, NightSheet);
}

/** A show from the soundcheck to the end. In the middle, the player can try an unreleased song. */
function NightSheet() {
  useLive(night);
  const here = tonight();
  if (!here) return null;
  return (
    <>
      <p class="small" dir="auto">
        {here.tour.name}
      </p>
      {here.isOnStage ? <MidShow /> : <Soundcheck />}
    </>
  );
}

const Soundcheck = () => (
  <>
    <h2 class="title">Soundcheck</h2>
    <p>Your crew is ready. Run the opening set, then choose your mid-show moment.</p>
    <MainButton icon="microphone" onClick={cvtTourLiveNext}>
      Take the stage
    </MainButton>
  </>
);

function MidShow() {
  const [debut, setDebut] = useState<Song['id'] | null>(null);
  const finish = () => {
    const played = cvtTourLiveFinish(debut);
    if (played) open('show-report', { id: played });
  };
  return (
    <>
      <h2 class="title">Mid-show decision</h2>
      <p>
        Keep the planned setlist or surprise the crowd with an unreleased song. A live debut creates buzz—not
        a release, sales or streams.
      </p>
      <SectionTitle title="Unreleased song" />
      <div class="-mx-2 max-h-[28dvh] overflow-y-auto overscroll-contain px-2">
        <LongList
          items={[null, ...possibleDebuts()]}
          rowHeight={48}
          label="Unreleased song"
          keyOf={(song) => song?.id ?? 'planned'}
          row={(song) => (
            <div class="relative flex h-full items-center gap-3">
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
      <MainButton icon="fire" onClick={finish}>
        Perform the finale
      </MainButton>
    </>
  );
}
