/*
 * Shows an album's streams as a painted card, with the service chips above it and either the
 * design panel or the export buttons below. The design lives in the state of Studio and is stored
 * on the device with every change. Each render works out the card anew from the album and the
 * design, and the picture and the track list both read that card. The export gets only the album's
 * id and the design, and looks the album up again.
 */
import { useState } from 'preact/hooks';
import { formatNumber, withSign } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { type TrackerCard, trackerPainter, trackerSize } from '../../../imaging/cards/album-tracker';
import { PaintedCard } from '../../../imaging/cards/painted-card';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { WholeWords } from '../../../ui/whole-words';
import { projectWith } from '../../catalog/find';
import { SNAPSHOT_PLATFORMS } from '../snapshot/snapshot';
import { albumTracker } from './album-tracker';
import { changeDesign, type TrackerDesign, trackerDesign } from './design';
import { DesignPanel } from './design-panel';
import { exportTracker } from './export-tracker';
import css from './tracker.module.css';

/** The streams of an album as a picture that the player can design and share. */
export function TrackerView({ id }: { id: number }) {
  // May find nothing, for example for an id that no longer exists. The page then keeps its header
  // and says so.
  const album = projectWith(id);
  return (
    <div class={css.page}>
      {album ? (
        <Studio album={album} />
      ) : (
        <>
          <ScreenHeader title="Album Analytics" />
          <EmptyState icon="compact-disc" title="Album not found." />
        </>
      )}
    </div>
  );
}

/**
 * A component of its own, so that its hooks and the card only run when there is an album.
 */
function Studio({ album }: { album: Project }) {
  // Passed as a function, so the stored design is read and checked on the first render only.
  const [design, setDesign] = useState(trackerDesign);
  // The panel takes the place of the export buttons, so nothing can be exported while it is open.
  const [isDesigning, showPanel] = useState(false);
  // Disables both export buttons while a picture is being made, so that a second tap doesn't start
  // another export.
  const [isSaving, setSaving] = useState(false);
  // Depends on the design as well as the album, because the service and the period decide which
  // figures are in it.
  const card = albumTracker(album, design);
  // changeDesign merges the wish into what is stored, not into the design of this render. Two
  // quick changes therefore both survive, even if no render happened between them.
  const change = (wish: Partial<TrackerDesign>) => setDesign(changeDesign(wish));
  // Choosing a service also closes the panel, which brings the export buttons back.
  const choosePlatform = (platform: TrackerDesign['platform']) => {
    change({ platform });
    showPanel(false);
  };
  // Uses the design of the render in which the button was pressed. The flag decides about the
  // watermark and also about the form of the file name.
  const save = async (hasWatermark: boolean) => {
    setSaving(true);
    try {
      await exportTracker(album.id, design, hasWatermark);
    } finally {
      setSaving(false);
    }
  };
  // PaintedCard takes its zoom in percent, so a design.zoom of 0.65 is passed as 65.
  return (
    <>
      <ScreenHeader
        title="Album Analytics"
        trailing={
          <button
            type="button"
            aria-label="Design"
            aria-expanded={isDesigning}
            class="sign-button -mr-3 text-[17px] text-violet-light"
            onClick={() => showPanel(!isDesigning)}
          >
            <Icon name="palette" />
          </button>
        }
      />
      <div class={`side-scroll ${css.services}`}>
        {SNAPSHOT_PLATFORMS.map(({ key, name }) => (
          <Chip key={key} isOn={key === design.platform} onClick={() => choosePlatform(key)}>
            {name}
          </Chip>
        ))}
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <div class={css.table} tabIndex={0}>
        <PaintedCard
          id="cvt-report-canvas"
          size={trackerSize(card)}
          painter={() => trackerPainter(card, design)}
          contents={[card, design]}
          label={sentence`The streams of ${album.title}`}
          zoom={100 * design.zoom}
          class="block max-w-none"
        />
        <TrackList tracks={card.tracks} />
      </div>
      {isDesigning ? (
        <DesignPanel design={design} onChange={change} onDone={() => showPanel(false)} />
      ) : (
        <div class={css.dock}>
          <PlainButton disabled={isSaving} onClick={() => save(false)}>
            Without watermark
          </PlainButton>
          <MainButton disabled={isSaving} onClick={() => save(true)}>
            <Icon name="download" /> Export Image
          </MainButton>
        </div>
      )}
    </>
  );
}

/** The tracks once more, because the picture has small print on a phone. */
export const TrackList = ({ tracks }: Pick<TrackerCard, 'tracks'>) => (
  <ol class="mt-4">
    <Growing onePhone={7}>
      {tracks.map(({ title, line, now, change }, place) => (
        <li key={place} class="flex flex-wrap justify-between gap-x-4 border-line border-b py-3">
          <span class="min-w-0 flex-[1_1_6em]">
            <b>
              <WholeWords>{asNamed(title)}</WholeWords>
            </b>
            {line && (
              <span dir="auto" class="small block">
                {line}
              </span>
            )}
          </span>
          <span class="text-end">
            <b class="block">{formatNumber(now)}</b>
            <span class="small">{withSign(change, formatNumber)}</span>
          </span>
        </li>
      ))}
    </Growing>
  </ol>
);
