/*
 * Offers the two recordings of the active tour, album and film, each with a button that shows its
 * price and is blocked while there is a reason against it. The prices, the songs and the checks
 * come from live-release; this code turns them into text and obstacles. A tap creates the release
 * and then closes the sheet.
 */
import { inDollars } from '../../../common/price';
import type { Tour } from '../../../core/record/tour';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { openTourSheet } from '../tour-sheet';
import {
  bestShow,
  checkRecording,
  createTourLiveRelease,
  isRecorded,
  type LiveRecording,
  recordingPrice,
  songsToRecord,
} from './live-release';

export const openLiveTourRecording = (): void => openTourSheet('Record this tour', RecordingSheet);

/** Lets the player release a live album or a film of the tour. */
function RecordingSheet() {
  // Read again at each render, so a tour that has ended in the meantime leaves the sheet empty.
  const { tour } = state;
  if (!tour.active) return null;
  const { name, cover } = tour;
  // The release comes first: if creating it throws, the sheet stays open.
  const record = (kind: LiveRecording) => {
    createTourLiveRelease(kind);
    closeBottomSheet();
  };
  // The result is destructured at once, so there must be a best show. The buttons that open this
  // sheet compare the played shows with FEWEST_SHOWS beforehand.
  const { city, venue } = bestShow(tour);
  return (
    <>
      <div class="flex items-center gap-4 pb-2">
        <Cover src={cover} size={88} radius={14} />
        <div class="min-w-0 flex-1">
          <p dir="auto" class="title break-words">
            {`${name} (Live)`}
          </p>
          <p class="small pt-1">{sentence`Recorded at your biggest show: ${venue}, ${city}.`}</p>
        </div>
      </div>
      <p class="text-ink-2">
        {sentence`${<b class="text-ink">A live album</b>} adds ${songsToRecord(tour).length} songs from your set to your discography, just as they sounded on stage. +22 buzz.`}
      </p>
      <MainButton icon="record-vinyl" obstacle={whyNotRecord(tour, 'album')} onClick={() => record('album')}>
        Record the album · {inDollars(recordingPrice('album'))}
      </MainButton>
      <p class="pt-3 text-ink-2">
        {sentence`${<b class="text-ink">A concert film</b>} runs an hour and a half and premieres on VidTube. +32 buzz.`}
      </p>
      <PlainButton icon="film" obstacle={whyNotRecord(tour, 'film')} onClick={() => record('film')}>
        Shoot the film · {inDollars(recordingPrice('film'))}
      </PlainButton>
    </>
  );
}

/**
 * A recording that exists already gets its own message before the general check runs. Otherwise
 * whyNot turns the outcome of checkRecording into a reason, or null when nothing stands in the
 * way.
 */
const whyNotRecord = (tour: Tour, kind: LiveRecording): string | null =>
  isRecorded(tour, kind)
    ? `You've already released the ${kind} of this tour`
    : whyNot(() => checkRecording(tour, kind));
