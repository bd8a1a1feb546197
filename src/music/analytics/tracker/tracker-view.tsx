import { useState } from 'preact/hooks';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import {
  paintTracker,
  type TrackerCard,
  trackerParts,
  trackerSize,
} from '../../../imaging/cards/album-tracker';
import { PaintedCard } from '../../../imaging/cards/painted-card';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { projectWith } from '../../catalog/find';
import { SNAPSHOT_PLATFORMS } from '../snapshot/platform-totals';
import { albumTracker } from './album-tracker';
import { changeDesign, type TrackerDesign, trackerDesign } from './design';
import { DesignPanel } from './design-panel';
import { exportTracker } from './export-tracker';
import css from './tracker.module.css';

/** The streams of an album as a picture that the player can design and share. */
export function TrackerView({ id }: { id: number }) {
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

function Studio({ album }: { album: Project }) {
  const [design, setDesign] = useState(trackerDesign);
  const [isDesigning, showPanel] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const change = (wish: Partial<TrackerDesign>) => setDesign(changeDesign(wish));
  const save = async (hasWatermark: boolean) => {
    setSaving(true);
    try {
      await exportTracker(album.id, design, hasWatermark);
    } finally {
      setSaving(false);
    }
  };
  return (
    <>
      <ScreenHeader
        title="Album Analytics"
        trailing={
          <button
            type="button"
            aria-label="Design"
            aria-expanded={isDesigning}
            class={css.tool}
            onClick={() => showPanel(!isDesigning)}
          >
            <Icon name="palette" />
          </button>
        }
      />
      <div class={`side-scroll ${css.services}`}>
        {SNAPSHOT_PLATFORMS.map(({ key, name }) => (
          <Chip key={key} isOn={key === design.platform} onClick={() => change({ platform: key })}>
            {name}
          </Chip>
        ))}
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the picture can be larger than the screen. */}
      <div class={css.table} tabIndex={0}>
        <Picture card={albumTracker(album, design)} design={design} />
      </div>
      {isDesigning ? (
        <DesignPanel design={design} onChange={change} onDone={() => showPanel(false)} />
      ) : (
        <div class={css.dock}>
          <PlainButton disabled={isSaving} onClick={() => save(false)}>
            Without watermark
          </PlainButton>
          <MainButton icon="download" disabled={isSaving} onClick={() => save(true)}>
            Export Image
          </MainButton>
        </div>
      )}
    </>
  );
}

interface PictureProps {
  card: TrackerCard;
  design: TrackerDesign;
}

function Picture({ card, design }: PictureProps) {
  const { theme, accent, cover, zoom } = design;
  return (
    <PaintedCard
      id="cvt-report-canvas"
      size={trackerSize(card)}
      painter={async () => {
        const parts = await trackerParts(card);
        return (pen) => paintTracker(pen, card, design, parts);
      }}
      contents={[card, theme, accent, cover, zoom]}
      label={sentence`The streams of ${card.title}, track by track`}
      zoom={Math.round(zoom * 100)}
    />
  );
}
